import { Sample } from '@/design-system/gallery/Sample';

import { NotificationBadge } from './NotificationBadge';

const SIZES = ['default', 'large', 'tab-bar'] as const;

export const BadgesGallery = () =>
  SIZES.map((size) => (
    <Sample key={size} name={size} row>
      <NotificationBadge count={3} size={size} />
      <NotificationBadge count={120} size={size} />
    </Sample>
  ));
