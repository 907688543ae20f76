/*
 * Turns an unknown barcode into a system alert, whose answers act on the logging store.
 */
import { memo, useEffect } from 'react';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { alert } from '@/platform/alert';

/** Asks what to do with a barcode that nobody knows. It draws nothing itself. */
export const BarcodeNotFoundOverlay = memo(function BarcodeNotFoundOverlay({ barcode }: { barcode: string }) {
  // An effect keyed by the barcode asks once for it, not again on each render.
  useEffect(() => {
    const { clearDetectedBarcode, goToCreateCustomFoodForBarcode } = useLoggingWithMacrosState.getState();
    // Both answers clear the detected barcode. While one is set, `useBarcodeReports` turns new
    // codes away, so scanning could not go on.
    const create = () => {
      goToCreateCustomFoodForBarcode(barcode);
      clearDetectedBarcode();
    };
    alert(
      'Barcode not found',
      `No food item was found in the food database for barcode ${barcode}.\n\nYou can create a custom food for your immediate personal use!`,
      [
        { text: 'Create a custom food', onPress: create },
        { text: 'Cancel', style: 'cancel', onPress: clearDetectedBarcode },
      ],
    );
  }, [barcode]);
  return null;
});
