/*
 * Tells how the attributes of ingredients move a score and why some foods are best avoided, with
 * links to articles at the end. The text is fixed but for one sentence, which scoreType adds for a
 * zone.
 */
import { Image } from 'react-native';

import { ScoreType } from '@/data/zones/ScoreInputType';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

import { BlogLink } from './BlogLink';
import { DetailsSection } from './DetailsSection';
import picture from './images/glucose_friendly.jpg';

/**
 * Starts with a space because it is joined straight to the sentence before it. With this rule,
 * high fiber in three foods of a zone adds 0.3, not 0.9.
 */
const ONCE_PER_ZONE =
  ' An attribute counts once per zone, however many of the food items in the zone have it.';

/** Explains how the attributes of foods change a score. */
export function AttributeDetails({ scoreType }: { scoreType: ScoreType }) {
  // The weights of 0.3 below are plain text and not read from the scoring, so they have to be
  // changed by hand along with it. By that text, two beneficial attributes and a negative one
  // raise the score by 0.3 + 0.3 - 0.3 = 0.3. The paragraph is a joined string so that the
  // sentence for zones can follow without a gap or a new line.
  const styles = createStyles(useTheme());
  return (
    <TideraContentView edges={[]}>
      <Image
        accessibilityLabel="Salmon with greens, avocado, berries and almonds"
        resizeMode="cover"
        source={picture}
        style={styles.picture}
      />
      <DetailsSection title="How Meal Ingredients Affect Your Score">
        <Body>
          {'The raw score of a meal is adjusted by attributes of its ingredients, each with a fixed weight. ' +
            'Every beneficial attribute, such as high fiber or rich in micronutrients, raises it by 0.3. ' +
            'Every negative one, such as highly processed or containing seed oils, lowers it by 0.3.' +
            (scoreType === ScoreType.ZONE ? ONCE_PER_ZONE : '')}
        </Body>
      </DetailsSection>
      <DetailsSection title="Why We Avoid Highly Processed Food">
        <Body>
          Ultra-processed foods are made to be eaten fast and in large amounts. They tend to hold added sugar,
          refined starch and little fiber, so they raise glucose quickly, fill you less and are linked to
          poorer metabolic health.
        </Body>
      </DetailsSection>
      <DetailsSection title="Why We Avoid Seed Oils">
        <Body>
          Seed oils, such as soybean, corn and sunflower oil, are pressed or extracted from seeds and then
          refined with heat. Too much of them comes with too much fried and packaged food, and that is what
          harms: in trials, the oils themselves did not promote inflammation.
        </Body>
      </DetailsSection>
      <DetailsSection title="Read more">
        <BlogLink isBold slug="what-are-processed-foods-and-why-are-they-so-bad-for-metabolic-health">
          —What are processed foods and why are they so bad for metabolic health?
        </BlogLink>
        <BlogLink isBold slug="best-fats-and-oils-metabolic-health">
          —What to know about cooking with fats and oils
        </BlogLink>
        <BlogLink isBold slug="8-micronutrients-essential-for-metabolic-health">
          —8 Micronutrients essential for metabolic health
        </BlogLink>
      </DetailsSection>
    </TideraContentView>
  );
}

/**
 * The picture is as wide as the page but always 200 high, so with "cover" its edges are cut off
 * where the proportions differ. The margin sets it apart from the first section.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  picture: {
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    height: 200,
    marginBottom: spacing.l,
    width: '100%',
  },
}));
