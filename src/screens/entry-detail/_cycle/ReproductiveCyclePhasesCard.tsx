/*
 * Lists the phases of the cycle with their day ranges and marks the present one. The phase name is
 * normalized to a key and the cycle length gives a table of day ranges by key; together with the
 * expanded state, these decide which of PHASES become rows. The button in the heading flips that
 * state. The cycle length also chooses the caption below the rows.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { normalizeReproductivePhaseName } from '@/data/entries/reproductivePhase';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { AnimateHeight } from '@/design-system/layout/AnimateHeight';
import { getReproductivePhaseColors } from '@/design-system/theme/cyclePhaseColors';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Footnote } from '@/design-system/typography/Footnote';
import { Subhead } from '@/design-system/typography/Subhead';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { getPhaseDays, PHASES, USUAL_CYCLE_DAYS } from './cyclePhases';

interface ReproductiveCyclePhasesCardProps {
  currentPhase?: string | null;
  averageCycleLength?: number | null;
}

/** What the phases mean and when they are: the present one, or all. */
export function ReproductiveCyclePhasesCard({
  currentPhase,
  averageCycleLength,
}: ReproductiveCyclePhasesCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isTextLarge = useIsTextLarge();
  const [isExpanded, setIsExpanded] = useState(false);
  // The rows are compared by key, so the name from the log is normalized first. Without a result
  // there is no present phase to return to, and the toggle is not offered.
  const current = normalizeReproductivePhaseName(currentPhase);
  // `||` rather than `??`, so that a length of 0 falls back to the usual one just as null does.
  const length = averageCycleLength || USUAL_CYCLE_DAYS;
  const days = getPhaseDays(length);
  // A phase without a day range at this length is dropped, even if it is the present one. With
  // 'luteal' as the present phase, the collapsed card keeps only that row, and the expanded card
  // keeps each phase that has days.
  const shown = PHASES.filter(({ key }) => days[key] && (isExpanded || key === current));

  const toggle = () => {
    // isExpanded still holds the state before the press, and the event names the state after it: a
    // press on a collapsed card records "Expanded".
    posthogCapture(`Reproductive Cycle Phases Card - ${isExpanded ? 'Collapsed' : 'Expanded'}`);
    setIsExpanded(!isExpanded);
  };
  // The caption compares the length before rounding. An average of 30.6 differs from the usual
  // length and is shown as 31 days.
  return (
    <RaisedCard style={styles.card}>
      <View style={styles.heading}>
        <Subhead accessibilityRole="header" color="secondary">
          ABOUT PHASES
        </Subhead>
        {current && (
          <InlineTextButton
            buttonId="reproductiveCyclePhasesCard.toggleButton"
            label={isExpanded ? 'Only this phase' : 'See all phases'}
            onPress={toggle}
          />
        )}
      </View>
      <AnimateHeight hide={false}>
        {shown.map(({ description, key, name }) => {
          const isCurrent = key === current;
          // The colours are looked up by the same key, so a phase added to PHASES needs its
          // colours there as well.
          const { accent, surface } = getReproductivePhaseColors(theme)[key];
          // The accent colour goes in through the style, and the `color` prop is left undefined
          // for the present row. The other rows do the reverse and take the tertiary colour from
          // the prop.
          const color = isCurrent ? { color: accent } : undefined;
          return (
            <View
              accessible
              key={key}
              style={[
                styles.row,
                isTextLarge && styles.stacked,
                isCurrent && styles.current,
                isCurrent && theme.dark && { backgroundColor: surface },
              ]}>
              <View style={!isTextLarge && styles.name}>
                <Callout color={isCurrent ? undefined : 'tertiary'} fontWeight="600" style={color}>
                  {name}
                </Callout>
                <Footnote color={isCurrent ? undefined : 'tertiary'} style={color}>
                  {days[key]}
                </Footnote>
              </View>
              <Callout color={isCurrent ? 'primary' : 'tertiary'} style={!isTextLarge && styles.description}>
                {description}
              </Callout>
            </View>
          );
        })}
      </AnimateHeight>
      <Caption1 color="tertiary">
        {length === USUAL_CYCLE_DAYS
          ? 'Day ranges based on a typical 28-day cycle. As we learn your patterns, these will become personalized.'
          : `Day ranges based on your average cycle length of ${Math.round(length)} days`}
      </Caption1>
    </RaisedCard>
  );
}

/**
 * In the light theme the present row stands out by a fill and a border. In the dark theme that
 * style is empty and the row takes the phase's surface colour instead, set inline because it
 * differs by phase. The fixed width of the name lines up the descriptions; large text drops it and
 * stacks the two.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  card: { gap: spacing.sm, padding: spacing.m },
  heading: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 32 },
  row: { borderRadius: borderRadii.mdxl, flexDirection: 'row', gap: spacing.s, padding: spacing.sm },
  stacked: { flexDirection: 'column' },
  current: dark
    ? {}
    : {
        backgroundColor: colors.background.secondary,
        borderColor: colors.selectedBorder,
        borderWidth: 1.5,
      },
  name: { width: 96 },
  description: { flex: 1 },
}));
