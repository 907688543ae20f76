/*
 * Explains in three fixed sections how macronutrients move the score. It builds its sections
 * directly from DetailsSection, since it has no images, aim or tips to hand to GlucoseDetails.
 */
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { Body } from '@/design-system/typography/Body';

import { DetailsSection } from './DetailsSection';

/**
 * The text promises a shift of one point at most, up or down. That limit is only written here, not
 * computed, so it must be kept in step with the scoring.
 */
export const MacrosDetails = () => (
  <TideraContentView edges={[]}>
    <DetailsSection title="How Macros Affect Your Score">
      <Body>
        Your score begins with your glucose response. The macronutrients of everything you ate in the zone
        then move it up or down, by one point at most.
      </Body>
    </DetailsSection>
    <DetailsSection title="What Raises It">
      <Body>
        Protein and fiber slow down how fast glucose enters your blood and keep you full. Healthy fats, such
        as those in olive oil, avocados and nuts, do the same.
      </Body>
    </DetailsSection>
    <DetailsSection title="What Lowers It">
      <Body>
        Many carbohydrates at once, and unhealthy fats. You need not leave carbohydrates out: less of them,
        together with protein, fiber and healthy fats, is enough.
      </Body>
    </DetailsSection>
  </TideraContentView>
);
