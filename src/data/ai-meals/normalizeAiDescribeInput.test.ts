import { normalizeAiDescribeInput } from './normalizeAiDescribeInput';

test.each([
  ['two eggs\nand toast', 'two eggs and toast'],
  ['two eggs \r\n\r\nand\n toast', 'two eggs and toast'],
  // The next word is still to be typed.
  ['two eggs\n', 'two eggs '],
  ['\n', ''],
])('joins the lines of a meal, and none of its words: %j', (text, line) => {
  expect(normalizeAiDescribeInput(text, false)).toBe(line);
});
