/** A meal is described in one line. Only a pasted recipe keeps its lines, since each holds an ingredient. */
export const normalizeAiDescribeInput = (text: string, keepNewlines: boolean): string =>
  keepNewlines ? text : text.replaceAll('\n', '');
