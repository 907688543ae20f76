import { Asset } from 'expo-asset';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

let isPrepared = false;

/** Browsers without a reader of their own use ours, which would else be fetched from somebody else's server. */
export function prepareCodeScanner(): void {
  if (isPrepared || 'BarcodeDetector' in globalThis) return;
  isPrepared = true;
  const locateFile = () => Asset.fromModule(reader).uri;
  import('barcode-detector').then(
    ({ prepareZXingModule }) => prepareZXingModule({ overrides: { locateFile } }),
    () => (isPrepared = false),
  );
}
