/*
 * Draws the pressable top row of the check-ins card in one of two shapes. Expanded, it greets by
 * the hour of the device's clock; collapsed, it shows an icon, a short text and, when something is
 * due, a badge with the number. It keeps no state of its own: a press only calls onPress, and the
 * shape changes when the caller passes a new isExpanded.
 */
import { View } from 'react-native';

import { CheckInsIcon } from '@/components/check-ins/checkInIcons';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { plural } from '@/lib/plural';

/**
 * The hour is read during render, so a header on screen keeps its greeting until something renders
 * it again. Hours 0 to 11 give morning, 12 to 17 afternoon and 18 to 23 evening. A null or empty
 * name drops the comma as well.
 */
function getTimeOfDayGreeting(firstName?: string | null): string {
  const hour = new Date().getHours();
  const greeting = hour < 12 ? 'Good morning' : hour < 18 ? 'Good afternoon' : 'Good evening';
  return firstName ? `${greeting}, ${firstName}` : greeting;
}

/**
 * A due count of 0 is falsy and falls through to the listed count: with 2 due of 5 the text speaks
 * of the 2 as available, with 0 due it names the 5.
 */
function getCollapsedText(dueCount: number, listedCount: number): string {
  return dueCount ? `${plural(dueCount, 'Check-in')} available` : plural(listedCount, 'Check-in');
}

interface CheckInsHeaderProps {
  isExpanded: boolean;
  firstName?: string | null;
  dueCount: number;
  listedCount: number;
  onPress: () => void;
}

/** Greets the member over the open list. Of a closed one it tells how much waits there. */
export function CheckInsHeader({
  isExpanded,
  firstName,
  dueCount,
  listedCount,
  onPress,
}: CheckInsHeaderProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      accessibilityState={{ expanded: isExpanded }}
      buttonId={isExpanded ? 'check-ins-list-header-collapse-v2' : 'check-ins-list-collapsed-button-v2'}
      onPress={onPress}
      style={[styles.header, isExpanded && styles.open]}>
      {isExpanded ? (
        <Eyebrow color="secondary" style={styles.text}>
          {getTimeOfDayGreeting(firstName)}
        </Eyebrow>
      ) : (
        <>
          <CheckInsIcon />
          <Callout style={styles.text}>{getCollapsedText(dueCount, listedCount)}</Callout>
          {dueCount > 0 && (
            <View style={styles.badge}>
              <Caption1Strong color={styles.count.color} maxFontSizeMultiplier={1.2}>
                {dueCount}
              </Caption1Strong>
            </View>
          )}
        </>
      )}
      <TideraIcon name={isExpanded ? 'expand-less' : 'expand-more'} size={20} />
    </OpacityButton>
  );
}

/**
 * open stands after header in the style array, so its 44 replaces the 48. count is not laid on a
 * view; its colour is read out and passed as a prop.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 48,
    paddingHorizontal: spacing.m,
  },
  open: { minHeight: 44 },
  text: { flex: 1 },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.buttons.filled.background,
    borderRadius: 10,
    height: 20,
    justifyContent: 'center',
    minWidth: 20,
    paddingHorizontal: 6,
  },
  count: { color: colors.buttons.filled.text },
}));
