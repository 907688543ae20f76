/**
 * A meal is described in one line. A blank parts the words that only a line break has parted. Only a pasted recipe
 * keeps its lines, since each holds an ingredient.
 */
export const normalizeAiDescribeInput = (text: string, keepNewlines: boolean): string =>
  keepNewlines ? text : text.replace(/(\S)[\r\n]+(?!\s)/g, '$1 ').replace(/[\r\n]/g, '');
