import { useState } from 'react';

/** Which card of a pager is chosen. It returns to the first when that card is gone, or with another `resetKey`. */
export function useCarouselSelection(itemCount: number, resetKey?: unknown) {
  const [selectedItemIndex, setSelectedItemIndex] = useState(0);
  const [carouselKey, setCarouselKey] = useState(0);
  const [lastResetKey, setLastResetKey] = useState<unknown>(() => resetKey);
  const isReset = resetKey !== lastResetKey;
  if (isReset) setLastResetKey(() => resetKey);
  if (selectedItemIndex !== 0 && (isReset || selectedItemIndex >= itemCount)) {
    setSelectedItemIndex(0);
    setCarouselKey(carouselKey + 1);
  }
  return { selectedItemIndex, setSelectedItemIndex, carouselKey };
}
