import { useMemo } from 'react';

import { findContent } from '@/content/findContent';

/** Content by its slug, looked up once. */
export const useGetPostFromCachedLibraryContent = (slug: string) => useMemo(() => findContent(slug), [slug]);
