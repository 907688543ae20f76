/*
 * Joins the camera view to the barcode reports and to the logging store. The store and the active
 * mode decide whether the camera runs. The codes it sees go through `useBarcodeReports`, which
 * puts new ones into the store, and a barcode that the store marks as not found comes back here as
 * an alert.
 */
import { StyleSheet, View } from 'react-native';

import { CameraView } from '@/components/camera/CameraView';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { logger } from '@/lib/instrumentation/logger';
import type { CameraDevice } from '@/platform/camera/CameraDevice';

import { BarcodeNotFoundOverlay } from './BarcodeNotFoundOverlay';
import { BarcodeTargetOverlay } from './BarcodeTargetOverlay';
import { useBarcodeReports } from './useBarcodeReports';

interface BarcodeCameraProps {
  device: CameraDevice;
  isModeActive: boolean;
}

/** Reads barcodes. While it is not needed it rests. */
export function BarcodeCamera({ device, isModeActive }: BarcodeCameraProps) {
  // Details stop the camera only together with a detected barcode. Details without one leave it
  // running.
  const isFree = useLoggingWithMacrosState(
    ({ customFoodItemFormIsVisible, derived, detectedBarcode }) =>
      !(derived.isViewingItemDetails && detectedBarcode !== null) &&
      // The form for an unknown product lies over the camera, which still sees its barcode.
      !customFoodItemFormIsVisible,
  );
  // Null unless the store holds a barcode and marks it as not found.
  const unknownBarcode = useLoggingWithMacrosState(({ detectedBarcode, showBarcodeNotFound }) =>
    showBarcodeNotFound ? detectedBarcode : null,
  );
  const isReviewing = useLoggingWithMacrosState(({ isReviewingLog }) => isReviewingLog);
  // Kept apart from `isActive`: a change of this one makes the reports forget their codes, while a
  // rest behind open details must not.
  const isChosen = isModeActive && !isReviewing;
  const isActive = isChosen && isFree;
  const { codeScanner, onPicture } = useBarcodeReports(isActive, isChosen);
  const facts = { deviceId: device.id, deviceName: device.name };
  return (
    <View style={styles.picture}>
      <CameraView
        codeScanner={codeScanner}
        device={device}
        isActive={isActive}
        onError={(error) =>
          logger.error('[BarcodeDetection] Camera failed', { ...facts, error, errorMessage: error.message })
        }
        onInitialized={() => {
          // The first picture can come long after the camera was switched on. Codes seen before
          // the rest get a fresh time here, or they would count as gone after 1500 ms and open
          // again.
          onPicture();
          logger.info('[BarcodeDetection] Camera initialized', facts);
        }}
      />
      <BarcodeTargetOverlay />
      {isModeActive && unknownBarcode !== null && <BarcodeNotFoundOverlay barcode={unknownBarcode} />}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1, overflow: 'hidden' } });
