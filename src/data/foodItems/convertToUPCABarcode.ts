/** Products show their code in groups, and some members type it so. */
export const withoutBlanks = (code: string): string => code.replace(/\s/g, '');

/** Scanners write a 12-digit product code with a 0 before it. Both forms then compare as equal. */
export function convertToUPCABarcode(text: string): string {
  const code = withoutBlanks(text);
  return code.length === 13 && code.startsWith('0') ? code.slice(1) : code;
}
