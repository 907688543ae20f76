import { useCallback } from 'react';

import { openBlogInBrowser } from '@/components/blog/openBlogInBrowser';
import { posts } from '@/content/posts';
import { interactionMutations } from '@/data/library/interactionMutations';
import type { BlogPost } from '@/data/library/records/BlogPost';
import { Toast } from '@/design-system/toast/Toast';

/** Opens a post of the blog, given itself or its slug, in the in-app browser. */
export const useOpenBlogPost = () =>
  useCallback((given: BlogPost | string): void => {
    const post = typeof given === 'string' ? posts[given] : given;
    if (!post) {
      Toast.show({
        type: 'error',
        text1: 'Post not found',
        text2: 'The post you are looking for does not exist.',
      });
      return;
    }
    const { upsertUserLibraryContentInteractionsRecordViewed: markViewed } = interactionMutations;
    void markViewed({ variables: { slug: post.slug } }).catch(() => {}); // it has been reported
    void openBlogInBrowser(post.link || post.slug);
  }, []);
