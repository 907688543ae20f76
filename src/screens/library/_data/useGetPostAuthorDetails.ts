import { useGetPostFromCachedLibraryContent } from '@/components/library/useGetPostFromCachedLibraryContent';

export interface AuthorDetails {
  name: string;
  bio: string;
  /** The address of a picture, or empty. */
  avatar: string;
  website?: string;
  instagram?: string;
  tikTok?: string;
}

/** Who is behind a piece of content: the guide of a recipe, or the first author of a post. */
export function useGetPostAuthorDetails({ postSlug }: { postSlug: string }): AuthorDetails | null {
  const item = useGetPostFromCachedLibraryContent(postSlug);
  if (item?.__type === 'post') {
    const [author] = item.authors;
    return author ? { name: author.author_name, bio: '', avatar: '' } : null;
  }
  if (item?.__type !== 'recipe' || !item.content.guide_profile) return null;
  const { bio, instagram_url, name, profile_image, tiktok_url, website_url } =
    item.content.guide_profile.content;
  return {
    name,
    bio,
    avatar: profile_image.filename,
    website: website_url,
    instagram: instagram_url,
    tikTok: tiktok_url,
  };
}
