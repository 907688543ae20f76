import { Image } from 'expo-image';
import { decode } from 'html-entities';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';

import { openBlogInBrowser } from '@/components/blog/openBlogInBrowser';
import { isTideraBlogUrl } from '@/components/library/blogAddress';
import { Layout } from '@/constants/Layout';
import type { ContentArticle } from '@/data/assistant/parseToolDataFromMessage';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';
import { Footnote } from '@/design-system/typography/Footnote';
import { Subhead } from '@/design-system/typography/Subhead';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { configuration } from '@/platform/configuration';
import { canOpenUrl, openUrl } from '@/platform/openUrl';

const HEIGHT = 240;
const WIDTH = Math.round(0.45 * Layout.screen.width);
const HEIGHT_FOR_LARGE_TEXT = 290;
const WIDTH_FOR_LARGE_TEXT = Math.round(0.7 * Layout.screen.width);
const BLOG_URL = `${configuration.WEB_SITE_URL ?? ''}/blog/`;

const toImageUrl = (image: string) => (/^https?:/.test(image) ? image : BLOG_URL + image);

function withoutRepeats(articles: ContentArticle[]): ContentArticle[] {
  const keys = articles.map(({ slug, title }) => slug || title);
  return articles.filter((_, index) => keys.indexOf(keys[index] ?? '') === index);
}

async function open(url: string): Promise<void> {
  if (isTideraBlogUrl(url)) return openBlogInBrowser(url);
  try {
    if (await canOpenUrl(url)) await openUrl(url);
  } catch (error) {
    logger.error('[ArticleCarousel] Failed to open article URL:', { error });
  }
}

interface ArticleCarouselProps {
  articles: ContentArticle[];
  /** Before the first and after the last card. */
  sidePadding?: number;
  onArticlePress?: (article: ContentArticle) => void;
}

/** Articles side by side, to read in the in-app browser. */
export function ArticleCarousel({ articles, onArticlePress, sidePadding = 16 }: ArticleCarouselProps) {
  const styles = createStyles(useTheme());
  const isTextLarge = useIsTextLarge();
  const width = isTextLarge ? WIDTH_FOR_LARGE_TEXT : WIDTH;
  const height = isTextLarge ? HEIGHT_FOR_LARGE_TEXT : HEIGHT;
  const shown = useMemo(() => withoutRepeats(articles), [articles]);
  if (!shown.length) return null;
  const press = (article: ContentArticle) => {
    const { id: articleId, title: articleTitle, url: articleUrl } = article;
    posthogCapture('Metabolic Health Sources - Article Pressed', { articleId, articleTitle, articleUrl });
    onArticlePress?.(article);
    void open(articleUrl);
  };
  return (
    <ScrollView
      contentContainerStyle={[styles.strip, { paddingHorizontal: sidePadding }]}
      decelerationRate="fast"
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={width}>
      {shown.map((article, index) => {
        const cardId = `metabolic-health-article-${article.id || index}`;
        return (
          <PressableCard
            cardId={cardId}
            key={cardId}
            onPress={() => press(article)}
            style={[styles.card, { width }, Boolean(article.heroImage) && { height }]}>
            {article.heroImage && (
              <Image contentFit="cover" source={toImageUrl(article.heroImage)} style={styles.image} />
            )}
            <View style={styles.texts}>
              <Subhead fontWeight="600" numberOfLines={2}>
                {decode(article.title)}
              </Subhead>
              {article.description && (
                <Footnote color="tertiary" numberOfLines={article.heroImage ? 2 : 5}>
                  {decode(article.description)}
                </Footnote>
              )}
              <View style={styles.foot}>
                <Caption2Strong color="secondary" numberOfLines={1} style={styles.category}>
                  {article.categories?.toUpperCase()}
                </Caption2Strong>
                <TideraIcon color="tertiary" name="open-in-new" size={16} />
              </View>
            </View>
          </PressableCard>
        );
      })}
    </ScrollView>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  strip: { gap: spacing.m },
  card: {
    borderRadius: borderRadii.lg,
    marginVertical: 0,
    overflow: 'hidden',
    padding: 0,
  },
  image: { height: 90, width: '100%' },
  texts: { flex: 1, gap: spacing.s, padding: spacing.sm },
  foot: { alignItems: 'center', flexDirection: 'row', marginTop: 'auto' },
  category: { flex: 1 },
}));
