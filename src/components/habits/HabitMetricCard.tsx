import { memo } from 'react';
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { describeTarget } from '@/data/habit-targets/describeTarget';
import { isAvailableTarget, isDiscreteTarget, isLimitTarget } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { Footnote } from '@/design-system/typography/Footnote';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

import { getHabitMetricPrimaryColor } from './getHabitMetricPrimaryColor';
import { habitsCommonStyles } from './habitsCommonStyles';
import { RecommendedBadge } from './RecommendedBadge';
import { RingSingle } from './rings/RingSingle';
import { SelectionButton } from './SelectionButton';
import type { HabitRingState } from './useHabitRingStates';

interface HabitMetricCardProps {
  metricType: SupportedTargetMetricType;
  metricState: Pick<HabitRingState, 'colors' | 'isActive' | 'metricValue' | 'targetValue'>;
  /** There is room for another habit. */
  canAddMoreHabits: boolean;
  /** Of the card, and of its "Select". */
  onPress?: (metric: SupportedTargetMetricType) => void;
  onDeselect?: (metric: SupportedTargetMetricType) => void;
  showGoalLine?: boolean;
  hideSelectionButton?: boolean;
  /** A chosen card stands out. */
  showSelectionGlow?: boolean;
  selectedText?: string;
  unselectedText?: string;
  hideChevron?: boolean;
  hideRing?: boolean;
  isCoachRecommended?: boolean;
}

/** A metric to choose as a habit, or one that is chosen. */
export const HabitMetricCard = memo(function HabitMetricCard({
  metricType,
  metricState: { colors, isActive, metricValue, targetValue },
  canAddMoreHabits,
  onPress,
  onDeselect,
  showGoalLine = true,
  hideSelectionButton = false,
  showSelectionGlow = false,
  selectedText,
  unselectedText,
  hideChevron = false,
  hideRing = false,
  isCoachRecommended = false,
}: HabitMetricCardProps) {
  const theme = useTheme();
  const isSelectionBelow = useIsTextLarge() || Layout.isSmallDevice;
  const styles = habitsCommonStyles(theme);
  const isAvailable = isAvailableTarget(metricType);
  const name = METRIC_NAME_MAPPING[metricType];
  const press = onPress && (() => onPress(metricType));
  const buttonId = `targetMetricCard.selectionButton[${name}]`;
  const selection = isAvailable && !hideSelectionButton && (isActive || canAddMoreHabits) && (
    <SelectionButton
      buttonId={isActive ? `${buttonId}.selected` : buttonId}
      isSelected={isActive}
      itemName={name}
      onPress={isActive ? () => onDeselect?.(metricType) : press}
      selectedText={selectedText}
      unselectedText={unselectedText}
    />
  );
  return (
    <PressableCard
      accessibilityState={{ selected: isActive }}
      cardId={`targetMetricCard[${metricType}]`}
      defaultMargin
      disabled={!isAvailable}
      glass={theme.dark}
      holdsControls
      onPress={press}
      style={[
        styles.card,
        createCommonCardStyles(theme).lightCardShadow,
        isActive && showSelectionGlow && styles.cardSelected,
        !isAvailable && styles.unavailableCard,
      ]}>
      <View style={styles.cardContent}>
        {!hideRing && (
          <RingSingle
            actual={metricValue}
            goal={targetValue}
            isDiscrete={isDiscreteTarget(metricType)}
            isReversed={isLimitTarget(metricType)}
            ringColors={colors}
          />
        )}
        <View style={styles.cardLabelContainer}>
          <ControlFace style={styles.cardTexts}>
            {isCoachRecommended && <RecommendedBadge />}
            <Callout color={getHabitMetricPrimaryColor(metricType, theme)}>{name}</Callout>
            {showGoalLine && (
              <Footnote color="tertiary">Goal: {describeTarget(metricType, targetValue)}</Footnote>
            )}
          </ControlFace>
          {isSelectionBelow && selection && <View style={styles.selectionBelow}>{selection}</View>}
        </View>
        {!isAvailable && <Eyebrow>Coming Soon</Eyebrow>}
        {!isSelectionBelow && selection}
        {!hideChevron && press && <ChevronIcon color="tertiary" size="small" />}
      </View>
    </PressableCard>
  );
});
