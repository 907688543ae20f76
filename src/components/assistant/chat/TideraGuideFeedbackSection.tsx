/*
 * Draws the panel in which a member rates a reply and may add a comment. It keeps no state of its
 * own: the text, the chosen thumb and the visibility come in as props, and every press or
 * keystroke goes back out through a callback. The parent therefore decides when the panel opens
 * and closes, and what was typed does not depend on the panel staying mounted.
 */
import { memo } from 'react';
import { View } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Subhead } from '@/design-system/typography/Subhead';
import { useReducedMotion } from '@/lib/hooks/useReducedMotion';

import type { Rating } from './useTideraGuideFeedback';

const APPEAR_MS = 300;
/**
 * Shared by both animations, so that the panel leaves the same way it came: it fades and grows
 * from 95 % of its size, then shrinks back.
 */
const HIDDEN = { opacity: 0, transform: [{ scale: 0.95 }] };
const SHOWN = { opacity: 1, transform: [{ scale: 1 }] };
/** A `Keyframe` would take the panel out of the column for good in a browser. */
const APPEARING = { animationName: { from: HIDDEN, to: SHOWN }, animationDuration: APPEAR_MS };
/**
 * Built once for the module, since nothing in it depends on props or theme.
 */
const exiting = new Keyframe({ from: SHOWN, to: HIDDEN }).duration(APPEAR_MS);

/**
 * `as const` keeps each rating a literal, which lets it be passed to `onThumbSelect` as a `Rating`
 * and the icon as an exact name. The `id` only ends up in the `buttonId`.
 */
const THUMBS = [
  { rating: 'positive', id: 'thumbsUpButton', icon: 'thumb-up', label: 'Great' },
  { rating: 'negative', id: 'thumbsDownButton', icon: 'thumb-down', label: 'Not helpful' },
] as const;

interface TideraGuideFeedbackSectionProps {
  isVisible: boolean;
  feedback: string;
  /**
   * With `null`, neither thumb is highlighted.
   */
  selectedThumb: Rating | null;
  onFeedbackChange: (text: string) => void;
  /**
   * Called on every press, also for the thumb that is already chosen; what a second press means is
   * up to the parent.
   */
  onThumbSelect: (rating: Rating) => void;
  onCancel: () => void;
  onSubmit: () => void;
}

/** Asks why a reply was good or not. */
export const TideraGuideFeedbackSection = memo(function TideraGuideFeedbackSection({
  isVisible,
  feedback,
  selectedThumb,
  onFeedbackChange,
  onThumbSelect,
  onCancel,
  onSubmit,
}: TideraGuideFeedbackSectionProps) {
  const styles = createStyles(useTheme());
  // Members who prefer less motion get the panel at once, without the entrance.
  const isStill = useReducedMotion();
  // Has to come after the hooks, which must run in the same order on every render whether the
  // panel shows or not. Returning `null` also removes the `Animated.View`, and that removal is
  // what starts `exiting`.
  if (!isVisible) return null;
  return (
    <Animated.View exiting={exiting} style={[styles.panel, !isStill && APPEARING]}>
      <Subhead>
        We'd love to hear your feedback on this response. Please share any thoughts or suggestions for
        improvement.
      </Subhead>
      <View style={styles.row}>
        {THUMBS.map(({ rating, id, icon, label }) => {
          // Drives the icon, the background, the caption and the accessibility state together, so
          // that what is seen and what a screen reader announces agree.
          const isSelected = rating === selectedThumb;
          return (
            <View key={rating} style={styles.thumb}>
              <IconOpacityButton
                accessibilityLabel={label}
                accessibilityState={{ selected: isSelected }}
                buttonId={`tideraGuideFeedback.${id}`}
                hitSlop={10}
                iconProps={{ size: 24, style: isSelected ? styles.chosenIcon : styles.icon }}
                name={icon}
                onPress={() => onThumbSelect(rating)}
                style={[styles.thumbButton, isSelected && styles.chosenButton]}
              />
              <Caption1 color={isSelected ? 'interactive' : 'secondary'}>{label}</Caption1>
            </View>
          );
        })}
      </View>
      <TideraTextInput
        inputId="tideraGuide.feedbackInput"
        multiline
        numberOfLines={5}
        onChangeText={onFeedbackChange}
        placeholder="(Optional) Enter your feedback here"
        textStyle={styles.comment}
        value={feedback}
      />
      <View style={styles.row}>
        <TideraButton
          buttonId="tideraGuide.feedbackCancelButton"
          onPress={onCancel}
          size="medium"
          title="Cancel"
          type="grey"
        />
        <TideraButton
          buttonId="tideraGuide.feedbackSubmitButton"
          onPress={onSubmit}
          size="medium"
          title="Submit"
          type="filled"
        />
      </View>
    </Animated.View>
  );
});

/**
 * An icon of 24 with a padding of 10 on each side makes a thumb button 44 wide, and the radius of
 * 22 is half of that, which makes it round. `minWidth` gives both thumbs at least the same room
 * although their labels differ in length.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  panel: {
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.lg,
    gap: spacing.m,
    marginHorizontal: spacing.m,
    padding: spacing.m,
  },
  row: { flexDirection: 'row', gap: spacing.l, justifyContent: 'center' },
  thumb: { alignItems: 'center', gap: spacing.xs, minWidth: 72 },
  thumbButton: { backgroundColor: colors.background.glass, borderRadius: 22, padding: 10 },
  chosenButton: { backgroundColor: colors.background.primary },
  icon: { color: colors.text.secondary },
  chosenIcon: { color: colors.text.interactive },
  comment: {
    borderRadius: borderRadii.mdxl,
    fontSize: 16,
    fontWeight: '400',
    height: 110,
    minHeight: 90,
    paddingVertical: spacing.sm,
    textAlignVertical: 'top',
  },
}));
