/*
 * Shows three placeholder bars whose pulses start 100 milliseconds apart, so a wave runs down the
 * card.
 */
import { Sample } from '@/design-system/gallery/Sample';

import { Skeleton } from './Skeleton';

export const SkeletonGallery = () => (
  <Sample name="a card that loads">
    <Skeleton height={20} radius={4} width="60%" />
    <Skeleton delay={100} height={16} radius={4} width="90%" />
    <Skeleton delay={200} height={120} radius={24} />
  </Sample>
);
