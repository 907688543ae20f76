/*
 * Fills the placeholder page with one skeleton block instead of content.
 */
import { Skeleton } from '@/design-system/skeleton/Skeleton';

import { PlaceholderPage } from './PlaceholderPage';

export const EntryDetailSkeleton = () => (
  <PlaceholderPage>
    <Skeleton height={290} />
  </PlaceholderPage>
);
