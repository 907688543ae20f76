/*
 * Draws a pressable row with a label on one side and its value, with an optional subtitle, on the
 * other. The row holds no state: the parent passes texts that are already formatted and decides in
 * onPress what a press does. Theme and text size pick the layout, side by side for normal text and
 * stacked for large text.
 */
import { View } from 'react-native';

import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { ListItem } from '@/design-system/lists/ListItem';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

interface HealthStatRowProps {
  /**
   * Becomes part of the button id, so "idealWeight" gives "healthStat.idealWeight".
   */
  statId: string;
  label: string;
  value: string;
  subtitle?: string;
  /** The value is an invitation to give one. */
  isMissing?: boolean;
  onPress: () => void;
}

/** One thing that programs know of the member, such as their weight, to be changed by a press. */
export function HealthStatRow({ statId, label, value, subtitle, isMissing, onPress }: HealthStatRowProps) {
  const styles = createStyles(useTheme());
  const isTextLarge = useIsTextLarge();
  // False when the text is large, and React Native skips false entries in a style. The value and
  // subtitle then lose their right alignment and start at the left edge, under the label they are
  // stacked with.
  const side = !isTextLarge && styles.right;
  return (
    <ListItem
      buttonId={`healthStat.${statId}`}
      contentStyle={styles.row}
      onPress={onPress}
      RightComponent={<ChevronIcon color="tertiary" size="small" />}>
      <View style={isTextLarge ? styles.stacked : styles.texts}>
        <Body color="secondary" fontWeight="500">
          {label}
        </Body>
        <View style={!isTextLarge && styles.value}>
          <Body
            color={isMissing ? 'interactive' : 'primary'}
            fontWeight={isMissing ? '400' : '600'}
            style={[side, isMissing && styles.invitation]}>
            {value}
          </Body>
          {subtitle && (
            <Footnote color="tertiary" style={side}>
              {subtitle}
            </Footnote>
          )}
        </View>
      </View>
    </ListItem>
  );
}

/**
 * The row is at least 56 high but can grow, so wrapped or enlarged text is not cut off.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 56,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  texts: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: spacing.s },
  stacked: { flex: 1, gap: spacing.xxs },
  value: { flex: 1 },
  right: { textAlign: 'right' },
  invitation: { fontStyle: 'italic' },
}));
