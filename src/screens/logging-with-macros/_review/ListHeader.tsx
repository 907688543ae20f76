/*
 * Draws the top of the meal review from the logging store: macros, time, title and image,
 * description and item count. Whether the foods have been read governs much of it. Until they are,
 * totals and count are held back, and a loading or failure state appears at the end, from which
 * reading can be tried again.
 */
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Loaded } from '@/design-system/layout/Loaded';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { Subhead } from '@/design-system/typography/Subhead';
import { countOf } from '@/lib/plural';

import { MacrosHabitsCarousel } from '../_habits/MacrosHabitsCarousel';
import { LogTitleAndImage } from './LogTitleAndImage';
import { MealLogTimeButton } from './MealLogTimeButton';

/** What stands over the foods of the meal. */
export function ListHeader() {
  const styles = createStyles(useTheme());
  // Holds 'loading' or 'failed' while foods are outstanding, and is falsy once they are there.
  const unreadItems = useLoggingWithMacrosState((state) => state.unreadItems);
  // Passed on only when no foods are outstanding, so that a partial sum is not taken for the total
  // of the meal.
  const macros = useLoggingWithMacrosState(({ derived }) => derived.logMacros);
  // A count of 0 reads "No items added" and other counts go through countOf. While foods are
  // outstanding the text is blank, so an unread meal does not look empty.
  const count = useLoggingWithMacrosState(({ derived }) => derived.logFoodItemsCount);
  // An empty string means there is no description, and the whole block is left out.
  const description = useLoggingWithMacrosState((state) => state.previousAiDescribeMealDescription);
  const readMissingItems = useLoggingWithMacrosState((state) => state.readMissingItems);
  const goToAddItems = useLoggingWithMacrosState((state) => state.goToAddItems);
  // Loaded is used here just for its waiting and failure states. Its data is null and its child
  // draws nothing, since the foods themselves are not part of this header.
  return (
    <View style={styles.header}>
      <MacrosHabitsCarousel macros={unreadItems ? undefined : macros} style={styles.carousel} />
      <View style={styles.time}>
        <Eyebrow color="tertiary">Adjust time</Eyebrow>
        <MealLogTimeButton buttonId="LogReview.LogTimestamp" size="medium" />
      </View>
      <LogTitleAndImage />
      {description !== '' && (
        <View style={styles.description}>
          <Subhead color="tertiary">Meal description</Subhead>
          <Body>"{description}"</Body>
        </View>
      )}
      <View style={styles.count}>
        <Subhead color="secondary">
          {!unreadItems && (count ? countOf(count, 'item') : 'No items added')}
        </Subhead>
        <InlineTextButton buttonId="LogReview.AddItems" label="Add item" onPress={goToAddItems} />
      </View>
      <Loaded
        failure="The foods of this meal could not be loaded"
        of={{
          data: null,
          isPending: unreadItems === 'loading',
          isLoadingError: unreadItems === 'failed',
          refetch: readMissingItems,
        }}>
        {() => null}
      </Loaded>
    </View>
  );
}

/**
 * The carousel's negative margin cancels the header's padding: with a padding of 16 on each side,
 * -16 brings it back to the full width. The minimum height keeps the count row from shrinking
 * while its text is blank.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { gap: spacing.m, paddingHorizontal: Layout.padding.screenHorizontal, paddingTop: spacing.m },
  // Its pages are as wide as the screen.
  carousel: { marginHorizontal: -Layout.padding.screenHorizontal },
  time: { alignItems: 'center', gap: spacing.xs },
  description: { gap: spacing.xxs },
  count: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 44 },
}));
