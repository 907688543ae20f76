/*
 * Renders one biomarker as a row: name, tags, value, origin and note on the left, then the grade,
 * its label and an optional trend, and a chevron at the end. The row has no press handler of its
 * own. BiomarkersList wraps it in a button and looks up the trend for it, while
 * HealthScoreExplanation shows it bare with `isExample` set. Colours and fading are worked out
 * first, and the optional parts simply drop out when their data is empty.
 */
import { View } from 'react-native';

import { getScoreColor } from '@/components/health-score/getScoreColor';
import { TrendIndicator } from '@/components/health-score/TrendIndicator';
import { isBiomarkerCritical } from '@/data/health-score/biomarkerScores';
import type { GradeTrend, LabBiomarkerScore } from '@/data/health-score/healthScoreRecords';
import { formatBiomarkerValue, toTitleCase } from '@/data/health-score/scoreTexts';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { formatNaturalTimeAgo } from '@/lib/dateHelper/dateTexts';

/**
 * Only the biomarker is required. Without a trend no indicator is drawn, and without `isExample`
 * nothing is faded.
 */
interface BiomarkerRowProps {
  biomarker: LabBiomarkerScore;
  /** None when it was not measured again. */
  trend?: GradeTrend | null;
  /** Fades all but what tells of the grade, for an example that explains it. */
  isExample?: boolean;
}

/** A measured value with its grade, and how that has changed. */
export function BiomarkerRow({ biomarker, trend, isExample = false }: BiomarkerRowProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { biomarkerName, clinicalNote, isGenetic, label, letterGrade, score, unit, value, visitDate } =
    biomarker;
  // Derived from the numeric score, not from the letter, and handed to the trend indicator too, so
  // that the grade and its trend match in colour.
  const color = getScoreColor(score, theme);
  // False outside of examples, which React Native ignores as a style. The tags and the clinical
  // note do not take it, so they keep their full strength in an example as well.
  const faded = isExample && styles.faded;
  // Stays empty when there is no visit date. The line below filters out empty parts before joining
  // them, so a row with only a visit type shows no dangling bullet, and one with neither shows an
  // empty text.
  const age = visitDate && formatNaturalTimeAgo(visitDate);
  return (
    <View style={styles.row}>
      <View style={styles.about}>
        <View style={styles.name}>
          <TideraText fontWeight="600" numberOfLines={2} style={faded}>
            {biomarkerName}
          </TideraText>
          {isGenetic && (
            <TideraText color="secondary" fontSize={11} style={styles.genetic}>
              Genetic
            </TideraText>
          )}
          {isBiomarkerCritical(biomarker) && (
            <TideraText color="negative" fontSize={12} fontWeight="600" style={styles.critical}>
              Critical
            </TideraText>
          )}
        </View>
        {!!unit && (
          <TideraText fontSize={14} style={faded}>
            {formatBiomarkerValue(value)} {unit}
          </TideraText>
        )}
        <TideraText color="tertiary" fontSize={12} style={faded}>
          {[biomarker.visitTypeLabel, age].filter(Boolean).join(' • ')}
        </TideraText>
        {!!clinicalNote && (
          <TideraText color="secondary" fontSize={11} style={styles.note}>
            {clinicalNote}
          </TideraText>
        )}
      </View>
      <View style={styles.grade}>
        <TideraText color={color} fontWeight="700">
          {letterGrade}
        </TideraText>
        <TideraText color="secondary" fontSize={14} style={faded}>
          {toTitleCase(label)}
        </TideraText>
        {trend && <TrendIndicator currentLetterGrade={letterGrade} currentScoreColor={color} trend={trend} />}
      </View>
      <ChevronIcon color="secondary" size={16} style={faded} />
    </View>
  );
}

/**
 * Both tags clip their overflow because on iOS the background of a text would otherwise ignore the
 * rounded corners. `about` takes the free width, which keeps the grade and the chevron at the
 * right edge, and `name` wraps so that tags move below a long name.
 */
const createStyles = stylesFromTheme(
  ({ borderRadii, colors, dangerouslyUsePaletteColors, dark, spacing }) => ({
    row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, paddingVertical: spacing.sm },
    about: { flex: 1 },
    name: { alignItems: 'center', columnGap: spacing.s, flexDirection: 'row', flexWrap: 'wrap' },
    genetic: {
      backgroundColor: dark ? colors.background.glass : colors.background.tertiary,
      borderRadius: borderRadii.md,
      overflow: 'hidden',
      paddingHorizontal: spacing.s,
    },
    critical: {
      backgroundColor: dark
        ? dangerouslyUsePaletteColors.orange[600] + HexOpacity.percent12
        : colors.background.negative,
      borderRadius: borderRadii.md,
      overflow: 'hidden',
      paddingHorizontal: spacing.s,
    },
    note: { fontStyle: 'italic' },
    grade: { alignItems: 'flex-end' },
    faded: { opacity: 0.4 },
  }),
);
