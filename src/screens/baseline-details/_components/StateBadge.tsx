/*
 * Turns a requirement's state into a small bordered label. The state serves as the key twice, for
 * the wording and for the colours, so no branching is needed except for the paler text of an
 * upcoming one.
 */
import { View } from 'react-native';

import type { RequirementState } from '@/data/programs/baselineStatus';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

/**
 * A further state needs a name here and a style of the same key below.
 */
const NAMES = { completed: 'COMPLETED', inProgress: 'IN PROGRESS', upcoming: 'UPCOMING' };

export function StateBadge({ state }: { state: RequirementState }) {
  const styles = createStyles(useTheme());
  return (
    <View style={[styles.badge, styles[state]]}>
      <Subhead color={state === 'upcoming' ? 'tertiary' : 'secondary'} style={styles.text}>
        {NAMES[state]}
      </Subhead>
    </View>
  );
}

/**
 * The three state styles must be named exactly like the states, as they are looked up by them.
 * Their colours match the empty segments of DaySegments for completed and in progress.
 */
const createStyles = stylesFromTheme(
  ({ borderRadii, colors, dangerouslyUsePaletteColors: { green, purple }, dark, spacing }) => ({
    badge: {
      borderRadius: borderRadii.md,
      borderWidth: 1,
      paddingHorizontal: spacing.s,
      paddingVertical: spacing.xxs,
    },
    text: { fontSize: 12, fontWeight: '500' },
    completed: { backgroundColor: colors.background.positive, borderColor: green[300] },
    inProgress: { backgroundColor: dark ? purple[800] : purple[25], borderColor: purple[100] },
    upcoming: { backgroundColor: colors.background.tertiary, borderColor: colors.glassDivider },
  }),
);
