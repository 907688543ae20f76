const SMALL_WORDS = new Set('a an and at but by for in nor of on or out so the to up yet s n'.split(' '));
/** After an apostrophe: "Can't", but "O'Brien". */
const ENDINGS = new Set('d ll m re s t ve'.split(' '));
const WORD = /[\p{L}\p{M}\p{N}_]+/gu;

/** Title case for names that come from outside: "The Salt of the Earth". */
export const capitalizeWords = (text: string): string =>
  text.replace(WORD, (word, start: number) => {
    const lower = word.toLowerCase();
    if (start > 0 && SMALL_WORDS.has(lower)) return lower;
    if (/['’]/.test(text.charAt(start - 1)) && ENDINGS.has(lower)) return lower;
    const [first = '', ...rest] = lower;
    return first.toUpperCase() + rest.join('');
  });

/** "Lunch" for "lunch". What follows the first letter stays as it is. */
export const capitalise = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** Reads a typed number with a point or a comma before the decimals. */
export function parseLocalizedNumber<F>(text: string | null | undefined, fallback: F): number | F {
  const value = parseFloat((text ?? '').replaceAll(',', '.'));
  return Number.isFinite(value) ? value : fallback;
}

/** Keeps names of uploaded files apart; it is no secret. */
export function randomString(length = 22): string {
  let text = '';
  while (text.length < length) text += Math.random().toString(36).slice(2);
  return text.slice(0, length);
}

/** The text in one line. A blank parts the words that only a line break has parted. */
export const joinLines = (text: string): string =>
  text.replace(/(\S)[\r\n]+(?=\S)/g, '$1 ').replace(/[\r\n]/g, '');
