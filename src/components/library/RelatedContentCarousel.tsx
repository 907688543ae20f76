/*
 * Shows a horizontal strip of cards for the stories that belong to one screen tag. The tag picks
 * the stories through getRelatedContent, and an empty result removes the whole block, title
 * included. A press is first recorded and then handed either to the caller or to the navigation.
 * The caller's measures decide both the strip and the width of its cards.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { type ReactNode, useMemo } from 'react';
import { ScrollView, View } from 'react-native';

import { Layout } from '@/constants/Layout';
import type { RelatedAppScreenTag } from '@/data/library/records/RelatedAppScreenTag';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { readableName } from './readableName';
import { getRelatedContent } from './relatedContent';

interface RelatedContentCarouselProps {
  /** The screen that asks, such as "MY-DATA-SPIKE_COUNT". Without one, or without articles for it, nothing shows. */
  contentTag?: RelatedAppScreenTag;
  /**
   * Width of the visible strip, from which the card width is derived too. It falls back to the
   * screen width.
   */
  width?: number;
  paddingLeft?: number;
  /**
   * Gap between cards. It follows paddingLeft when left out, and becomes 12 when that padding is
   * 0.
   */
  itemSpacing?: number;
  /**
   * Takes the place of the default headline; null counts as left out.
   */
  SectionTitle?: ReactNode;
  /**
   * Replaces the push to the story screen instead of running beside it, so the caller has to do
   * the opening.
   */
  onItemPress?: (slug: string) => void;
}

/**
 * The fraction leaves part of a third card in sight, which hints that the strip scrolls. With a
 * width of 440 and a spacing of 16, a card gets 440 / 2.2 - 16 = 184.
 */
const CARDS_ON_VIEW = 2.2;

/** Articles and lessons that go with the screen they stand on. */
export function RelatedContentCarousel({
  contentTag,
  onItemPress,
  paddingLeft = Layout.padding.screenHorizontal,
  itemSpacing = paddingLeft || 12,
  SectionTitle,
  width = Layout.screen.width,
}: RelatedContentCarouselProps) {
  const styles = createStyles(useTheme());
  const isTextLarge = useIsTextLarge();
  const navigation = useNavigation<ScreenNavigation>();
  const { name: screenName } = useRoute();
  // The lookup filters the whole story map, so it is repeated only when the tag changes.
  const stories = useMemo(() => getRelatedContent(contentTag), [contentTag]);
  // Has to stay below the hooks: returning earlier would change how many of them run between
  // renders.
  if (!stories.length) return null;
  const open = (slug: string) => {
    posthogCapture('Related Content Carousel - Item Pressed', { screenName, article: slug });
    if (onItemPress) onItemPress(slug);
    else navigation.push('library/story-show', { slug });
  };
  return (
    <View>
      {SectionTitle ?? (
        <Headline accessibilityRole="header" style={{ marginLeft: paddingLeft }}>
          Related Content
        </Headline>
      )}
      <ScrollView
        contentContainerStyle={{ gap: itemSpacing, paddingHorizontal: paddingLeft }}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={[styles.strip, { width }]}>
        {stories.map(({ content, name, slug }) => (
          <OpacityButton
            accessibilityLabel={readableName(name)}
            buttonId={`relatedContent.${slug}`}
            key={slug}
            onPress={() => open(slug)}>
            <GlassBorder style={[styles.card, { width: width / CARDS_ON_VIEW - itemSpacing }]}>
              {!!content.image.filename && (
                <Image contentFit="cover" source={content.image.filename} style={styles.image} />
              )}
              <Callout numberOfLines={isTextLarge ? undefined : 4} style={styles.name}>
                {readableName(name)}
              </Callout>
            </GlassBorder>
          </OpacityButton>
        ))}
      </ScrollView>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  strip: { marginTop: spacing.m },
  card: {
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.md,
    flexGrow: 1,
    minHeight: 160,
  },
  image: { height: 90 },
  name: { margin: spacing.s },
}));
