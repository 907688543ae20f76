/*
 * Shows a meal as a pressable row, either inside a zone card or standing alone. Alone, it brings
 * its own context menu, score, tint and dimming; inside, it leaves these to what surrounds it. The
 * food log feeds both the notice about an incomplete analysis and the totals of the nutrients,
 * while the display preferences decide whether those totals get a row. A press goes to the
 * caller's handler or else opens the detail.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { getExcludedFromZoneOpacity } from '@/components/entries/excludedFromZone';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { LogImage } from '@/components/entries/LogImage';
import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { IncompleteAsyncFoodLogHandler } from '@/components/food/IncompleteAsyncFoodLogHandler';
import { MacrosSummary } from '@/components/food/MacrosSummary';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import {
  useShowMacrosOnTimelinePreference,
  useUngroupZoneTimelineEnabled,
} from '@/data/display-preferences/timelinePreferences';
import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogType } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { UiZone } from '@/data/zones/UiZone';
import { formatZoneScore } from '@/data/zones/zoneScore';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';

import { getMealMacroPresentation } from './getMealMacroPresentation';
import { ZoneOrEntryScore } from './ZoneOrEntryScore';
import { zoneScoreBackgroundColor } from './zoneScoreColors';

interface MealCardProps {
  entry: UiEntry;
  /** Missing until its items have been read. */
  foodLogWithFoodItems?: FoodLogWithFoodItems | null;
  zone?: UiZone | null;
  /**
   * Decides more than looks: when true, the menu, the score, the tint and the dimming are all left
   * out here.
   */
  isWithinZoneCard: boolean;
  onPress?: () => void;
}

/** A meal with its score, its photo and, where wished for, its nutrients. */
export const MealCard = memo(function MealCard(props: MealCardProps) {
  // The list row around a zone's card already holds a context menu, so a second one here would be
  // nested in it.
  if (props.isWithinZoneCard) return <Meal {...props} />;
  return (
    <LogContextMenuPressable
      disableAndroid
      entry={props.entry}
      foodLogWithFoodItems={props.foodLogWithFoodItems}>
      <Meal {...props} />
    </LogContextMenuPressable>
  );
});

/** A breath of the score's colour. */
function tintOf({ dark }: Theme, zone?: UiZone | null) {
  // Tests the type and not the truth of the score, so that a score of 0 is tinted too. Without a
  // zone or a score the card keeps its usual background.
  if (typeof zone?.stats.score !== 'number') return undefined;
  // The opacity is appended to the colour as text, so the colour must be a hex string that has no
  // alpha of its own.
  const opacity = dark ? HexOpacity.percent10 : HexOpacity.percent8;
  return { backgroundColor: zoneScoreBackgroundColor(formatZoneScore(zone)) + opacity };
}

/**
 * Both preferences are read before the type is tested, so that the hooks run in the same order for
 * every entry. A log of another type gets no row, whatever the preferences say.
 */
function useHasMacroRow({ type, machineState }: UiEntry, isWithinZoneCard: boolean): boolean {
  const ungroupZoneTimelineEnabled = useUngroupZoneTimelineEnabled();
  const [showMacrosPreference] = useShowMacrosOnTimelinePreference();
  const meal = { ungroupZoneTimelineEnabled, showMacrosPreference, machineState, isWithinZoneCard };
  return type === HealthLogType.FoodWithMacros && getMealMacroPresentation(meal) === 'macro-row';
}

function Meal({ entry, foodLogWithFoodItems, zone, isWithinZoneCard, onPress }: MealCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isTextLarge = useIsTextLarge();
  const openDetail = useEntryDetailPress(entry.id, entry.type);
  // The detail hook runs in either case; its handler is used only when the caller gives none.
  const press = onPress ?? openDetail;
  const hasMacroRow = useHasMacroRow(entry, isWithinZoneCard);
  // Undefined both when there is no log yet and when the log says that its items are missing, so
  // that no total is made from an incomplete list.
  const items = foodLogWithFoodItems?.areItemsMissing ? undefined : foodLogWithFoodItems?.items;
  // Added up again only when the list of items is another one. Undefined items give undefined
  // macros, while an empty list is still passed on to be totalled.
  const macros = useMemo(() => items && getTotalMacros(items.map((item) => item.macros)), [items]);
  // Falsy within a zone card or without a zone, and then the log's image leads the row in its
  // place. The entry's icon is the fallback handed to the score.
  const score = !isWithinZoneCard && zone && (
    <ZoneOrEntryScore fallback={<EntryIcon type={entry.type} />} zone={zone} />
  );
  // Within a zone card the list row already sets this opacity. Setting it twice would multiply it:
  // half on half would leave a quarter.
  const outside = !isWithinZoneCard && [
    tintOf(theme, zone),
    { opacity: getExcludedFromZoneOpacity(entry.isExcludedFromZone) },
  ];
  // The styles for outside come last, so that the tint wins over the transparent background of the
  // light theme. The nutrients stand below the row and are drawn even while the macros are
  // undefined; the summary has to cope with that.
  return (
    <PressableCard
      cardId="mealCard"
      glass={theme.dark}
      highlightBorderRadius={0}
      holdsControls
      onPress={press}
      style={[styles.card, outside]}>
      {foodLogWithFoodItems && (
        <IncompleteAsyncFoodLogHandler
          foodLogWithFoodItems={foodLogWithFoodItems}
          isWidthConstrained
          style={styles.analysis}
        />
      )}
      <View style={styles.row}>
        {!score && <LogImage entry={entry} size="small" />}
        <ControlFace style={styles.face}>
          {score}
          <View style={styles.texts}>
            <Headline maxFontSizeMultiplier={1.2} numberOfLines={isTextLarge ? 2 : 1}>
              {entry.title}
            </Headline>
            <Footnote color="tertiary">{timeInterval(entry.timestamp)}</Footnote>
          </View>
        </ControlFace>
        {!isWithinZoneCard && entry.imageKey && <LogImage entry={entry} size="small" />}
        <ChevronIcon color="tertiary" />
      </View>
      {hasMacroRow && <MacrosSummary macros={macros} style={styles.macros} type="minimal-extended" />}
    </PressableCard>
  );
}

/**
 * The negative margins of the analysis notice cancel the card's padding, so that it reaches the
 * top and side edges; its own side padding brings its content back in line with the row. If the
 * card's padding changes, these must change with it.
 */
const createStyles = stylesFromTheme(({ dark, spacing }) => ({
  card: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    // In the light theme the rows share one panel.
    ...(!dark && { backgroundColor: 'transparent', borderRadius: 0 }),
  },
  analysis: {
    marginBottom: spacing.xs,
    marginHorizontal: -spacing.m,
    marginTop: -spacing.s,
    paddingHorizontal: spacing.m,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, minHeight: 60 },
  face: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: spacing.sm },
  texts: { flex: 1, gap: spacing.xxs },
  macros: { marginBottom: spacing.xs, marginTop: spacing.s },
}));
