/*
 * Shows the macros of one day on a card, with the meal count below and a link above. Both the
 * macros and the meals come from one useFoodLogsOfDay call, so they belong to the same date.
 * Loaded chooses between the placeholder, the failure text and the totals. The card and the link
 * open the same takeover and differ only in the event they send.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { MacroSummaryPercentagesInfoButton } from '@/components/food/MacroSummaryPercentagesInfoButton';
import { useOpenDailyMacrosTakeover } from '@/components/takeover/TakeoverContext';
import { useFoodLogsOfDay } from '@/data/logs/hooks/useFoodLogsOfDay';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { Loaded } from '@/design-system/layout/Loaded';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { DailyMacrosCount, DailyMacrosCountSkeleton } from './DailyMacrosCount';

const LARGEST_TEXT = 1.1;

/**
 * The component is memoized, so it draws anew for its parent only when one of these props changes.
 */
interface DailyMacrosPreviewProps {
  /** "yyyy-MM-dd" */
  date: string;
  /**
   * Applied after the page's own style and so wins over its padding. Pass a stable object: one
   * built inline is new on each render and would undo the memo.
   */
  style?: StyleProp<ViewStyle>;
}

/** What the day's meals add up to. It opens them. */
export const DailyMacrosPreview = memo(function DailyMacrosPreview({ date, style }: DailyMacrosPreviewProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const card = createTodayCardStyles(theme);
  const openTakeover = useOpenDailyMacrosTakeover();
  const { foodLogsWithFoodItems: meals, macros } = useFoodLogsOfDay(date);
  // Called while rendering, it only builds the handler; the event is sent on the press.
  // openFrom('Card') reports "Daily Macros Preview - Tapped Card". The place becomes part of the
  // event's name, so changing the word starts a different event.
  const openFrom = (place: string) => () => {
    posthogCapture(`Daily Macros Preview - Tapped ${place}`);
    openTakeover();
  };
  // The link lies outside the card, so a press on it does not count as a press on the card too.
  // While waiting, the card shows the same tiled summary without values, followed by the count's
  // skeleton.
  return (
    <View style={[styles.page, style]}>
      <View style={styles.header}>
        <Headline accessibilityRole="header" maxFontSizeMultiplier={LARGEST_TEXT}>
          Daily Macronutrients
        </Headline>
        <MacroSummaryPercentagesInfoButton isWithinLogging={false} />
        <InlineTextButton
          buttonId="dailyMacrosPreview.seeAllLogsButton"
          label="See all meals"
          maxFontSizeMultiplier={LARGEST_TEXT}
          onPress={openFrom('See All Logs')}
          style={styles.seeAll}
        />
      </View>
      <PressableCard
        holdsControls
        cardId="dailyMacrosPreview"
        glass={theme.dark}
        onPress={openFrom('Card')}
        style={[styles.card, card.lightCardSurface, card.lightCardShadowElevated]}>
        <Loaded
          buttonId="dailyMacrosPreview.tryAgain"
          failure="Your meals could not be loaded"
          isSmall
          of={macros}
          wait={
            <>
              <MacrosSummary style={styles.macros} type="tiled" />
              <DailyMacrosCountSkeleton />
            </>
          }>
          {(total) => (
            <>
              <MacrosSummary macros={total} style={styles.macros} type="tiled" />
              <DailyMacrosCount meals={meals} />
            </>
          )}
        </Loaded>
      </PressableCard>
    </View>
  );
});

/**
 * The auto margin takes up the free room of the header row and pushes the link to its end, while
 * the info button stays beside the title. The minimum height applies to the empty and the filled
 * summary alike, which keeps the card from jumping when the totals arrive.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  page: { paddingHorizontal: spacing.s, paddingTop: spacing.m },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    marginBottom: spacing.s,
    paddingHorizontal: spacing.xs,
  },
  seeAll: { marginLeft: 'auto' },
  card: { borderRadius: borderRadii.lg },
  macros: { margin: spacing.s, minHeight: 100 },
}));
