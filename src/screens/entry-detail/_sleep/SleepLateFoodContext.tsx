/*
 * Shows whether food was logged in the last three hours before sleep. The status steers
 * everything: "unknown" renders nothing, "late" adds a tick on the window bar and the macro
 * figures, and other values give the wording for a clear window. The card carries one spoken
 * sentence built by describe, which stands in for the texts inside it. Minutes before sleep serve
 * twice, as text in the badge and as the tick's place on the bar.
 */
import { View } from 'react-native';

import type { SleepReportLateFood } from '@/data/sleep/SleepReport';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { plural } from '@/lib/plural';

import { Figures } from './Figures';
import { ReportCard, ReportSection } from './ReportSection';

/**
 * The bar's full length, with sleep at its right end: a meal 45 minutes before stands at (180 −
 * 45) / 180 = 75%. One 200 minutes before is held at 0%, and null counts as 0 minutes and lands at
 * 100%. The texts spell out the three hours themselves, so change them along with this.
 */
const WINDOW_MINUTES = 180;
const TICK = 4;

/** "45m", "2h", "1h 35m" */
function formatBeforeSleep(before: number | null): string {
  if (before === null) return 'N/A';
  const minutes = Math.round(before);
  // Splitting comes after rounding, so 59.6 minutes become 60 and read "1h", not "60m".
  const [hours, rest] = [Math.floor(minutes / 60), minutes % 60];
  // 95 gives "1h 35m" and 120 gives "2h", as a zero rest is dropped. With no hours the minutes
  // stay even at zero, so 0 reads "0m" and not an empty string.
  return [hours > 0 && `${hours}h`, (rest > 0 || !hours) && `${rest}m`].filter(Boolean).join(' ');
}

/** Where in the window a meal stands, in percent. */
const getPlace = (before: number | null) =>
  Math.min(Math.max(((WINDOW_MINUTES - (before ?? 0)) / WINDOW_MINUTES) * 100, 0), 100);

function describe({ logs, status }: SleepReportLateFood): string {
  // The status decides, not the number of logs. "unknown" would also end here, but the component
  // returns before it calls this.
  if (status !== 'late') return 'No food logs in the final three hours before sleep.';
  return `${logs.length} food ${plural(logs.length, 'log')} in the final three hours before sleep.`;
}

function getMacroFigures({ netCarbs, totalMacros }: SleepReportLateFood) {
  const known = [
    { label: 'Net carbs', amount: netCarbs, unit: 'g' },
    { label: 'Calories', amount: totalMacros?.calories, unit: 'kcal' },
    { label: 'Protein', amount: totalMacros?.protein, unit: 'g' },
  ];
  // The type check drops both null and undefined but keeps a real zero, which shows as "0 g". A
  // list with nothing known comes out empty.
  return known.flatMap(({ amount, label, unit }) =>
    typeof amount === 'number' ? [{ label, value: `${Math.round(amount)} ${unit}` }] : [],
  );
}

/** What was eaten shortly before the night. */
export function SleepLateFoodContext({ lateFood }: { lateFood: SleepReportLateFood }) {
  const { dangerouslyUsePaletteColors: palette, ...theme } = useTheme();
  const styles = createStyles({ dangerouslyUsePaletteColors: palette, ...theme });
  const { latestLog, minutesBeforeSleep, status, windowStart } = lateFood;
  const isLate = status === 'late';
  // Placed after the hook calls, which must run on each render.
  if (status === 'unknown') return null;
  // The latest log has its own condition and appears whenever there is one, whereas tick and
  // macros depend on isLate.
  return (
    <ReportSection title="Food Timing">
      <ReportCard accessibilityLabel={describe(lateFood)}>
        <View style={[styles.line, styles.heading]}>
          <Headline>{isLate ? 'Food logged late' : 'Final 3 hours clear'}</Headline>
          <View style={[styles.badge, isLate && styles.lateBadge]}>
            <Caption1Strong style={isLate && styles.lateText}>
              {isLate ? `${formatBeforeSleep(minutesBeforeSleep)} before sleep` : 'No food logged'}
            </Caption1Strong>
          </View>
        </View>
        <Footnote color="secondary">
          {isLate
            ? 'A closer meal can shape overnight glucose patterns.'
            : 'A clean pre-sleep window makes overnight glucose easier to read.'}
        </Footnote>
        <View>
          <View style={styles.window}>
            {isLate && <View style={[styles.tick, { left: `${getPlace(minutesBeforeSleep)}%` }]} />}
          </View>
          <View style={styles.line}>
            <Footnote color="tertiary">{formatDate(windowStart, DEVICE_TIME_FORMAT)}</Footnote>
            <Footnote color="tertiary">Sleep</Footnote>
          </View>
        </View>
        {latestLog && (
          <View style={styles.line}>
            <View style={styles.bullet} />
            <Body numberOfLines={1} style={styles.title}>
              {latestLog.title}
            </Body>
            <Footnote color="secondary">{formatDate(latestLog.timestamp, DEVICE_TIME_FORMAT)}</Footnote>
          </View>
        )}
        {isLate && <Figures figures={getMacroFigures(lateFood)} />}
      </ReportCard>
    </ReportSection>
  );
}

/**
 * The window colour gets its opacity by appending to the hex string, so the palette entry must be
 * hex without an alpha part. The tick is 22 high on a bar of 18 and starts 2 above it, so it
 * sticks out equally at both edges; half its width as negative margin centres it on its
 * percentage.
 */
const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors: palette, spacing }) => ({
  line: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, justifyContent: 'space-between' },
  // The badge goes below a large title.
  heading: { flexWrap: 'wrap' },
  title: { flex: 1 },
  badge: {
    backgroundColor: colors.ringBackground,
    borderRadius: 12,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
  },
  lateBadge: { backgroundColor: palette.orange[900] },
  lateText: { color: palette.orange[100] },
  window: {
    backgroundColor: palette.green[75] + HexOpacity.percent12,
    borderRadius: 9,
    height: 18,
    marginBottom: spacing.xs,
  },
  tick: {
    backgroundColor: palette.orange[100],
    borderRadius: 2,
    height: 22,
    marginLeft: -TICK / 2,
    position: 'absolute',
    top: -2,
    width: TICK,
  },
  bullet: { backgroundColor: palette.orange[100], borderRadius: 4, height: 8, width: 8 },
}));
