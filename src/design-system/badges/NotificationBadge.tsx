/*
 * Prints a count in a red pill, with the size choosing both the box and the typography. Nothing is
 * capped or hidden: 0 prints as "0" and 120 as "120", so whoever renders it decides when it shows.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

interface NotificationBadgeProps {
  count: number;
  size?: 'tab-bar' | 'default' | 'large';
}

/** How many things are unread, on red. */
export function NotificationBadge({ count, size = 'default' }: NotificationBadgeProps) {
  const { dark, colors } = useTheme();
  // The light theme's negative ground is too pale to catch the eye.
  const red = dark ? colors.background.negative : colors.text.negative;
  // The tab bar starts from the small caption too, and tabBarLabel then raises its font size to
  // 15.
  const Label = size === 'large' ? FootnoteStrong : Caption2Strong;
  return (
    <View style={[styles.badge, styles[size], { backgroundColor: red }]}>
      <Label
        allowFontScaling={false}
        color={dark ? 'primary' : colors.white}
        style={[styles.label, size === 'tab-bar' && styles.tabBarLabel]}>
        {String(count)}
      </Label>
    </View>
  );
}

/**
 * The middle keys must match the values of size, which looks them up. The tab bar's line height
 * equals its fixed height of 24, which centres the digits; the others take their height from text
 * and padding.
 */
const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 5, paddingVertical: 2 },
  'tab-bar': { minWidth: 24, height: 24, borderRadius: 12, paddingHorizontal: 4, paddingVertical: 0 },
  default: { minWidth: 18.5, borderRadius: 9.25 },
  large: { minWidth: 24.5, borderRadius: 12.25 },
  label: { includeFontPadding: false, textAlign: 'center', fontVariant: ['tabular-nums'] },
  tabBarLabel: { fontSize: 15, lineHeight: 24 },
});
