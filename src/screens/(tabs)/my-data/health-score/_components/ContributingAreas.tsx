/*
 * Lays out the areas that make up the overall score as a grid of pressable tiles. Two sources are
 * joined: `overallScore.contributingAreas` decides which areas appear and gives their score, grade
 * and label, while the matching entry in `healthAreaScores` supplies the biomarkers for the grade
 * bar. A press reports the area to the parent, which decides where it leads.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { getScoreColor } from '@/components/health-score/getScoreColor';
import { GradeDistributionBar } from '@/components/health-score/GradeDistributionBar';
import { ScoreRing } from '@/components/health-score/ScoreRing';
import type { HealthArea } from '@/data/gql/enums';
import {
  calculateGradeCountsForBiomarkers,
  getAllUniqueBiomarkers,
} from '@/data/health-score/biomarkerScores';
import { sortAreasByScoreWorstToBest } from '@/data/health-score/healthAreas';
import { getHealthAreaLabel } from '@/data/health-score/healthScoreConstants';
import type { LabResultsScore } from '@/data/health-score/healthScoreRecords';
import { toTitleCase } from '@/data/health-score/scoreTexts';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

interface ContributingAreasProps {
  /**
   * Compared by identity because of `memo`, so an object changed in place would not update the
   * tiles.
   */
  labResultsScore: LabResultsScore;
  onAreaPress: (area: HealthArea) => void;
}

/** The areas behind the overall score, worst first. Each leads to its own section. */
export const ContributingAreas = memo(function ContributingAreas({
  labResultsScore: { overallScore, healthAreaScores },
  onAreaPress,
}: ContributingAreasProps) {
  const theme = useTheme();
  const isTextLarge = useIsTextLarge();
  const styles = createStyles(theme);
  // The sort comes first, and `flatMap` keeps its order while dropping areas. A missing overall
  // score counts as an empty list.
  const tiles = sortAreasByScoreWorstToBest(overallScore?.contributingAreas ?? []).flatMap((area) => {
    // An area without details gets no tile. If 5 areas contribute and 4 have an entry, 4 tiles are
    // shown; if `healthAreaScores` is null, there are none and the whole section, heading
    // included, disappears.
    const details = healthAreaScores?.find((other) => other.area === area.area);
    return details ? [{ area, biomarkers: getAllUniqueBiomarkers(details) }] : [];
  });
  if (tiles.length === 0) return null;
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">Contributing Areas</Title3>
      <View style={styles.grid}>
        {tiles.map(({ area: { area, label, letterGrade, score }, biomarkers }) => {
          // Comes from the contributing entry, like the letter and the label, and not from the
          // details, so that all parts of a tile describe the same score.
          const color = getScoreColor(score, theme);
          // The name, the grade and the label are joined into one accessibility label, so a screen
          // reader can announce the tile as a whole. With large text a tile takes the full width,
          // since its single-line texts would be cut or shrunk in half of it.
          return (
            <RaisedCard
              accessibilityLabel={`${getHealthAreaLabel(area)}: ${letterGrade}, ${toTitleCase(label)}`}
              cardId={`contributingArea-${area}`}
              containerStyle={isTextLarge ? styles.row : styles.tile}
              key={area}
              onPress={() => onAreaPress(area)}
              style={styles.card}>
              <ScoreRing color={color} score={score} size={40} strokeWidth={2.5}>
                <TideraText color={color} fontSize={14} fontWeight="700">
                  {letterGrade}
                </TideraText>
              </ScoreRing>
              <View style={styles.text}>
                <TideraText adjustsFontSizeToFit fontSize={14} fontWeight="600" numberOfLines={1}>
                  {getHealthAreaLabel(area)}
                </TideraText>
                <TideraText color="secondary" fontSize={12} numberOfLines={1}>
                  {toTitleCase(label)}
                </TideraText>
                <GradeDistributionBar
                  gradeCounts={calculateGradeCountsForBiomarkers(biomarkers)}
                  height={8}
                  minWidth={0}
                />
              </View>
            </RaisedCard>
          );
        })}
      </View>
    </View>
  );
});

/**
 * Two tiles and the gap fill a line exactly: 48% + 4% + 48% = 100%. Widening either one pushes the
 * second tile onto the next line, so the two values must change together.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  section: { gap: spacing.sm },
  // An odd tile stands alone in the middle.
  grid: {
    columnGap: '4%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: spacing.s,
  },
  tile: { width: '48%' },
  row: { width: '100%' },
  card: {
    alignItems: 'center',
    borderRadius: borderRadii.lg,
    flexDirection: 'row',
    gap: spacing.s,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.sm,
  },
  text: { flex: 1, gap: spacing.xxs },
}));
