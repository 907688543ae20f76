/*
 * Explains the glucose increase by filling the shared GlucoseDetails layout with fixed texts, two
 * images and a list of tips. It takes no props and reads no state.
 */
import { Body } from '@/design-system/typography/Body';

import { Aim, GlucoseDetails } from './GlucoseDetails';
import illustration from './images/glucose_increase.png';
import distribution from './images/glucose_increase_distribution_v1.png';

const TIPS = [
  'Avoid foods with added sugar.',
  'Avoid refined carbohydrates, such as those made of white flour.',
  'Leave out sugary drinks.',
  'Eat fiber, protein and fat before carbohydrates.',
  'Take a walk within 30 minutes of eating.',
];

/**
 * The numbers in the recommendation hang together: a start of 80 plus the limit of 30 gives the
 * 110 named as the peak. Whoever changes the limit has to change the example too.
 */
export const GlucoseIncreaseDetails = () => (
  <GlucoseDetails
    definition="The increase is how far your glucose rises from its baseline to its peak: the height of the spike. The baseline is your average glucose in the hour before the meal starts."
    distribution={distribution}
    illustration={illustration}
    illustrationLabel="The increase reaches from the glucose before the meal to the peak"
    reason="A tall spike brings a flood of insulin, often followed by a crash that leaves you tired or jittery."
    recommendation={
      <Body>
        <Aim>Aim for an increase below 30 mg/dL.</Aim> If you are at 80 mg/dL before a meal, try to stay below
        110 mg/dL at the peak. A higher increase lowers your meal score.
      </Body>
    }
    tips={TIPS}
  />
);
