/*
 * Gives a stable function that sorts a link by its address and opens it. The order of the checks
 * matters: library stories first, then blog posts, and whatever remains goes to the system. Errors
 * from these steps are logged, not thrown, so callers need not catch them.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Linking } from 'react-native';

import type { RichTextMark } from '@/data/library/records/RichTextDocument';
import { logger } from '@/lib/instrumentation/logger';
import { convertToURLScheme } from '@/navigation/core/links';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { getBlogSlugFromUrl } from '../blogAddress';
import { useOpenBlogPost } from '../useOpenBlogPost';

/** Opens what a link in a story leads to: another story, a post, a place in the app or a web page. */
export function useFollowLink() {
  const navigation = useNavigation<ScreenNavigation>();
  const openPost = useOpenBlogPost();
  return useCallback(
    async ({ href = '', linktype }: NonNullable<RichTextMark['attrs']>): Promise<void> => {
      try {
        if (href.includes('app-content-library')) {
          const slug = href.split('/').at(-1);
          // An address that ends in a slash splits into an empty last part and ends up here.
          if (!slug) throw new Error('Invalid URL');
          navigation.push('library/story-show', { slug });
          return;
        }
        // Email links may hold a bare address: name@host becomes mailto:name@host, and an existing
        // prefix is not doubled.
        const target = linktype === 'email' && !href.includes('mailto:') ? `mailto:${href}` : href;
        const post = getBlogSlugFromUrl(target);
        if (post) {
          // The current screen is left before the post opens.
          navigation.goBack();
          openPost(post);
          return;
        }
        // Only addresses with app/learn in their path are converted to the app's own scheme.
        const isInApp = new URL(target).pathname.includes('app/learn');
        await Linking.openURL(isInApp ? convertToURLScheme(target) : target);
      } catch (error) {
        logger.error('[Library.TextParagraphRenderer] Failed to handle url', { link: href, err: error });
      }
    },
    [navigation, openPost],
  );
}
