/*
 * Shows a strip with a question and two buttons for a logged meal. The first button marks the log
 * as reviewed in place, and the second opens the logging screen with that log loaded. One flag
 * switches both the wording and which button stands out, while the handlers stay the same. The
 * strip keeps no state of its own, so whether it goes away after an approval is up to whoever
 * renders it.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { markUnreviewedLogAsReviewed } from '@/data/entries/markUnreviewedLogAsReviewed';
import { HIT_SLOP } from '@/design-system/buttons/HIT_SLOP';
import { InfoButton } from '@/design-system/buttons/InfoButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { PulsingBackgroundOverlayEffect } from '@/design-system/layout/PulsingBackgroundOverlayEffect';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { alert } from '@/platform/alert';

import type { IncompleteAsyncFoodLogHandlerProps } from './IncompleteAsyncFoodLogHandlerProps';

/**
 * Needs nothing from the component, so it stands outside and is not created anew on each render.
 */
const explain = () =>
  alert(
    'Why am I being asked this?',
    "AI modified this log's title and/or food items after it was created using the quick meal logging feature.",
  );

/** Asks the member to look over what AI has found in a meal. */
export function UnreviewedLogHandler({
  addDefaultPadding = false,
  completeFoodItemDetailsContextIsVisible = false,
  foodLogWithFoodItems,
  isWidthConstrained = false,
  showInfoIcon = true,
  style,
}: IncompleteAsyncFoodLogHandlerProps) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // Either a narrow container or a small device is enough to tighten the text.
  const isNarrow = isWidthConstrained || Layout.isSmallDevice;
  // Caps text growth at 1.1 times when narrow; undefined sets no cap here.
  const largestText = isNarrow ? 1.1 : undefined;
  // The answers are listed in button order: the first one approves and the second one opens the
  // review. Among a meal's full details the filled button is "Yes"; elsewhere it is "Review", and
  // "Approve" turns grey.
  const [question, yes, no] = completeFoodItemDetailsContextIsVisible
    ? ['Is this meal accurate?', 'Yes', 'No']
    : ['Needs review', 'Approve', 'Review'];

  // Only the id and the timestamp of the log are passed on, the latter under the name
  // logTimestamp.
  const approve = () => {
    const { logId, timestamp: logTimestamp } = foodLogWithFoodItems;
    // The promise is not awaited, so the press returns at once and the buttons stay enabled
    // meanwhile. A failure is left to the toast requested here.
    void markUnreviewedLogAsReviewed({ logId, logTimestamp, showToastOnFailure: true });
  };
  // Hands over the whole log with no food item in focus. Opening it does not mark it as reviewed;
  // this handler only navigates.
  const review = () =>
    navigate('LoggingWithMacros', {
      existingData: { logWithMacros: foodLogWithFoodItems, focusedFoodItemId: null },
      source: 'async_review_button',
    });

  // The caller's style comes last, so it wins over the strip and the default padding.
  return (
    <View style={[styles.strip, addDefaultPadding && styles.padding, style]}>
      <PulsingBackgroundOverlayEffect fromOpacity={0.01} toOpacity={0.04} />
      <View style={styles.question}>
        <Callout maxFontSizeMultiplier={largestText}>✨</Callout>
        <Callout maxFontSizeMultiplier={largestText} style={[styles.text, isNarrow && styles.compactText]}>
          {question}
        </Callout>
        {showInfoIcon && (
          <InfoButton
            buttonId="AsyncFoodLogReviewHandler.infoButton"
            hitSlop={HIT_SLOP}
            iconProps={{ color: 'secondary', size: 20 }}
            onPress={explain}
          />
        )}
      </View>
      <View style={styles.buttons}>
        <TideraButton
          buttonId="AsyncFoodLogReviewHandler.approveButton"
          maxFontSizeMultiplier={largestText}
          onPress={approve}
          size="tiny"
          title={yes}
          type={completeFoodItemDetailsContextIsVisible ? 'filled' : 'grey'}
        />
        <TideraButton
          buttonId="AsyncFoodLogReviewHandler.reviewButton"
          maxFontSizeMultiplier={largestText}
          onPress={review}
          size="tiny"
          title={no}
          type={completeFoodItemDetailsContextIsVisible ? 'grey' : 'filled'}
        />
      </View>
    </View>
  );
}

/**
 * The question may shrink and the buttons may not, so a long text gives way first; wrapping lets
 * the buttons drop to a second line when both do not fit.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  strip: {
    alignItems: 'center',
    backgroundColor: dark ? colors.background.glass : colors.background.warning,
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
  },
  padding: { paddingHorizontal: spacing.sm, paddingVertical: spacing.s },
  question: { alignItems: 'center', flexDirection: 'row', flexGrow: 1, flexShrink: 1, gap: 5 },
  text: { flexShrink: 1 },
  compactText: { lineHeight: 15 },
  buttons: { flexDirection: 'row', flexShrink: 0, gap: spacing.sm },
}));
