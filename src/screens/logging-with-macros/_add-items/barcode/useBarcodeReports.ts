import { useEffect, useMemo, useRef } from 'react';

import { convertToUPCABarcode } from '@/data/foodItems/convertToUPCABarcode';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { logger } from '@/lib/instrumentation/logger';
import { alert } from '@/platform/alert';
import type { CodeScanner } from '@/platform/camera/CameraPreview';

import { useItemList } from '../../_utils/ItemListContext';

/** Hands each barcode on once, although the camera reports it again and again while it is in view. */
export function useBarcodeReports(): CodeScanner {
  const list = useItemList();
  const last = useRef<string | null>(null);
  const isHeld = useLoggingWithMacrosState((state) => state.detectedBarcode !== null);
  useEffect(() => {
    if (!isHeld) last.current = null;
  }, [isHeld]);

  return useMemo(
    () => ({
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
        const { isProcessingBarcode, setDetectedBarcode } = useLoggingWithMacrosState.getState();
        if (isProcessingBarcode || barcode === last.current) return;
        last.current = barcode;
        void setDetectedBarcode(list, barcode);
      },
    }),
    [list],
  );
}
