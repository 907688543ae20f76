/** Scanners write a 12-digit product code with a 0 before it. Both forms then compare as equal. */
export const convertToUPCABarcode = (code: string): string =>
  code.length === 13 && code.startsWith('0') ? code.slice(1) : code;
