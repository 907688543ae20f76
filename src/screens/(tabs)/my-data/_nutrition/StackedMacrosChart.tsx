/*
 * Lays out a titled chart of macro shares with a time axis and a legend. The width is known only
 * after the first layout, so the columns and the axis wait for it while the reserved height keeps
 * the page from jumping. From that width come two scales: a band scale that places the columns and
 * a time scale that places the labels under them. Both read the same timestamps and must stay
 * aligned. A spoken summary of the whole period goes to the canvas as its description.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useMemo, useState } from 'react';
import { View } from 'react-native';

import { Chart } from '@/components/charts/Chart';
import { ChartCanvas } from '@/components/charts/ChartCanvas';
import { Layout } from '@/constants/Layout';
import { InfoButton } from '@/design-system/buttons/InfoButton';
import { FadeInAfterLayout } from '@/design-system/layout/FadeInAfterLayout';
import { ListSectionHeader } from '@/design-system/lists/ListSectionHeader';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { calculateCoreMacroPercentages, getTotalMacros } from '@/lib/macros/macroArithmetic';
import { capitalizeWords } from '@/lib/stringUtils';

import type { MacroPeriod } from './macroColumns';
import { getSegmentColors, MacroSegmentsByTimePeriod } from './MacroSegmentsByTimePeriod';

const INSET = 12;
/**
 * Worked out once, when the module loads: a screen 800 high gives 100.
 */
export const MACROS_CHART_HEIGHT = Math.round(Layout.screen.height / 8);

/**
 * The macros are added up first and the shares taken from the sum, so a day with much food weighs
 * more than a day with little. An average of the daily percentages would give another result.
 */
function describeShares(data: readonly MacroPeriod[]): string | undefined {
  const total = getTotalMacros(data.map(({ macros }) => macros));
  // Without energy there are no shares to speak of, and the canvas gets no description.
  if (!total.calories) return undefined;
  const { carbs, fat, protein } = calculateCoreMacroPercentages(total);
  return `Over this time: protein ${protein}%, fat ${fat}%, carbs ${carbs}%`;
}

/** How the energy of the member's meals was shared by protein, fat and carbs. */
export const StackedMacrosChart = memo(function StackedMacrosChart({ data }: { data: MacroPeriod[] }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const navigation = useNavigation();
  const [width, setWidth] = useState(0);
  // Kept between renders, so a new width alone does not add up the meals again.
  const description = useMemo(() => describeShares(data), [data]);
  const timestamps = useMemo(() => data.map(({ timestamp }) => timestamp), [data]);
  const bandScale = Chart.useBandScale({
    domain: timestamps,
    contentWidth: width,
    contentInsetLeft: INSET,
    contentInsetRight: INSET,
  });
  const barWidth = bandScale.bandwidth();
  // The first and last entries serve as the limits, so the data must run from old to new. The
  // range ends one bar earlier than that of the columns, because a timestamp stands for the left
  // edge of its bar. With a width of 320 and bars of 20, it runs from 12 to 288; the axis then
  // moves its labels by half a bar, to 22 and 298, the middles of the first and last bars.
  const timeScale = Chart.useTimeScale({
    min: timestamps[0] ?? 0,
    max: timestamps.at(-1) ?? 0,
    contentWidth: width,
    contentInsetLeft: INSET,
    contentInsetRight: INSET + barWidth,
  });
  const explain = () => navigation.navigate('library/story-show', { slug: 'explaining-macros-calories' });
  // One period alone gets no axis, as its time scale would begin and end at the same moment. The
  // zeros that stand in for missing timestamps therefore never reach a label.
  return (
    <View>
      <ListSectionHeader
        RightComponent={<InfoButton buttonId="StackedMacrosChart.HeaderInfoButton" onPress={explain} />}
        style={styles.title}
        title="% of Total Calories by Macronutrient"
        type="card-items"
      />
      <FadeInAfterLayout
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={{ height: MACROS_CHART_HEIGHT }}>
        {width > 0 && (
          <ChartCanvas description={description}>
            <MacroSegmentsByTimePeriod bandScale={bandScale} data={data} height={MACROS_CHART_HEIGHT} />
          </ChartCanvas>
        )}
      </FadeInAfterLayout>
      {timestamps.length > 1 && width > 0 && (
        <Chart.TimeAxis
          contentInsetLeft={INSET}
          contentInsetRight={INSET}
          formatType="no-time"
          hideLabelsNearEdges={false}
          hideTimeLine
          style={styles.axis}
          timeScale={timeScale}
          xOffset={barWidth / 2}
        />
      )}
      <View style={styles.legend}>
        {getSegmentColors(theme).map(({ color, macro }) => (
          <View key={macro} style={styles.entry}>
            <View style={[styles.square, { backgroundColor: color }]} />
            <Footnote color="tertiary">{capitalizeWords(macro)}</Footnote>
          </View>
        ))}
      </View>
    </View>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  title: { paddingBottom: spacing.sm, paddingHorizontal: Layout.padding.screenHorizontal },
  axis: { height: Chart.X_AXIS_HEIGHT },
  legend: {
    flexDirection: 'row',
    gap: spacing.m,
    justifyContent: 'flex-end',
    paddingBottom: spacing.sm,
    paddingHorizontal: Layout.padding.screenHorizontal,
  },
  entry: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  square: { borderRadius: 2, height: 10, width: 10 },
}));
