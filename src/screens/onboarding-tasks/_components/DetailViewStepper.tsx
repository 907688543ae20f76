/*
 * Draws a pill with three buttons: back, the list of tasks with the progress as its label, and
 * forward. It keeps no position of its own; the parent passes the step number and reacts to the
 * callbacks. The ends are worked out from the number and the total, and they both dim and disable
 * the arrows.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

interface StepperButtonProps {
  /**
   * Reaches Control untouched, together with onPress, through the rest props.
   */
  elementId: string;
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** How far it grows while it is held. */
  activeScale?: number;
  children: ReactNode;
}

/**
 * The look and the press animation sit on the inner view, while Control takes the touches and
 * reports when it is held. RADIUS is declared further down, which works because it is read only
 * when rendering.
 */
function StepperButton({ activeScale = 1.4, children, disabled, label, ...control }: StepperButtonProps) {
  const styles = createStyles(useTheme());
  const press = usePressAnimation({ scale: activeScale, borderRadius: RADIUS });
  return (
    <Control
      {...control}
      accessibilityLabel={label}
      disabled={disabled}
      onActiveStateChange={press.onActiveStateChange}>
      <Animated.View style={[styles.button, disabled && styles.disabled, press.scaleStyle]}>
        {children}
      </Animated.View>
    </Control>
  );
}

interface DetailViewStepperProps {
  /** From 1. */
  currentStepNumber: number;
  /**
   * With 0 the first step already counts as the last, so both arrows are disabled.
   */
  totalSteps: number;
  onPrevious: () => void;
  onNext: () => void;
  onOpenList: () => void;
}

const RADIUS = 22;

/** Leads from one card to the next, and to the list of all. */
export function DetailViewStepper(props: DetailViewStepperProps) {
  const { currentStepNumber, onNext, onOpenList, onPrevious, totalSteps } = props;
  const styles = createStyles(useTheme());
  // The comparisons take in numbers beyond the ends as well. For step 1 of 5, 1 <= 1 disables the
  // way back and 1 >= 5 is false, so the way on stays open; at step 5 it is the other way round.
  const isFirst = currentStepNumber <= 1;
  const isLast = currentStepNumber >= totalSteps;
  // Used twice: as visible text and, with "show all" added, as the label for screen readers, so
  // the two cannot drift apart.
  const progress = `Step ${currentStepNumber} of ${totalSteps}`;
  return (
    <GlassBorder borderRadius={RADIUS} style={styles.pill}>
      <StepperButton
        disabled={isFirst}
        elementId="onboarding.previous"
        label="Previous task"
        onPress={onPrevious}>
        <TideraIcon color={isFirst ? 'tertiary' : 'primary'} name="chevron-left" size={20} />
      </StepperButton>
      <View style={styles.divider} />
      <StepperButton
        activeScale={1.06}
        elementId="onboarding.openList"
        label={`${progress}, show all`}
        onPress={onOpenList}>
        <TideraIcon color="tertiary" name="format-list-bulleted" size={16} />
        <Callout color="tertiary" maxFontSizeMultiplier={1.3}>
          {progress}
        </Callout>
      </StepperButton>
      <View style={styles.divider} />
      <StepperButton disabled={isLast} elementId="onboarding.next" label="Next task" onPress={onNext}>
        <TideraIcon color={isLast ? 'tertiary' : 'primary'} name="chevron-right" size={20} />
      </StepperButton>
    </GlassBorder>
  );
}

/**
 * The buttons are at least 44 by 44, the usual smallest size for a touch target, though the icons
 * are only 16 or 20.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  pill: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    flexDirection: 'row',
  },
  button: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    height: 44,
    justifyContent: 'center',
    minWidth: 44,
    paddingHorizontal: spacing.sm,
  },
  disabled: { opacity: 0.4 },
  divider: { backgroundColor: colors.glassDivider, height: 18, width: 1 },
}));
