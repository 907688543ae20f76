/*
 * Wraps a given image in a button and keeps the state of its full-screen view. A press sets
 * `isOpen`, and the view closes itself through `onClose`. The small image comes ready-made from
 * the caller; the large one is found through `imageKey`.
 */
import { type ReactNode, useCallback, useState } from 'react';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';

import { FullScreenFoodImage } from './FullScreenFoodImage';

interface FoodImageWithFullScreenViewProps {
  title?: string;
  imageKey: string;
  image: ReactNode;
}

/** A photo that opens over the whole screen. */
export function FoodImageWithFullScreenView({ title, imageKey, image }: FoodImageWithFullScreenViewProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Stays the same function across renders, so the full-screen view does not get a new `onClose`
  // each time.
  const close = useCallback(() => setIsOpen(false), []);
  return (
    <>
      <OpacityButton
        accessibilityLabel="Open the photo"
        buttonId="foodImage.openButton"
        onPress={() => setIsOpen(true)}>
        {image}
      </OpacityButton>
      <FullScreenFoodImage imageKey={imageKey} isOpen={isOpen} onClose={close} title={title} />
    </>
  );
}
