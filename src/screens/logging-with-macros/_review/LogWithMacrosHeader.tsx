/*
 * Draws the fixed top of the logging screen: a bar with close, review and save, then the log type
 * tabs for a new meal, then the totals. Its height comes from useLoggingHeaderHeight, which other
 * parts can use to begin right under it. What it shows depends on two facts in the store, whether
 * the meal already exists and whether it is being reviewed. Saving is left to useSaveMeal, and
 * closing is a plain goBack.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoggingLogTypeSelector } from '@/components/entries/LoggingLogTypeSelector';
import { Layout } from '@/constants/Layout';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { GlassCircleButton } from '@/design-system/buttons/GlassCircleButton';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { countOf } from '@/lib/plural';

import { MACROS_SUMMARY_HEIGHT, useLoggingHeaderHeight } from '../_utils/loggingHeights';
import { useOpenOtherLog } from '../_utils/useOpenOtherLog';
import { MacrosCondensedSummary } from './MacrosCondensedSummary';
import { useSaveMeal } from './useSaveMeal';

/** The ways out, to close and to save, and the meal's totals. It stays in view whatever covers the meal. */
export function LogWithMacrosHeader() {
  const styles = createStyles(useTheme());
  // This height already includes the top inset, so paddingTop moves the content down without
  // making the header taller. It stays the same when an existing meal has no tabs, and
  // space-evenly shares out the room they leave.
  const height = useLoggingHeaderHeight();
  const { top } = useSafeAreaInsets();
  // Closing asks no question here. A beforeRemove listener such as the one in useLeaveGuard can
  // still hold the screen open.
  const { goBack } = useNavigation();
  const isExisting = useLoggingWithMacrosState(({ derived }) => derived.mode === 'existing');
  const openOtherLog = useOpenOtherLog();
  return (
    <View style={[styles.header, { height, paddingTop: top }]}>
      <View style={styles.bar}>
        {!Layout.isSmallDevice && (
          <View pointerEvents="none" style={styles.title}>
            <Headline accessibilityRole="header" maxFontSizeMultiplier={1.2}>
              {isExisting ? 'Edit meal' : 'New meal'}
            </Headline>
          </View>
        )}
        <GlassCircleButton
          accessibilityLabel="Close"
          buttonId="LogReview.Close"
          diameter={36}
          icon="close"
          onPress={goBack}
        />
        <View style={styles.end}>
          <ReviewButton />
          <SaveButton />
        </View>
      </View>
      {!isExisting && (
        <View style={styles.tabs}>
          <LoggingLogTypeSelector activeType="food" onSelectType={openOtherLog} />
        </View>
      )}
      <View style={styles.totals}>
        <MacrosCondensedSummary />
      </View>
    </View>
  );
}

/** Brings the meal up from under the panel that adds items. */
function ReviewButton() {
  const count = useLoggingWithMacrosState(({ derived }) => derived.logFoodItemsCount);
  const isReviewing = useLoggingWithMacrosState((state) => state.isReviewingLog);
  const goToReview = useLoggingWithMacrosState((state) => state.goToReview);
  // With the meal already in view there is nothing to bring up. The row's minHeight of 36 does not
  // depend on this button.
  if (isReviewing) return null;
  return (
    <InlineTextButton
      accessibilityLabel={`Review ${countOf(count, 'item')}`}
      buttonId="LogReview.ItemCount"
      label={countOf(count, 'item')}
      maxFontSizeMultiplier={1.2}
      onPress={goToReview}
    />
  );
}

/**
 * useSaveMeal checks isSavingLog itself but not aiAnalysisIsProcessing, so the disabled state is
 * what holds back a press during an analysis.
 */
function SaveButton() {
  const isBusy = useLoggingWithMacrosState((state) => state.isSavingLog || state.aiAnalysisIsProcessing);
  const save = useSaveMeal();
  return (
    <TideraButton
      buttonId="LogReview.Save"
      disabled={isBusy}
      maxFontSizeMultiplier={1.2}
      onPress={() => void save()}
      size="small"
      title="Save"
    />
  );
}

/**
 * The title fills the bar absolutely, which centres it on the full width whatever the buttons
 * measure, and leaves space-between to the close button and the right-hand group. Tabs and totals
 * take 34 + 24 = 58 of the 62 that MACROS_IN_HEADER_HEIGHT adds.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  header: { backgroundColor: colors.background.primary, justifyContent: 'space-evenly' },
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 12,
  },
  title: {
    alignItems: 'center',
    bottom: 0,
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    right: 0,
    top: 0,
  },
  end: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 36 },
  tabs: { height: 34, justifyContent: 'center' },
  totals: { height: MACROS_SUMMARY_HEIGHT, paddingBottom: 6 },
}));
