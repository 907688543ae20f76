/*
 * Shows the latest health score as a card that opens the details. The scores feed a second hook
 * that derives the trends, and the card passes score and trends on to its parts. Loading, failure
 * and a missing score are each settled before the card is built, so the code after them can rely
 * on an overall score.
 */
import { useNavigation } from '@react-navigation/native';

import { calculateBiomarkerCounts } from '@/data/health-score/biomarkerScores';
import { toTitleCase } from '@/data/health-score/scoreTexts';
import { useHealthScoreDetailTrends } from '@/data/health-score/useHealthScoreDetailTrends';
import { useLatestHealthScores } from '@/data/health-score/useLatestHealthScores';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { countOf } from '@/lib/plural';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { MyDataCard } from '../_components/MyDataCard';
import { MyHealthCardSkeleton } from './MyHealthCardSkeleton';
import { PriorityAreasSection } from './PriorityAreasSection';
import { ScoreDisplay } from './ScoreDisplay';

/** The health score of the latest lab visit, and what to work on first. */
export function MyHealthCard() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { currentScore, isLoading, isLoadingError, previousScore, refetch } = useLatestHealthScores();
  // Called before the early returns, because hooks must run in the same order at each render. It
  // therefore also runs while there is no score yet.
  const { healthAreaTrends, overallTrend } = useHealthScoreDetailTrends({ currentScore, previousScore });
  if (isLoading) return <MyHealthCardSkeleton />;
  if (isLoadingError)
    return <LoadFailure failure="Your health score could not be loaded" isSmall refetch={refetch} />;
  const overall = currentScore?.overallScore;
  // An answer without an overall score leaves the card out, which is no failure. Past this line
  // `currentScore` is known to exist as well.
  if (!overall) return null;

  const { hasCriticalOutlier, label, letterGrade, score, topPriorities } = overall;
  const { criticalBiomarkersCount: critical } = calculateBiomarkerCounts(currentScore.healthAreaScores);
  // False without a critical outlier, which both hides the footnote and drops out of the spoken
  // text. The outlier flag decides this, while the count only fills the wording.
  const warning = hasCriticalOutlier && `Review ${countOf(critical, 'critical marker')}`;
  // Empty parts are filtered out so that no stray comma is read: grade B with the label "Good" and
  // no warning becomes "My Health: B, Good".
  const spoken = [letterGrade, toTitleCase(label), warning].filter(Boolean).join(', ');
  // The event carries the score as shown at the time of the press and is sent before the screen
  // changes.
  const open = () => {
    posthogCapture('Health Score - Card Pressed', { score, letterGrade, hasCriticalOutlier });
    navigation.navigate('HealthScoresDetail');
  };
  // The label speaks for the card as a whole, so a warning has to be part of it and not only of
  // the footnote below.
  return (
    <MyDataCard
      accessibilityLabel={`My Health: ${spoken}`}
      cardId="myHealthCard"
      holdsControls
      onPress={open}>
      <ScoreDisplay labScore={currentScore} overall={overall} trend={overallTrend} />
      {!!topPriorities?.length && <PriorityAreasSection areas={topPriorities} trends={healthAreaTrends} />}
      {warning && (
        <Footnote color="negative" style={styles.warning}>
          {`⚠\uFE0F ${warning}`}
        </Footnote>
      )}
    </MyDataCard>
  );
}

/**
 * The line above the warning takes the negative text colour, to match the text of the footnote.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  warning: {
    borderTopColor: colors.text.negative,
    borderTopWidth: 1,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
}));
