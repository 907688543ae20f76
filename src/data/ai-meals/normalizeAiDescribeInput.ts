import { joinLines } from '@/lib/stringUtils';

/** A meal is described in one line. Only a pasted recipe keeps its lines, since each holds an ingredient. */
export const normalizeAiDescribeInput = (text: string, keepNewlines: boolean): string =>
  // After a break at the end the next word is still to be typed.
  keepNewlines ? text : joinLines(text.replace(/(\S)[\r\n]+$/, '$1 '));
