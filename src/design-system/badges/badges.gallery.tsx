/*
 * Shows the badges side by side: each size of NotificationBadge, each variant of Badge, and
 * WithBadge with and without motion.
 */
import { Sample } from '@/design-system/gallery/Sample';
import { TideraIcon } from '@/design-system/icons/TideraIcon';

import { Badge } from './Badge';
import { NotificationBadge } from './NotificationBadge';
import { WithBadge } from './WithBadge';

/**
 * Kept as literals so that each entry fits the size prop and not just any string.
 */
const SIZES = ['default', 'large', 'tab-bar'] as const;
const VARIANTS = ['negative', 'warning', 'positive'] as const;

/**
 * The counts 3 and 120 show how a pill stretches from one digit to three. "New" is wider than a
 * digit, so its sample moves the badge further out, to -20.
 */
export const BadgesGallery = () => (
  <>
    {SIZES.map((size) => (
      <Sample key={size} name={size} row>
        <NotificationBadge count={3} size={size} />
        <NotificationBadge count={120} size={size} />
      </Sample>
    ))}
    {VARIANTS.map((variant) => (
      <Sample key={variant} name={`${variant}, medium and small`} row>
        <Badge variant={variant}>3</Badge>
        <Badge variant={variant}>New</Badge>
        <Badge size="small" variant={variant}>
          12
        </Badge>
      </Sample>
    ))}
    <Sample name="on a corner; at rest from the start" row style={{ gap: 24 }}>
      <WithBadge value={3}>
        <TideraIcon name="notifications" size="large" />
      </WithBadge>
      <WithBadge animated={false} badgeStyle={{ right: -20 }} value="New">
        <TideraIcon name="notifications" size="large" />
      </WithBadge>
    </Sample>
  </>
);
