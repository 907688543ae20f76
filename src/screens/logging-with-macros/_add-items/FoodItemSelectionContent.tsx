/*
 * Draws the panel that belongs to the selected mode. The barcode panel is handled apart from the
 * rest: it is first mounted when its mode is chosen and from then on only hidden, while the other
 * panels are mounted and unmounted as the mode changes.
 */
import { memo, type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LogInputMode } from '@/navigation/core/logInputModes';

import { AiDescribe } from './AiDescribe';
import { AiImageDetect } from './AiImageDetect';
import { BarcodeDetection } from './BarcodeDetection';
import { Custom } from './custom/Custom';
import { LoggingFoodItemSearch } from './LoggingFoodItemSearch';
import { RecentLogsAndItems } from './RecentLogsAndItems';

/**
 * Barcode is excluded because its panel needs a prop and outlives a change of mode.
 */
const PANELS: Record<Exclude<LogInputMode, 'barcode'>, ComponentType> = {
  aiDescribe: AiDescribe,
  imageDetect: AiImageDetect,
  search: LoggingFoodItemSearch,
  recent: RecentLogsAndItems,
  customFoods: Custom,
};

interface FoodItemSelectionContentProps {
  selectedMode: LogInputMode;
}

/** The panel of the chosen way to add items. A camera that was opened once stays at hand for the next scan. */
export const FoodItemSelectionContent = memo(function FoodItemSelectionContent({
  selectedMode,
}: FoodItemSelectionContentProps) {
  const isScanning = selectedMode === 'barcode';
  const [hasScanned, setHasScanned] = useState(isScanning);
  // Setting state while rendering makes React render again at once, before the children. The check
  // on hasScanned keeps that from looping.
  if (isScanning && !hasScanned) setHasScanned(true);
  const Panel = selectedMode === 'barcode' ? undefined : PANELS[selectedMode];
  return (
    <>
      {hasScanned && (
        <View style={isScanning ? styles.shown : styles.kept}>
          <BarcodeDetection isModeActive={isScanning} />
        </View>
      )}
      {Panel && <Panel />}
    </>
  );
});

/**
 * With display none the camera panel takes up no room but keeps its state.
 */
const styles = StyleSheet.create({ shown: { flex: 1 }, kept: { display: 'none' } });
