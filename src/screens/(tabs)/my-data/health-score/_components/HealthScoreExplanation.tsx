/*
 * Explains the health score in a sheet by rendering the real AreaHeader and BiomarkerRow with
 * made-up data. Because the examples use the same components as the screen, a change to their look
 * or props shows up here too. Three parts follow each other: changes between tests, incomplete
 * areas and single biomarkers.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ExplanationSheet } from '@/components/labs/ExplanationSheet';
import { HealthArea } from '@/data/gql/enums';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

import { createMockBiomarker, createMockHealthArea } from '../_utils/createMockScores';
import { AreaHeader } from './AreaHeader';
import { BiomarkerRow } from './BiomarkerRow';

interface HealthScoreExplanationProps {
  isVisible: boolean;
  onClose: () => void;
}

/**
 * The grade must fit the trend passed below: B now and C before, which is why that trend says
 * 'improved'.
 */
const HEART = createMockHealthArea(HealthArea.Heart, { score: 85, letterGrade: 'B', label: 'GOOD' });
/**
 * The only sample made with the third argument. AreaHeader draws its badge just when `incomplete`
 * is set on the area, so the example that highlights the badge depends on it.
 */
const HORMONAL = createMockHealthArea(
  HealthArea.Hormonal,
  { score: 72, letterGrade: 'C-', label: 'FAIR' },
  true,
);

/** How to read the health score, on examples in which all but the part in question is faded. */
export function HealthScoreExplanation(props: HealthScoreExplanationProps) {
  const styles = createStyles(useTheme());
  // The initializer runs once per mount and no setter is kept, so the samples stay the same
  // objects while the sheet renders again. Their order matters: the first one is also the sole
  // biomarker of the heart example.
  const [biomarkers] = useState(() => [
    createMockBiomarker({
      biomarkerKey: 'apo_b',
      biomarkerName: 'ApoB',
      value: 84,
      unit: 'mg/dL',
      score: 83,
      letterGrade: 'B',
      label: 'GOOD',
    }),
    createMockBiomarker({
      biomarkerKey: 'vitamin_d',
      biomarkerName: 'Vitamin D',
      value: 19,
      unit: 'ng/mL',
      score: 35,
      letterGrade: 'F',
      label: 'NEEDS_ATTENTION',
    }),
  ]);
  // The checks on both before rendering cover the case that an array element is typed as possibly
  // undefined.
  const [good, poor] = biomarkers;
  // The first row shows a decline from A to B. The second has no trend on purpose of the text
  // above, which says that a marker not measured again has no arrow. The hormonal example gets an
  // empty list, so its header leaves out the biomarker counts.
  return (
    <ExplanationSheet {...props} closeButtonId="health-scores.explanation.close" title="Your Health Score">
      <Callout color="secondary">
        Each biomarker of your latest lab test is graded from A to F. The grades of an area make up its score,
        and the areas make up your health score.
      </Callout>
      <Headline accessibilityRole="header" style={styles.title}>
        What has changed
      </Headline>
      <Callout color="secondary">
        An arrow tells the grade of the test before. What was not measured again has none.
      </Callout>
      <View style={styles.example}>
        <AreaHeader
          area={HEART}
          biomarkers={biomarkers.slice(0, 1)}
          highlight="trend"
          isExpanded={false}
          trend={{ gradeTrend: 'improved', previousGrade: 'C' }}
        />
      </View>
      <Headline accessibilityRole="header" style={styles.title}>
        Incomplete areas
      </Headline>
      <Callout color="secondary">
        When a test lacks key markers of an area, its score is only a part of the picture.
      </Callout>
      <View style={styles.example}>
        <AreaHeader area={HORMONAL} biomarkers={[]} highlight="incomplete" isExpanded={false} />
      </View>
      <Headline accessibilityRole="header" style={styles.title}>
        Single biomarkers
      </Headline>
      <Callout color="secondary">
        One that is far from its range is marked as critical. Talk to your doctor about it.
      </Callout>
      <View style={styles.example}>
        {good && (
          <BiomarkerRow biomarker={good} isExample trend={{ gradeTrend: 'declined', previousGrade: 'A' }} />
        )}
        {poor && <BiomarkerRow biomarker={poor} isExample />}
      </View>
    </ExplanationSheet>
  );
}

/**
 * `example` frames each sample, since AreaHeader and BiomarkerRow bring no background or border of
 * their own.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  title: { marginTop: spacing.m },
  example: {
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.md,
    borderWidth: 1,
    padding: spacing.m,
  },
}));
