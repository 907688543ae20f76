/*
 * Draws the summary line of one health area: a score ring with the grade, the name, an optional
 * badge, the label with an optional trend, the biomarker counts, a grade bar and a chevron. It
 * holds no state and handles no press; HealthAreaSection wraps it in the button that toggles the
 * area and passes the result back as `isExpanded`. HealthScoreExplanation reuses it for its
 * examples, where `highlight` dims the parts that are not being explained.
 */
import { View } from 'react-native';

import { getScoreColor } from '@/components/health-score/getScoreColor';
import { GradeDistributionBar } from '@/components/health-score/GradeDistributionBar';
import { ScoreRing } from '@/components/health-score/ScoreRing';
import { TrendIndicator } from '@/components/health-score/TrendIndicator';
import { calculateGradeCountsForBiomarkers, isBiomarkerHealthy } from '@/data/health-score/biomarkerScores';
import { getHealthAreaLabel } from '@/data/health-score/healthScoreConstants';
import type {
  GradeTrend,
  LabBiomarkerScore,
  LabHealthCategoryScore,
} from '@/data/health-score/healthScoreRecords';
import { describeBiomarkerCounts, toTitleCase } from '@/data/health-score/scoreTexts';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface AreaHeaderProps {
  area: LabHealthCategoryScore;
  /** Each of them once. */
  biomarkers: readonly LabBiomarkerScore[];
  /**
   * Only turns the chevron by 90 degrees; the details themselves are rendered by the parent.
   */
  isExpanded: boolean;
  trend?: GradeTrend | null;
  /** Fades all but the part that an example explains. */
  highlight?: 'trend' | 'incomplete';
}

/**
 * Kept outside the themed styles because it depends on no theme value.
 */
const FADED = { opacity: 0.4 };

/** What always shows of a health area. */
export function AreaHeader({ area, biomarkers, isExpanded, trend, highlight }: AreaHeaderProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The colour follows the numeric score while the letter is shown as given, so the two must
  // already agree in `area`. The ring, the letter and the trend share this one colour.
  const color = getScoreColor(area.score, theme);
  // Stays undefined without a highlight, and React Native skips empty entries in a style. The ring
  // does not use this value: it fades for 'incomplete' only, so with 'trend' the current grade
  // stays clear beside the trend.
  const faded = highlight && FADED;
  // Counts the biomarkers that are not healthy. With 8 biomarkers of which 3 are unhealthy, the
  // text below is built from 8 and 3. An empty list drops that text, but the grade bar is still
  // rendered, from the counts of an empty list.
  const priorityCount = biomarkers.filter((biomarker) => !isBiomarkerHealthy(biomarker)).length;
  return (
    <View style={styles.header}>
      <View style={highlight === 'incomplete' && FADED}>
        <ScoreRing color={color} score={area.score} size={48} strokeWidth={3}>
          <TideraText color={color} fontWeight="700">
            {area.letterGrade}
          </TideraText>
        </ScoreRing>
      </View>
      <View style={styles.text}>
        <View style={styles.row}>
          <TideraText fontSize={18} fontWeight="700" style={faded}>
            {getHealthAreaLabel(area.area)}
          </TideraText>
          {area.incomplete && (
            <View style={styles.badge}>
              <TideraText fontSize={11} fontWeight="700" style={styles.badgeText}>
                Incomplete
              </TideraText>
            </View>
          )}
        </View>
        <View style={styles.row}>
          <TideraText color="secondary" fontSize={14} fontWeight="600" style={faded}>
            {toTitleCase(area.label)}
          </TideraText>
          {trend && (
            <TrendIndicator currentLetterGrade={area.letterGrade} currentScoreColor={color} trend={trend} />
          )}
        </View>
        {biomarkers.length > 0 && (
          <TideraText color="secondary" fontSize={14} style={faded}>
            {describeBiomarkerCounts(biomarkers.length, priorityCount)}
          </TideraText>
        )}
        <GradeDistributionBar
          gradeCounts={calculateGradeCountsForBiomarkers(biomarkers)}
          style={[styles.bar, faded]}
        />
      </View>
      <ChevronIcon color="secondary" size={16} style={[isExpanded && styles.opened, faded]} />
    </View>
  );
}

/**
 * In the dark theme the badge colours are made by appending an opacity suffix to a palette colour,
 * which works only while those palette entries are plain hex strings without an alpha part of
 * their own.
 */
const createStyles = stylesFromTheme(
  ({ borderRadii, colors, dangerouslyUsePaletteColors, dark, spacing }) => {
    const { yellow } = dangerouslyUsePaletteColors;
    return {
      header: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
      text: { flex: 1 },
      row: { alignItems: 'center', columnGap: spacing.s, flexDirection: 'row', flexWrap: 'wrap' },
      badge: {
        backgroundColor: dark ? yellow[200] + HexOpacity.percent15 : colors.background.warning,
        borderColor: dark ? yellow[300] + HexOpacity.percent50 : colors.border,
        borderRadius: borderRadii.md,
        borderWidth: 1,
        paddingHorizontal: spacing.s,
      },
      badgeText: { color: dark ? yellow[100] : colors.text.warning },
      bar: { marginTop: spacing.s },
      opened: { transform: [{ rotate: '90deg' }] },
    };
  },
);
