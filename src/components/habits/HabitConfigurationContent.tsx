import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { describeTarget } from '@/data/habit-targets/describeTarget';
import { MOST_HABIT_LOOPS } from '@/data/habit-targets/habitMetrics';
import { METRIC_DESCRIPTION_MAPPING, METRIC_IMPERATIVE_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { Card } from '@/design-system/cards/Card';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { GoalSelector } from './GoalSelector';
import { HabitConfigurationButtons } from './HabitConfigurationButtons';
import type { HabitConfigurationOperations } from './HabitConfigurationOperations';
import { tellNotSaved } from './tellNotSaved';

interface HabitConfigurationContentProps {
  metricType: SupportedTargetMetricType;
  operations: HabitConfigurationOperations;
  allowRemove?: boolean;
  /** Of the buttons that change nothing. */
  onNavigateBack: () => void;
  /** Hears of each step of the target. */
  onGoalValueChange?: (value: number) => void;
}

const SECONDARY_NOTE =
  "You already have 3 habit loops. This will be added as a secondary habit (won't appear as a habit ring, but you can still track progress in My Data).";
const GOAL_NOTE = 'This goal will be tracked separately from your habit loops.';
const MAXIMUM_NOTE =
  'You can only track 3 habit loops at a time. To add this habit, go back and remove one of your current habits first.';

function getPlaceOfNewHabit(operations: HabitConfigurationOperations) {
  const { addNewHabitAsSecondary, allowSecondaryHabits = true, configurations } = operations;
  const { primaryHabitsCount = Object.keys(configurations).length } = operations;
  if (addNewHabitAsSecondary) return 'goal';
  if (primaryHabitsCount < MOST_HABIT_LOOPS) return 'loop';
  return allowSecondaryHabits ? 'secondary' : 'none';
}

/** Saves the target or takes the habit away, and tells the member when neither worked. */
function useSaving(
  metricType: SupportedTargetMetricType,
  { currentValue, onRemove, onSave }: HabitConfigurationOperations,
  target?: number,
) {
  const [isSaving, setIsSaving] = useState(false);
  const isActive = currentValue !== undefined;
  async function run(doing: 'saving' | 'removing', work: () => unknown) {
    setIsSaving(true);
    try {
      await work();
    } catch (error) {
      logger.error(`[HabitConfigurationContent] Error ${doing} habit target`, {
        error,
        metricType,
        targetValue: target,
        isActive,
      });
      tellNotSaved(`${doing} habit`);
    } finally {
      setIsSaving(false);
    }
  }
  function save() {
    if (target === undefined) return;
    posthogCapture(`Targets - Target ${isActive ? 'Changed' : 'Added'}`, { metricType });
    void run('saving', () => onSave(metricType, target));
  }
  function remove() {
    posthogCapture('Targets - Target Removed', { metricType });
    void run('removing', () => onRemove(metricType));
  }
  return { isSaving, save, remove };
}

/** Why a habit is worth having, which target suits the member, and the target itself to change. */
export function HabitConfigurationContent({
  metricType,
  operations,
  allowRemove = true,
  onNavigateBack,
  onGoalValueChange,
}: HabitConfigurationContentProps) {
  const styles = createStyles(useTheme());
  const { currentValue, recommendation, recommendedBy, targetWithoutRing } = operations;
  const ownTarget = currentValue ?? targetWithoutRing;
  // The member's choice stands, whatever becomes known meanwhile and whatever becomes of its saving.
  const [chosen, setChosen] = useState<{ metricType: string; target: number }>();
  const target = chosen?.metricType === metricType ? chosen.target : (ownTarget ?? recommendation);

  const isActive = currentValue !== undefined;
  const newHabit = getPlaceOfNewHabit(operations);
  const hasNoPlace = !isActive && newHabit === 'none';

  const { isSaving, remove, save } = useSaving(metricType, operations, target);
  const highlight = (text: string) => <TideraText style={styles.highlight}>{text}</TideraText>;
  const differs = ownTarget !== undefined && recommendation !== undefined && recommendation !== ownTarget;
  const recommender = recommendedBy
    ? `${recommendedBy.name}${recommendedBy.title ? ` (${recommendedBy.title})` : ''} recommends`
    : 'Based on your existing data, Tidera recommends';
  return (
    <View style={styles.fill}>
      <TideraScrollView contentContainerStyle={styles.content} style={styles.fill}>
        <Body style={styles.centred}>
          {`${METRIC_DESCRIPTION_MAPPING[metricType]} ${METRIC_IMPERATIVE_MAPPING[metricType]}`.trim()}
        </Body>
        {ownTarget !== undefined && (
          <Section title="Current Target">
            <Body style={styles.centred}>
              Your current target is {highlight(describeTarget(metricType, ownTarget))}
            </Body>
          </Section>
        )}
        {!!recommendation && (
          <Section title="Recommended Target">
            <Body style={styles.centred}>
              {recommender} a {differs && highlight(recommendation > ownTarget ? 'higher ' : 'lower ')}target
              of {highlight(describeTarget(metricType, recommendation))}
            </Body>
          </Section>
        )}
        {hasNoPlace ? (
          <Card glassBorder={false} style={[styles.card, styles.warning]}>
            <Headline color="warning" style={styles.centred}>
              Maximum Habits Reached
            </Headline>
            <Body color="secondary" style={styles.centred}>
              {MAXIMUM_NOTE}
            </Body>
          </Card>
        ) : (
          <Section title="Configure Target">
            <GoalSelector
              metricType={metricType}
              onUpdate={(value) => {
                setChosen({ metricType, target: value });
                onGoalValueChange?.(value);
              }}
              value={target ?? 0}
            />
          </Section>
        )}
        {!isActive && (newHabit === 'goal' || newHabit === 'secondary') && (
          <Card style={styles.card}>
            <Body color="secondary" style={styles.centred}>
              {newHabit === 'goal' ? GOAL_NOTE : SECONDARY_NOTE}
            </Body>
          </Card>
        )}
      </TideraScrollView>
      <HabitConfigurationButtons
        hasGoalChanged={target !== currentValue}
        isActive={isActive}
        isSaving={isSaving || Boolean(operations.isSaving)}
        newHabit={newHabit}
        onKeep={onNavigateBack}
        onRemove={allowRemove ? remove : undefined}
        onSave={save}
      />
    </View>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header" style={styles.centred}>
        {title}
      </Title3>
      {children}
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  fill: { flex: 1 },
  content: { gap: spacing.xl, paddingBottom: spacing.xl, paddingHorizontal: spacing.l },
  section: { gap: spacing.s },
  centred: { textAlign: 'center' },
  highlight: { color: colors.text.interactive, fontWeight: '600' },
  card: { borderRadius: borderRadii.lg, gap: spacing.s, padding: spacing.m },
  warning: { backgroundColor: colors.background.glass, borderColor: colors.text.warning, borderWidth: 1 },
}));
