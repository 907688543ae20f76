/*
 * Shows a fixed list of articles as a strip under a heading and records which one is pressed.
 * ArticleCarousel draws the strip and calls recordPress with the article.
 */
import { View } from 'react-native';

import { ArticleCarousel } from '@/components/assistant/cards/ArticleCarousel';
import { Layout } from '@/constants/Layout';
import type { ContentArticle } from '@/data/assistant/parseToolDataFromMessage';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { REPRODUCTIVE_ARTICLES } from './reproductiveArticleList';

/**
 * Needs nothing from the component, so it lives outside and the carousel gets the same function on
 * each render. It records the press and does nothing else with the article.
 */
const recordPress = ({ id, title, url }: ContentArticle) =>
  posthogCapture('Reproductive Articles - Article Pressed', {
    articleId: id,
    articleTitle: title,
    articleUrl: url,
  });

/** What the blog tells about the cycle and metabolic health. */
export function ReproductiveArticles() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <Subhead accessibilityRole="header" color="secondary">
        Learn More
      </Subhead>
      <View style={styles.strip}>
        <ArticleCarousel
          articles={REPRODUCTIVE_ARTICLES}
          onArticlePress={recordPress}
          sidePadding={Layout.padding.screenHorizontal}
        />
      </View>
    </View>
  );
}

/**
 * The strip's negative margin has the same size as the sidePadding given to the carousel. The two
 * must change together, or the articles no longer start in line with the heading.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.sm },
  // The articles slide by from edge to edge.
  strip: { marginHorizontal: -Layout.padding.screenHorizontal },
}));
