import { cloneElement, Fragment, isValidElement, type ReactNode } from 'react';

const NO_BREAK_SPACE = '\u00a0';
/** "30 g", "3:05 PM", "15 days", "5.2 mmol/L", "8 fl oz", "12 SF" of the macros, "25 g / day", "(3 priority)", "< 90". */
const INSIDE_VALUE =
  /[<>≤≥] (?=\d)| \/ (?=(?:day|week)(?![a-z]))|\(\d+(?: fl)? (?=[a-z])|\d(?: fl)? (?=(?:%|°[CF]|[A-Z]{1,2}|[ap]m|[kmµμ]?g|mcg|lbs?|oz|m[lL]|k?cals?|(?:year|month|week|day|hour|hr|minute|min|second|sec)s?|h|m|s|steps?|bpm|ft|in|cm|km|mi|[A-Za-zµμ]+\/[A-Za-z]+)(?![A-Za-z\d]))/g;

const joinUnits = (text: string) =>
  text.replace(INSIDE_VALUE, (start) => start.replaceAll(' ', NO_BREAK_SPACE));

const isElement = isValidElement<{ children?: ReactNode }>;

/** What a neighbour within the same text says, as far as it is plain. */
function wordsOf(node: ReactNode): string {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  return isElement(node) ? wordsOf(node.props.children) : '';
}

/** The content of a text, drawn so that no line ends between a number and its unit. */
export function keepUnits(content: ReactNode): ReactNode {
  if (typeof content === 'string') return joinUnits(content);
  if (!Array.isArray(content)) return content;
  const parts: ReactNode[] = content;
  // "{minutes} min" comes as two parts.
  return parts.map((part, index) => {
    if (isElement(part) && part.type === Fragment)
      return cloneElement(part, { key: part.key ?? index }, keepUnits(part.props.children));
    if (typeof part !== 'string') return part;
    const before = wordsOf(parts[index - 1]);
    const joined = joinUnits(before + part + wordsOf(parts[index + 1]));
    return joined.slice(before.length, before.length + part.length);
  });
}
