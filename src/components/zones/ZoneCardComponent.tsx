/*
 * Draws one zone as a card: an optional legend, a pressable head with the score and summed macros,
 * a divider and the list of entries. The zone and its food logs come in as props, and the logs
 * serve twice, flattened into a macro total for the head and handed whole to the list. One press
 * handler is shared by head and list, and each falls back to its own behaviour when the caller
 * gives none.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { HealthLogType } from '@/data/gql/enums';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { UiZone } from '@/data/zones/UiZone';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { getTotalMacros } from '@/lib/macros/macroArithmetic';
import { useNavigateToEntryDetail } from '@/navigation/core/useNavigateToEntryDetail';

import { EntriesList } from './EntriesList';
import { getTintColorWithoutOpacity } from './getTintColorWithoutOpacity';
import { Legend } from './Legend';
import { ZoneCardHeader } from './ZoneCardHeader';

export interface ZoneCardLooks {
  /** Without it a press on the head opens the newest log, and a press on a log that log. */
  onPress?: (zone: UiZone) => void;
  /**
   * Without a colour no legend is drawn, whatever legendColorDashed says.
   */
  legendColor?: string;
  legendColorDashed?: boolean;
}

interface ZoneCardComponentProps extends ZoneCardLooks {
  zone: UiZone | null;
  /** Null while they load. */
  foodLogsWithFoodItems: readonly FoodLogWithFoodItems[] | null;
  /** Where they could not be loaded. */
  hideMacros?: boolean;
}

const RADIUS = 20;

/** A zone with all that happened in it, tinted by its score. */
export const ZoneCardComponent = memo(function ZoneCardComponent({
  zone,
  foodLogsWithFoodItems: foodLogs,
  hideMacros = false,
  onPress,
  legendColor,
  legendColorDashed,
}: ZoneCardComponentProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const navigateToEntryDetail = useNavigateToEntryDetail();
  // Null logs stay null, so the head can tell loading from a meal without items. Two logs with 2
  // and 3 items become one flat list of 5 macros.
  const macros = useMemo(
    () => foodLogs?.flatMap(({ items }) => items.map((item) => item.macros)) ?? null,
    [foodLogs],
  );
  // The first entry is taken as the newest, so the order of entries matters here. A null zone and
  // one without entries both draw nothing, and the hooks stand above that return because their
  // order must not change between renders.
  const [newest] = zone?.entries ?? [];
  if (!zone || !newest) return null;

  const { dark } = theme;
  // The opacity is appended to this string as a hex suffix, so the tint must come without an alpha
  // part. In the dark theme the head's 10 percent lies on top of the card's own 10 percent.
  const tint = getTintColorWithoutOpacity(zone, theme);
  // Stays undefined without onPress, which is what lets the head open the newest entry instead.
  const press = onPress && (() => onPress(zone));
  return (
    <GlassBorder
      borderRadius={RADIUS}
      style={{ backgroundColor: dark ? tint + HexOpacity.percent10 : theme.colors.background.secondary }}>
      {legendColor && <Legend legendColor={legendColor} legendColorDashed={legendColorDashed} />}
      <PressableCard
        cardId="zoneCard"
        glassBorder={false}
        onPress={press ?? (() => navigateToEntryDetail(newest.id, newest.type))}
        style={[
          styles.header,
          { backgroundColor: tint + (dark ? HexOpacity.percent10 : HexOpacity.percent7) },
        ]}>
        <ZoneCardHeader
          hasMacros={!hideMacros && zone.entries.some(({ type }) => type === HealthLogType.FoodWithMacros)}
          zone={zone}
          zoneMacros={macros ? getTotalMacros(macros) : undefined}
        />
      </PressableCard>
      <View style={styles.divider} />
      <EntriesList entries={zone.entries} foodLogsWithFoodItems={foodLogs} onPressEntry={press} zone={zone} />
    </GlassBorder>
  );
});

const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  header: { borderRadius: 0, gap: spacing.sm, padding: spacing.m },
  divider: {
    backgroundColor: dark ? colors.glassDivider : colors.divider,
    height: 1,
    marginBottom: spacing.s,
  },
}));
