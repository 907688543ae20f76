import type { ReactNode } from 'react';
import { View } from 'react-native';

import { RenderBoundary } from './RenderBoundary';

interface CardSlotProps {
  messageId: string;
  /** Names the card in the log. */
  card: string;
  /** It keeps its own distance from the sides. */
  isWide?: boolean;
  children: ReactNode;
}

/** The place of one card under a reply. A card that fails leaves it empty, and the others stay. */
export const CardSlot = ({ messageId, card, isWide = false, children }: CardSlotProps) => (
  <RenderBoundary
    fallback={null}
    logContext={{ card, messageId }}
    resetKey={messageId}
    warning="[TideraGuide] Card render failed">
    {isWide ? children : <View style={{ paddingHorizontal: 16 }}>{children}</View>}
  </RenderBoundary>
);
