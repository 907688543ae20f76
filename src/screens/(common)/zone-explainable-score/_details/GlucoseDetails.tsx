/*
 * Lays out a page on one glucose measure from the texts and pictures it is given: what it is, how
 * to improve it, how it is spread in the community, and what to read. The order, the advice to ask
 * a doctor, the label of the distribution and the article are the same for each measure.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { ASK_DOCTOR_FIRST } from '@/data/glucose/glucoseTexts';
import { Card } from '@/design-system/cards/Card';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';

import { BlogLink } from './BlogLink';
import { DetailsSection } from './DetailsSection';

interface GlucoseDetailsProps {
  definition: string;
  illustration: ImageSourcePropType;
  /** What the illustration shows, for those who do not see it. */
  illustrationLabel: string;
  /**
   * An element, so that a part of it can stand out through Aim.
   */
  recommendation: ReactNode;
  /**
   * Follows the recommendation as a paragraph of its own, or is left out.
   */
  reason?: string;
  /**
   * The texts serve as keys, so they have to differ.
   */
  tips: readonly string[];
  /**
   * Its label for screen readers is fixed in the page, so the picture has to show many low values
   * and few high ones.
   */
  distribution: ImageSourcePropType;
}

/** The page of one part of the glucose response. */
export const GlucoseDetails = ({
  definition,
  illustration,
  illustrationLabel,
  recommendation,
  reason,
  tips,
  distribution,
}: GlucoseDetailsProps) => (
  <TideraContentView edges={[]}>
    <DetailsSection title="What is it?">
      <Body>{definition}</Body>
      <Picture label={illustrationLabel} source={illustration} />
      {recommendation}
      {reason && <Body>{reason}</Body>}
    </DetailsSection>
    <DetailsSection title="How to improve it?">
      {tips.map((tip) => (
        <Bullet key={tip}>
          <Body style={styles.text}>{tip}</Body>
        </Bullet>
      ))}
      <Body>{ASK_DOCTOR_FIRST}</Body>
    </DetailsSection>
    <DetailsSection title="Community Data">
      <Body>See the distribution of this metric across our community below: </Body>
      <Picture label="Most values are low, few are high" source={distribution} />
    </DetailsSection>
    <DetailsSection title="Read more">
      <Bullet>
        <BlogLink slug="what-is-a-blood-sugar-spike-and-why-does-it-matter">
          What is a blood sugar spike, and why does it matter?
        </BlogLink>
      </Bullet>
    </DetailsSection>
    <View style={styles.end} />
  </TideraContentView>
);

/** What to aim for. */
export const Aim = ({ children }: { children: string }) => (
  <TideraText color="interactive" fontWeight="600">
    {children}
  </TideraText>
);

/**
 * The child stands beside the dot in a row, so its text must be able to shrink, or a long one
 * would run out of the row instead of wrapping. Tips get this from styles.text, and BlogLink
 * brings it along.
 */
const Bullet = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <Body>•</Body>
    {children}
  </View>
);

/**
 * With "contain" the whole chart stays visible, whatever its proportions, and may leave bare space
 * beside it.
 */
const Picture = ({ label, source }: { label: string; source: ImageSourcePropType }) => (
  <Card>
    <Image accessibilityLabel={label} resizeMode="contain" source={source} style={styles.picture} />
  </Card>
);

/**
 * These sizes do not depend on the theme, so they are made once for all renders. The empty view at
 * the end leaves 100 points free below the last link.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
  picture: { height: 200, width: '100%' },
  end: { height: 100 },
});
