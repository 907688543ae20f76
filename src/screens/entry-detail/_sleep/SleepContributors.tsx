/*
 * Lists the parts of the sleep score in one card, a row for each contributor in the order given. A
 * row shows label, value and helper text over a bar, filled by the share of the possible points
 * that was reached.
 */
import { View } from 'react-native';

import type { SleepReportContributor } from '@/data/sleep/SleepReport';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { ReportSection } from './ReportSection';
import { getSleepColor } from './stageLooks';

/** What made the score. */
export const SleepContributors = ({ contributors }: { contributors: readonly SleepReportContributor[] }) => (
  <ReportSection title="Score Contributors">
    <RaisedCard>
      <Separated>
        {contributors.map((contributor) => (
          <ContributorRow {...contributor} key={contributor.key} />
        ))}
      </Separated>
    </RaisedCard>
  </ReportSection>
);

/**
 * React keeps key to itself and does not pass it on as a prop, so the type leaves it out.
 */
function ContributorRow({
  helper,
  label,
  maxPoints,
  points,
  status,
  value,
}: Omit<SleepReportContributor, 'key'>) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // 18 of 25 points fill 72% of the bar. A maximum of 0 gives an empty bar instead of a division
  // by zero.
  const percent = maxPoints > 0 ? Math.round((100 * points) / maxPoints) : 0;
  // Just the status "low" changes the colour; other statuses share the sleep colour.
  const backgroundColor = status === 'low' ? theme.colors.text.negative : getSleepColor(theme);
  return (
    <View accessible style={styles.row}>
      <View style={styles.line}>
        <Body>{label}</Body>
        <Headline>{value}</Headline>
      </View>
      <Footnote color="secondary">{helper}</Footnote>
      <View style={styles.track}>
        <View style={[styles.filled, { backgroundColor, width: `${percent}%` }]} />
      </View>
    </View>
  );
}

/**
 * The filled part lies inside the track and repeats its height and radius, so change both
 * together.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: { gap: spacing.xs, padding: spacing.m },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { backgroundColor: colors.ringBackground, borderRadius: 3, height: 5, marginTop: spacing.xs },
  filled: { borderRadius: 3, height: 5 },
}));
