/*
 * Translates a feed entry into the props of InfoCard. Missing content becomes undefined, so
 * InfoCard leaves that part out, and each callback is bound to the id of this insight.
 */
import type { UserFeed } from '@/data/insights/UserFeed';

import { InfoCard } from './InfoCard';

interface InsightInfoCardProps {
  id: string;
  content: NonNullable<UserFeed['content']>;
  shouldSolicitFeedback: boolean;
  /**
   * Can only forbid closing: the content must be dismissible as well.
   */
  dismissEnabled?: boolean;
  onFollowLink: (link: { id: string; url: string; title?: string | null }) => void;
  onClose: (id: string) => void;
  onSendFeedback: (id: string, isUseful: boolean) => void;
}

/** An insight of the feed as a card. Without an address of its own the button leads where the card does. */
export function InsightInfoCard({
  id,
  content: { buttonLink, buttonText, description, dismissible, header, image, link, title },
  shouldSolicitFeedback,
  dismissEnabled = true,
  onFollowLink,
  onClose,
  onSendFeedback,
}: InsightInfoCardProps) {
  // Null, undefined and an empty address all give no handler. With a link but no buttonLink, the
  // button gets undefined and InfoCard puts the card's handler in its place.
  const follow = (url?: string | null) => (url ? () => onFollowLink({ id, url, title }) : undefined);
  return (
    <InfoCard
      buttonOnPress={follow(buttonLink)}
      buttonText={buttonText ?? undefined}
      cardOnPress={follow(link)}
      closeOnPress={dismissEnabled && dismissible ? () => onClose(id) : undefined}
      defaultMargin
      defaultPadding
      descriptionImage={image ? { uri: image } : undefined}
      descriptionText={description ?? undefined}
      headerText={header?.toUpperCase()}
      onSolicitFeedback={shouldSolicitFeedback ? (isUseful) => onSendFeedback(id, isUseful) : undefined}
      titleText={title ?? undefined}
    />
  );
}
