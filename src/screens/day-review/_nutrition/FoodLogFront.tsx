/*
 * Shows a meal over its faded photo, with its time, its state and its title. Two press areas share
 * the card: the body opens the entry, and the button below it turns the card over through the
 * handler from the parent. A context menu for the log wraps both. The props type declared here
 * also serves the back, so that the parent can hand the same object to either face.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';

import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { isBeingAnalyzed } from '@/data/entries/isBeingAnalyzed';
import { HealthLogMachineState } from '@/data/gql/enums';
import { useGetSourceForLogImage } from '@/data/images/useGetSourceForLogImage';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { CapsuleTag } from '@/design-system/badges/CapsuleTag';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';
import meal from '@/images/poached-egg-with-vegetables.jpg';
import { displayableRelativeDateTime } from '@/lib/dateHelper/dateTexts';
import { plural } from '@/lib/plural';
import { useNavigateToEntryDetail } from '@/navigation/core/useNavigateToEntryDetail';

import { CallToAction } from '../_components/CallToAction';
import { CARD_HEIGHT } from './CARD_HEIGHT';

export interface FoodLogFaceProps {
  foodLogWithFoodItems: FoodLogWithFoodItems;
  /**
   * Toggles between the faces, so front and back call it alike and neither needs to know which one
   * is showing.
   */
  handleFlip: () => void;
}

/**
 * Zero is falsy and is written as "No", any other count as its number.
 */
const countItems = (count: number) => `${count || 'No'} ${plural(count, 'Item')}`;

/** A meal with its photo. It turns over to show its nutrients. */
export function FoodLogFront({ foodLogWithFoodItems, handleFlip }: FoodLogFaceProps) {
  const theme = useTheme();
  const { colors } = theme;
  const styles = createStyles(theme);
  // The gradient is built from the colour of the card itself, so that its solid end cannot be told
  // from the background. The opacity is appended to the colour as text, which needs a hex colour
  // without an alpha part of its own.
  const veil = colors.background.secondary;
  const { entry, items, areItemsMissing } = foodLogWithFoodItems;
  // A meal without a picture source gets the bundled photo, so the upper part of the card is not
  // left blank.
  const picture = useGetSourceForLogImage(entry.imageKey, 'timelineOrEntryDetail') ?? meal;
  const navigateToEntryDetail = useNavigateToEntryDetail();
  // The picture comes first and is positioned absolutely, so the body and the button are drawn
  // over it. Its gradient covers 70 % at the top, where the header needs contrast, 15 % in the
  // middle, where the photo shows best, and everything at the bottom. The chips are independent of
  // each other and can stand side by side. The one with the count is left out while items are
  // missing, because an empty list would then read as a meal without items.
  return (
    <LogContextMenuPressable entry={entry} foodLogWithFoodItems={foodLogWithFoodItems}>
      <RaisedCard style={styles.card}>
        <View style={styles.picture}>
          <Image
            accessibilityIgnoresInvertColors
            resizeMode="cover"
            source={picture}
            style={[StyleSheet.absoluteFill, styles.photo]}
          />
          <LinearGradient
            colors={[veil + HexOpacity.percent70, veil + HexOpacity.percent15, veil]}
            style={StyleSheet.absoluteFill}
          />
        </View>
        <OpacityButton
          accessibilityHint="Opens the meal"
          buttonId="dayReview.nutrition.log"
          containerStyle={styles.press}
          onPress={() => navigateToEntryDetail(entry.id, entry.type)}
          style={styles.body}>
          <View style={styles.header}>
            <Footnote fontWeight="600" maxFontSizeMultiplier={1.1}>
              Food log
            </Footnote>
            <Footnote maxFontSizeMultiplier={1.1}>{displayableRelativeDateTime(entry.timestamp)}</Footnote>
          </View>
          <View style={styles.texts}>
            <View style={styles.chips}>
              {entry.machineState === HealthLogMachineState.Unreviewed && (
                <CapsuleTag
                  color={colors.text.interactive}
                  label="✨ Pending Review"
                  textStyle={styles.chipText}
                />
              )}
              {isBeingAnalyzed(entry) && (
                <CapsuleTag color={colors.macros.calories} label="✨ Analyzing" textStyle={styles.chipText} />
              )}
              {!areItemsMissing && (
                <CapsuleTag
                  color={colors.macros.carbs}
                  label={countItems(items.length)}
                  textStyle={styles.chipText}
                />
              )}
            </View>
            <Title3 maxFontSizeMultiplier={1.1} numberOfLines={2}>
              {entry.title}
            </Title3>
          </View>
        </OpacityButton>
        <CallToAction
          buttonId="dayReview.foodLog.viewBreakdown"
          label="View breakdown"
          onPress={handleFlip}
        />
      </RaisedCard>
    </LogContextMenuPressable>
  );
}

/**
 * The picture takes 55 % of the card and ignores its padding, since it is positioned absolutely,
 * and the hidden overflow cuts it to the round corners. The photo is 1 % shorter than its frame,
 * so the gradient reaches past its lower edge. Its opacity depends on the theme: 0.5 in the dark
 * one, 0.28 in the light one, where dark text lies on it.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  press: { alignSelf: 'stretch', flex: 1 },
  card: {
    alignItems: 'flex-start',
    // The picture fades into it without an edge.
    backgroundColor: colors.background.secondary,
    borderRadius: borderRadii.lg,
    height: CARD_HEIGHT,
    overflow: 'hidden',
    padding: spacing.m,
  },
  picture: { height: '55%', left: 0, position: 'absolute', right: 0, top: 0 },
  photo: { height: '99%', opacity: dark ? 0.5 : 0.28, width: '100%' },
  body: { flex: 1, justifyContent: 'space-between', paddingBottom: spacing.s },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  texts: { gap: spacing.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  // In the colour of its pill a text this small is hard to read.
  chipText: { color: colors.text.primary },
}));
