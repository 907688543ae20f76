/** The phone reads barcodes by itself. */
export function prepareCodeScanner(): void {}
