/*
 * Explains the glucose slope through the same GlucoseDetails layout as the increase, with its own
 * fixed texts and images and no props or state.
 */
import { Body } from '@/design-system/typography/Body';

import { Aim, GlucoseDetails } from './GlucoseDetails';
import illustration from './images/glucose_slope.png';
import distribution from './images/glucose_slope_distribution_v1.png';

const TIPS = [
  'Eat few refined carbohydrates.',
  'Leave out sugary drinks: liquid sugar is absorbed faster.',
  'Eat fat, protein or fiber before carbohydrates or together with them.',
];

/**
 * The recommendation is a fragment of two Body elements, so the aim stands as a paragraph of its
 * own above the 30 minutes. The increase keeps both in one Body, where they run on as one text.
 */
export const GlucoseSlopeDetails = () => (
  <GlucoseDetails
    definition="The slope is how steep a spike is: how fast your glucose reaches its peak. The steeper the slope, the lower your meal score."
    distribution={distribution}
    illustration={illustration}
    illustrationLabel="A steep curve reaches its peak early, a gentle one late"
    reason="A sharp spike brings more glucose than insulin can clear at once, and often ends in a crash."
    recommendation={
      <>
        <Body>
          <Aim>Aim for a longer time to the peak.</Aim>
        </Body>
        <Body>It should take your glucose at least 30 minutes to get there.</Body>
      </>
    }
    tips={TIPS}
  />
);
