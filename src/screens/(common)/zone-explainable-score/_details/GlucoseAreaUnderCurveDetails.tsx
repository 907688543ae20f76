/*
 * Fills the common page for glucose with the texts and pictures on the area under the curve.
 */
import { Body } from '@/design-system/typography/Body';

import { Aim, GlucoseDetails } from './GlucoseDetails';
import distribution from './images/auc_distribution_v1.png';
import illustration from './images/glucose_area_under_curve.png';

/**
 * GlucoseDetails uses each tip as its key, so no two may be the same.
 */
const TIPS = [
  'Choose whole foods that are low in refined carbohydrates.',
  'Pair carbohydrates with fat, protein and fiber.',
  'Exercise after eating.',
];

/**
 * It gives no reason, so the page leaves out that paragraph. The aim is marked within the
 * recommendation, which is why that is an element and not a string.
 */
export const GlucoseAreaUnderCurveDetails = () => (
  <GlucoseDetails
    definition="The area under the curve is the total rise of your glucose after a meal: how high it goes and how long it stays there, taken together. Long, sustained rises can mean that your body has trouble clearing glucose."
    distribution={distribution}
    illustration={illustration}
    illustrationLabel="The area lies between the curve and the glucose before the meal"
    recommendation={
      <Body>
        <Aim>Aim for a low rise and a quick return to your baseline.</Aim> A higher total lowers your meal
        score.
      </Body>
    }
    tips={TIPS}
  />
);
