/*
 * Shows a sheet that explains the letter grades and how to read the bar built from them. The
 * exported component hands its props on to ExplanationSheet, which draws the title and handles
 * closing, and places the section inside it. The section first lists each grade in the colour that
 * getScoreColor gives to a sample score. Below that it draws a real GradeDistributionBar with
 * fixed counts and a row of labels that follow the same counts.
 */
import { View } from 'react-native';

import { ExplanationSheet } from '@/components/labs/ExplanationSheet';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { TideraText } from '@/design-system/typography/TideraText';

import { getScoreColor } from './getScoreColor';
import { GradeDistributionBar, GRADES } from './GradeDistributionBar';

/**
 * The number is never shown. It only picks the colour through getScoreColor, so it has to lie
 * within the range its text names. For example, 95 takes the branch from 90 up, 75 and 65 both
 * take the one from 60 up and so share a colour, and 30 falls through to the last one.
 */
const GRADE_TEXTS: [grade: string, sampleScore: number, text: string][] = [
  ['A', 95, 'Optimal (90-100)'],
  ['B', 85, 'Good (80-89)'],
  ['C', 75, 'Fair (70-79)'],
  ['D', 65, 'Fair (60-69)'],
  ['F', 30, 'Poor / At Risk (<60)'],
];
/**
 * The bar and the labels both read these counts, which keeps each letter under its segment. As
 * flex values they share out the row: of 15 in total, B has 5 and takes a third of the width.
 * Every entry of GRADES needs a key here, because the labels look their flex up by grade.
 */
const SAMPLE = { A: 3, B: 5, C: 4, D: 2, F: 1 };

interface GradeDistributionExplanationModalProps {
  isVisible: boolean;
  onClose: () => void;
}

export const GradeDistributionExplanationModal = (props: GradeDistributionExplanationModalProps) => (
  <ExplanationSheet {...props} closeButtonId="gradeDistributionModal.closeButton" title="Grade Distribution">
    <GradeDistributionExplanationSection />
  </ExplanationSheet>
);

function GradeDistributionExplanationSection() {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <>
      <Headline accessibilityRole="header">Scoring System</Headline>
      <View>
        {GRADE_TEXTS.map(([grade, sampleScore, text]) => (
          <TideraText fontSize={14} key={grade}>
            <TideraText color={getScoreColor(sampleScore, theme)} fontWeight="700">
              {grade}
            </TideraText>
            {` - ${text}`}
          </TideraText>
        ))}
      </View>
      <Headline accessibilityRole="header" style={styles.title}>
        Grade Distribution Bar
      </Headline>
      <Callout color="secondary">
        The grade distribution bar provides a quick visual summary of all your biomarker grades across all
        health areas. The width of each colored segment represents how many biomarkers fall into that grade
        category.
      </Callout>
      <View style={styles.sample}>
        <GradeDistributionBar gradeCounts={SAMPLE} height={16} />
        <View style={styles.labels}>
          {GRADES.map((grade) => (
            <TideraText
              color="secondary"
              fontSize={11}
              key={grade}
              style={[styles.label, { flex: SAMPLE[grade] }]}>
              <TideraText fontWeight="700">{grade}</TideraText>'s
            </TideraText>
          ))}
        </View>
      </View>
      <Callout color="secondary">
        Grades are ordered from worst (F) on the left to best (A) on the right, giving you a quick visual
        summary of your overall biomarker health.
      </Callout>
    </>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  title: { marginTop: spacing.m },
  sample: {
    backgroundColor: dark ? colors.background.glass : colors.background.tertiary,
    borderRadius: borderRadii.md,
    gap: spacing.xs,
    marginVertical: spacing.s,
    padding: spacing.m,
  },
  labels: { flexDirection: 'row' },
  label: { textAlign: 'center' },
}));
