/*
 * Shows the course of the night in one of two forms, chosen by hasDetailedStages. The detailed
 * form draws a timeline of stage intervals with a figure for each summary entry; the fallback
 * draws one bar from totals and ends with a note on the state of the stages load. In both, widths
 * come from flexGrow set to minutes, so no measuring is needed, and the figures repeat the bar's
 * colours and serve as its legend.
 */
import { View } from 'react-native';

import type { SleepReport } from '@/data/sleep/SleepReport';
import { sleepReportFormatters } from '@/data/sleep/sleepReportFormatters';
import { isAsleep } from '@/data/sleep/sleepStages';
import { Loaded, type Loading } from '@/design-system/layout/Loaded';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { Figures } from './Figures';
import { ReportCard, ReportSection } from './ReportSection';
import { getSleepColor, getStageColors, STAGE_OFFSETS } from './stageLooks';

const { formatMinutes, formatPercent } = sleepReportFormatters;
/**
 * Height of the placeholder that holds the note's line while the load is pending.
 */
const STAGES_NOTE_HEIGHT = 18;

/** How the night went: stage by stage where a tracker knows them, else asleep and awake. */
export const SleepStages = ({ load, report }: { load: Loading<unknown>; report: SleepReport }) =>
  report.detailedStages.hasDetailedStages ? (
    <DetailedSleepStages {...report} />
  ) : (
    <SleepDetail {...report.stageFallback} load={load} />
  );

function DetailedSleepStages({ detailedStages, period }: SleepReport) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const colors = getStageColors(theme);
  const { intervals, summary } = detailedStages;
  // Adds up just the stages that isAsleep accepts: two of them with 240 and 60 minutes put 300 in
  // the heading, and time in other stages is left out.
  const asleep = summary
    .filter(({ type }) => isAsleep(type))
    .reduce((minutes, stage) => minutes + stage.minutes, 0);
  // Growth is in whole minutes, so intervals of 90 and 30 minutes share the width 3 to 1, and one
  // under a minute still counts as 1. The segments stand side by side, so a gap between two
  // intervals takes no space. Without an out-of-bed time the right end has no label.
  return (
    <ReportSection
      right={<Footnote color="secondary">{formatMinutes(asleep)}</Footnote>}
      title="Sleep Stages">
      <ReportCard>
        <View style={styles.ends}>
          <Footnote color="secondary">{formatDate(period.wentToBedAt, DEVICE_TIME_FORMAT)}</Footnote>
          {!!period.outOfBedAt && (
            <Footnote color="secondary">{formatDate(period.outOfBedAt, DEVICE_TIME_FORMAT)}</Footnote>
          )}
        </View>
        <View accessible accessibilityLabel="Sleep stage timeline" style={styles.timeline}>
          {intervals.map(({ end, start, type }) => (
            <View
              key={`${type}-${start}`}
              style={[styles.segment, { flexGrow: Math.max(1, Math.trunc((end - start) / MINUTE_MS)) }]}>
              <View style={[styles.bar, { backgroundColor: colors[type], marginTop: STAGE_OFFSETS[type] }]} />
            </View>
          ))}
        </View>
        <Figures
          figures={summary.map(({ label, minutes, percent, type }) => ({
            label,
            value: `${formatMinutes(minutes)} · ${formatPercent(percent)}`,
            color: colors[type],
          }))}
        />
      </ReportCard>
    </ReportSection>
  );
}

function SleepDetail({
  asleepMinutes,
  awakeInBedMinutes,
  inBedMinutes,
  load,
}: SleepReport['stageFallback'] & { load: Loading<unknown> }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Null counts as 0 just for this decision. The figures below receive the original values, so the
  // formatter can tell unknown from zero.
  const [asleep, awake] = [asleepMinutes ?? 0, awakeInBedMinutes ?? 0];
  const isDivided = asleep + awake > 0;
  const vague = theme.colors.background.quaternary;
  // With 420 minutes asleep and 60 awake the bar splits 7 to 1. If both are zero or unknown, a
  // single part for the time in bed replaces them.
  const parts = isDivided
    ? [
        { label: 'Asleep', minutes: asleepMinutes, color: getSleepColor(theme) },
        { label: 'Awake/in bed', minutes: awakeInBedMinutes, color: vague },
      ]
    : [{ label: 'In bed', minutes: inBedMinutes, color: vague }];
  // An unknown duration grows by 0, which leaves the bar's own background showing. The note that
  // stages are unavailable waits for the load to finish; a failed load shows its own message.
  return (
    <ReportSection title="Sleep Detail">
      <ReportCard>
        <View accessible accessibilityLabel="Sleep detail timeline" style={styles.detail}>
          {parts.map(({ color, label, minutes }) => (
            <View key={label} style={{ backgroundColor: color, flexGrow: minutes ?? 0 }} />
          ))}
        </View>
        <Figures
          figures={parts.map(({ color, label, minutes }) => ({
            label,
            color,
            value: formatMinutes(minutes),
          }))}
        />
        <Loaded
          failure="Your sleep stages could not be loaded"
          isSmall
          of={load}
          wait={<Skeleton height={STAGES_NOTE_HEIGHT} />}>
          {() => <Footnote color="tertiary">Detailed sleep stages unavailable.</Footnote>}
        </Loaded>
      </ReportCard>
    </ReportSection>
  );
}

/**
 * A basis of 0 makes segment widths follow the minutes alone, and the minimum of 2 keeps short
 * ones visible. Bars are pushed down by their stage's offset, so the timeline's height has to fit
 * the largest offset plus the bar's 16.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  timeline: { flexDirection: 'row', minHeight: 90 },
  segment: { flexBasis: 0, flexShrink: 1, minWidth: 2 },
  bar: { borderRadius: 8, height: 16 },
  detail: {
    backgroundColor: colors.ringBackground,
    borderRadius: 10,
    flexDirection: 'row',
    height: 20,
    overflow: 'hidden',
  },
}));
