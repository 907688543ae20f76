import { type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { isDiscreteTarget, isLimitTarget } from '@/data/habit-targets/habitMetrics';
import { AppearingButton } from '@/design-system/buttons/AppearingButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { habitsCommonStyles } from './habitsCommonStyles';
import { HabitSelectionHeader } from './HabitSelectionHeader';
import { HabitsSelectionSection, type HabitsSelectionSectionProps } from './HabitsSelectionSection';
import { RecommendationBanner } from './RecommendationBanner';
import type { FillableRing } from './rings/FillableRings';
import type { HabitRingState, HabitRingStates } from './useHabitRingStates';

const BUTTON_HEIGHT = 56;
const PROMPTS = ['Choose 3 habits to track', 'Choose 2 more habits', 'Choose 1 more habit'];

interface HabitSelectionPresentationProps extends Omit<HabitsSelectionSectionProps, 'showSelectionGlow'> {
  showDoneButton?: boolean;
  submitButtonLabel?: 'continue' | 'save';
  isSaving?: boolean;
  shouldShowBackButton?: boolean;
  shouldShowCloseButton?: boolean;
  /** Of the button that finishes the choice. */
  onClose: () => void;
  onBack?: () => void;
  applySafeAreaTop?: boolean;
  showRecommendationBanner?: boolean;
  onAcceptRecommendations?: () => void;
  recommendedHabits?: readonly SupportedTargetMetricType[];
  recommendedBy?: { name: string; title?: string };
  /** Stands above the habits. */
  children?: ReactNode;
}

const toRing = (state: HabitRingState): FillableRing => ({
  actual: state.metricValue,
  goal: state.targetValue,
  isDiscrete: isDiscreteTarget(state.metricType),
  isReversed: isLimitTarget(state.metricType),
  ringColors: state.colors,
  ringKey: state.metricType,
});

/** The outer ring first: the habit that members see last. */
function previewOf(habitStates: HabitRingStates) {
  const rings = Object.values(habitStates)
    .filter(({ isActive }) => isActive)
    .toSorted((one, other) => other.sequence - one.sequence)
    .map(toRing);
  const slot = (index: number): FillableRing => rings[index] ?? 'not_selected';
  return { count: rings.length, slots: [slot(0), slot(1), slot(2)] as const };
}

/** Lets the member choose three habits. */
export function HabitSelectionPresentation({
  habitStates,
  showDoneButton = false,
  submitButtonLabel = 'save',
  isSaving = false,
  shouldShowBackButton = false,
  shouldShowCloseButton = false,
  onClose,
  onBack,
  applySafeAreaTop = false,
  showRecommendationBanner = false,
  onAcceptRecommendations,
  recommendedHabits,
  recommendedBy,
  children,
  ...section
}: HabitSelectionPresentationProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { bottom, top } = useSafeAreaInsets();
  const { count, slots } = useMemo(() => previewOf(habitStates), [habitStates]);
  const isComplete = count >= slots.length;
  const hasCloseButton = shouldShowCloseButton && !shouldShowBackButton;
  const leave = onBack ?? onClose;
  const header = useMemo(
    () =>
      hasCloseButton
        ? { headerLeft: () => <CloseButton buttonId="targetSelection.closeButton" onPress={leave} /> }
        : undefined,
    [hasCloseButton, leave],
  );
  useNewScreenHeaderStyle('Habit Loops', header);
  return (
    <View style={[habitsCommonStyles(theme).selectContainer, applySafeAreaTop && { paddingTop: top }]}>
      <HabitSelectionHeader
        highlightPrompt={!isComplete}
        promptLabel={PROMPTS[count]}
        selectedHabitData={slots}
      />
      <TideraScrollView
        contentContainerStyle={[styles.content, { paddingBottom: BUTTON_HEIGHT + bottom + theme.spacing.l }]}>
        {showRecommendationBanner && onAcceptRecommendations && (
          <RecommendationBanner
            onAccept={onAcceptRecommendations}
            recommendedBy={recommendedBy}
            recommendedHabits={recommendedHabits}
          />
        )}
        {children}
        <HabitsSelectionSection {...section} habitStates={habitStates} showSelectionGlow />
      </TideraScrollView>
      <AppearingButton
        buttonId="targets.button"
        disabled={isSaving}
        hiddenPosition={BUTTON_HEIGHT + bottom}
        onPress={onClose}
        show={showDoneButton && isComplete}
        title={isSaving ? 'Saving...' : submitButtonLabel === 'continue' ? 'Continue' : 'Save'}
        wrapperStyle={[styles.button, { bottom: bottom + theme.spacing.s }]}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { paddingHorizontal: spacing.l },
  button: { left: spacing.l, position: 'absolute', right: spacing.l },
}));
