/*
 * Maps a blog post onto ContentCard, filling gaps in the post with empty text that the card then
 * leaves out.
 */
import type { BlogPost } from '@/data/library/records/BlogPost';

import { ContentCard } from './ContentCard';
import { libraryFormatDate } from './libraryFormatDate';
import { ToolbarRow } from './ToolbarRow';
import { useOpenBlogPost } from './useOpenBlogPost';

interface PostCardProps {
  post: BlogPost;
  showThumbs?: boolean;
  /**
   * Turned off, the card has no tag; the first category is used otherwise.
   */
  showCategory?: boolean;
}

/** A post of the blog, which opens in the in-app browser. */
export function PostCard({ post, showCategory = true, showThumbs }: PostCardProps) {
  const openPost = useOpenBlogPost();
  // No read time, or zero, gives an empty string, which the filter below drops together with the
  // dot. With 5 minutes and no author the line is just "🕗 5 min read".
  const minutes = post.read_time ? `🕗 ${post.read_time} min read` : '';
  return (
    <ContentCard
      author={[post.authors[0]?.author_name, minutes].filter(Boolean).join(' · ')}
      cardId="Library.PostCard"
      details={libraryFormatDate(post.updated_at || post.published_at)}
      imageUrl={post.hero_image.image_src}
      onPress={() => openPost(post)}
      tag={showCategory ? post.categories[0]?.category_name : undefined}
      title={post.title}
      titleLines={3}
      toolbar={<ToolbarRow link={post.link} showThumbs={showThumbs} slug={post.slug} />}
    />
  );
}
