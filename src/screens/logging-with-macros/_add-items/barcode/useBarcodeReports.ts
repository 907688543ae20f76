import { useEffect, useMemo } from 'react';

import { convertToUPCABarcode } from '@/data/foodItems/convertToUPCABarcode';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { logger } from '@/lib/instrumentation/logger';
import { alert } from '@/platform/alert';
import type { CodeScanner } from '@/platform/camera/CameraPreview';

import { useItemList } from '../../_utils/ItemListContext';

/** The camera misses a code now and then that is still there. */
const GONE_MS = 1500;

interface BarcodeReports {
  codeScanner: CodeScanner;
  onPicture: () => void;
}

/**
 * Hands each barcode on once, although the camera reports it again and again while it is in view. Only one that has left
 * the view is handed on anew, or the product that was just added would open at once again. After a look at another place
 * (`isChosen`) or a change of the member's own foods each may open anew, too: one that was unknown may be there now.
 */
export function useBarcodeReports(isActive: boolean, isChosen: boolean): BarcodeReports {
  const list = useItemList();
  const reports = useMemo(() => {
    /** The codes in view that were handed on, and when each was last seen. */
    const handedOn = new Map<string, number>();
    const codeScanner: CodeScanner = {
      codeTypes: ['ean8', 'ean13'],
      onCodeScanned(value) {
        if (!value) {
          logger.debug('[BarcodeDetection] No barcode detected');
          alert(
            'No barcode detected',
            "A barcode couldn't be detected, or the barcode isn't a valid barcode",
          );
          return;
        }
        const barcode = convertToUPCABarcode(value);
        const now = performance.now();
        for (const [code, seen] of handedOn) if (now - seen > GONE_MS) handedOn.delete(code);
        const isNew = !handedOn.has(barcode);
        const { detectedBarcode, isProcessingBarcode, setDetectedBarcode } =
          useLoggingWithMacrosState.getState();
        if (isNew && (isProcessingBarcode || detectedBarcode !== null)) return;
        handedOn.set(barcode, now);
        if (!isNew) return;
        void setDetectedBarcode(list, barcode).then(() => {
          // It could not be looked up, so its next report tries again.
          if (useLoggingWithMacrosState.getState().detectedBarcode === null) handedOn.delete(barcode);
        });
      },
    };
    /** A camera that rested has not seen whether its codes are still there. */
    const onPicture = () => handedOn.forEach((_, code) => handedOn.set(code, performance.now()));
    /** The one whose product or alert is open stays known, or it would open again as soon as that closes. */
    const forget = () => {
      const { detectedBarcode } = useLoggingWithMacrosState.getState();
      handedOn.forEach((_, code) => code !== detectedBarcode && handedOn.delete(code));
    };
    return { codeScanner, forget, onPicture };
  }, [list]);
  useEffect(() => reports.forget(), [isChosen, reports]);
  useEffect(
    () =>
      useLoggingWithMacrosState.subscribe((now, before) => {
        if (now.usersCustomFoodItems !== before.usersCustomFoodItems) reports.forget();
      }),
    [reports],
  );
  useEffect(() => {
    if (isActive) reports.onPicture();
  }, [isActive, reports]);
  return reports;
}
