/*
 * Shows an article as a title, the site it comes from and, when one is known, a small picture. For
 * the own blog, title and picture are looked up in the bundled posts by the slug in the address;
 * for other sites they come from a fetched link preview. The caller's title fills in as long as
 * neither source has one.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';

import { getBlogSlugFromUrl, isTideraBlogUrl } from '@/components/library/blogAddress';
import { posts } from '@/content/posts';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { TideraText } from '@/design-system/typography/TideraText';
import { useAnswer } from '@/lib/hooks/useAnswer';
import { fetchOpenGraphMetadata } from '@/lib/link-preview/fetchOpenGraphMetadata';

interface ArticleDetailsProps {
  url: string;
  /** Until the article's own is known. */
  fallbackTitle: string;
}

const getDomainFromUrl = (url: string) =>
  URL.canParse(url) ? new URL(url).hostname.replace('www.', '') : url;

/** The article's title and picture, and where it stands. */
export function ArticleDetails({ url, fallbackTitle }: ArticleDetailsProps) {
  const styles = createStyles(useTheme());
  const isOwnBlog = isTideraBlogUrl(url);
  // An own post passes null in place of its address, since `posts` already holds its title and
  // picture.
  const preview = useAnswer(fetchOpenGraphMetadata, isOwnBlog ? null : url);
  const post = posts[getBlogSlugFromUrl(url) ?? ''];
  // `||` lets an empty title fall through to the next source as well, which `??` would not.
  const title = post?.title || preview?.title || fallbackTitle;
  const image = post?.hero_image.image_src || preview?.imageUrl;

  return (
    <View style={styles.article}>
      <View style={styles.text}>
        <Headline numberOfLines={3}>{title}</Headline>
        <Footnote color="secondary">
          Source:{' '}
          <TideraText fontWeight="600">{isOwnBlog ? 'Tidera Blog' : getDomainFromUrl(url)}</TideraText>
        </Footnote>
      </View>
      {image && <Image contentFit="cover" source={image} style={styles.image} />}
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  article: { flexDirection: 'row', gap: spacing.sm },
  text: { flex: 1, gap: spacing.xs },
  image: { borderRadius: borderRadii.md, height: 75, width: 75 },
}));
