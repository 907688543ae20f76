/*
 * Turns Markdown into native text and views. The lexer of marked splits the text into tokens;
 * writeBlock picks a form for each block, and writeSpan does the same for the pieces within a
 * line. Both recurse: quotes and list items go back through writeBlocks, and nested emphasis
 * through writeSpans. A pen with the styles, the colour, the link handler and the text size is
 * passed down to all the writers.
 */
import { decode } from 'html-entities';
import { marked, type Token, type Tokens } from 'marked';
import { Fragment, memo, type ReactNode } from 'react';
import { ScrollView, type TextStyle, View } from 'react-native';

import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

interface MarkdownProps {
  text: string;
  /** Every link goes there; none opens by itself. */
  onLinkPress: (url: string) => void;
  /** Of all texts, on a ground of another colour. */
  color?: string;
}

/**
 * Built in Markdown, where the hooks are called. The writers are plain functions that run in loops
 * and recursion, where hooks are not allowed, so they get here all that depends on the theme or
 * the text size.
 */
interface Pen {
  styles: ReturnType<typeof createStyles>;
  color?: string;
  onLinkPress: (url: string) => void;
  isTextLarge: boolean;
}

/**
 * The place in the list is the depth less one: '##' has depth 2 and finds heading2. Depths 4 to 6
 * find nothing and fall back to smallHeading.
 */
const HEADINGS = ['heading1', 'heading2', 'heading3'] as const;

/**
 * The tokens of marked include a generic one whose type is any string, so a plain comparison does
 * not narrow the type. This guard does; the branches that compare directly cast instead.
 */
const isToken =
  <Type extends Token['type']>(type: Type) =>
  (token: Token): token is Extract<Tokens.Generic | Token, { type: Type }> =>
    token.type === type;

/** Inline tokens become spans of the text around them. */
function writeSpan(token: Token, pen: Pen): ReactNode {
  const { styles, onLinkPress } = pen;
  // The children are written first, whatever the style around them. This stays undefined for a
  // token without any, which the default case below relies on.
  const inner = 'tokens' in token && token.tokens ? writeSpans(token.tokens, pen) : undefined;
  const span = (style: TextStyle, content: ReactNode = inner) => (
    <TideraText style={style}>{content}</TideraText>
  );
  switch (token.type) {
    // Stands before its line, as the bullets do.
    case 'checkbox':
      return null;
    case 'strong':
      return span(styles.bold);
    case 'em':
      return span(styles.italic);
    case 'del':
      return span(styles.struck);
    case 'codespan':
      // Code has no child tokens, so its own text is passed instead. Native text does not resolve
      // HTML entities, hence the decoding: '&amp;' reads '&'.
      return span(styles.code, decode((token as Tokens.Codespan).text));
    case 'br':
      return '\n';
    case 'link':
      return (
        <TideraText onPress={() => onLinkPress((token as Tokens.Link).href)} style={styles.link}>
          {inner}
        </TideraText>
      );
    default:
      // A kind without a case of its own still shows something: its children, else its text, else
      // its source. Inline HTML therefore appears as it was written.
      return inner ?? decode('text' in token && typeof token.text === 'string' ? token.text : token.raw);
  }
}

/**
 * The index can serve as the key because the spans hold no state, and when text is added at the
 * end the earlier ones mostly keep their places.
 */
const writeSpans = (tokens: Token[], pen: Pen): ReactNode =>
  tokens.map((token, index) => <Fragment key={index}>{writeSpan(token, pen)}</Fragment>);

/**
 * One selectable text holds all the spans, so they wrap together as a paragraph.
 */
const writeText = (tokens: Token[] | undefined, pen: Pen, style?: TextStyle) => (
  <TideraText color={pen.color} selectable style={[pen.styles.text, style]}>
    {writeSpans(tokens ?? [], pen)}
  </TideraText>
);

function writeList({ items, ordered, start }: Tokens.List, pen: Pen) {
  // A bullet list has no starting number and falls back to 1. An ordered list that starts at 3 is
  // marked 3., 4., 5.
  const first = Number(start) || 1;
  // The icon takes its colour through its style, so the fallback to the normal text colour has to
  // be worked out here.
  const color = pen.color ?? pen.styles.text.color;
  // The content of an item is written as blocks, so a nested list comes through this function
  // again and is indented by the marker beside it.
  return (
    <View style={pen.styles.list}>
      {items.map((item, index) => (
        <View key={index} style={pen.styles.item}>
          {item.task ? (
            <View accessibilityLabel={item.checked ? 'Done' : 'To do'} accessible>
              <TideraIcon
                name={item.checked ? 'check-box' : 'check-box-outline-blank'}
                size={20}
                style={{ color }}
              />
            </View>
          ) : (
            <TideraText color={pen.color} style={pen.styles.text}>
              {ordered ? `${first + index}.` : '•'}
            </TideraText>
          )}
          <View style={pen.styles.itemContent}>{writeBlocks(item.tokens, pen)}</View>
        </View>
      ))}
    </View>
  );
}

function writeTable({ header, rows }: Tokens.Table, pen: Pen) {
  const { styles } = pen;
  // The key also tells the rows apart: the header passes -1 and gets no line above it, while the
  // rows from 0 on do.
  const writeRow = (cells: Tokens.TableCell[], key: number, style?: TextStyle) => (
    <View key={key} style={[styles.row, key >= 0 && styles.rowBelow]}>
      {cells.map((cell, index) => (
        <View key={index} style={[styles.cell, pen.isTextLarge && styles.largeCell]}>
          {writeText(cell.tokens, pen, { ...styles.cellText, ...style })}
        </View>
      ))}
    </View>
  );
  // A narrow table stretches to the full width. The cells have a minimum width, so a wide one
  // scrolls sideways: six columns need at least 6 * 76 = 456.
  return (
    <ScrollView contentContainerStyle={styles.tableContent} horizontal showsHorizontalScrollIndicator={false}>
      <View style={styles.table}>
        {writeRow(header, -1, styles.bold)}
        {rows.map((cells, index) => writeRow(cells, index))}
      </View>
    </ScrollView>
  );
}

function writeBlock(token: Token, pen: Pen): ReactNode {
  const { styles } = pen;
  // Blank space and link definitions have nothing to show, and writeList has already drawn the box
  // of a task.
  if (isToken('space')(token) || isToken('def')(token) || token.type === 'checkbox') return null;
  if (token.type === 'heading') {
    const { depth, tokens } = token as Tokens.Heading;
    return writeText(tokens, pen, styles[HEADINGS[depth - 1] ?? 'smallHeading']);
  }
  if (token.type === 'list') return writeList(token as Tokens.List, pen);
  if (token.type === 'table') return writeTable(token as Tokens.Table, pen);
  // A code block is shown as one text, without spans, so marks such as asterisks stay visible in
  // it.
  if (token.type === 'code')
    return (
      <TideraText selectable style={[styles.code, styles.codeBlock]}>
        {(token as Tokens.Code).text}
      </TideraText>
    );
  if (token.type === 'blockquote')
    return <View style={styles.quote}>{writeBlocks((token as Tokens.Blockquote).tokens, pen)}</View>;
  if (token.type === 'hr') return <View style={styles.rule} />;
  // Paragraphs have child tokens and are written from them. A block without any, such as HTML, is
  // passed as a single span and ends in the default case of writeSpan.
  return 'tokens' in token && token.tokens ? writeText(token.tokens, pen) : writeText([token], pen);
}

const writeBlocks = (tokens: Token[], pen: Pen): ReactNode =>
  tokens.map((token, index) => <Fragment key={index}>{writeBlock(token, pen)}</Fragment>);

/** Formatted text as the assistant and the care team write it. */
export const Markdown = memo(function Markdown({ text, onLinkPress, color }: MarkdownProps) {
  // The memo compares the text, the colour and the link handler, so a handler made anew on each
  // render of the caller has the whole text parsed again.
  const pen = { styles: createStyles(useTheme()), color, onLinkPress, isTextLarge: useIsTextLarge() };
  return <View style={pen.styles.body}>{writeBlocks(marked.lexer(text), pen)}</View>;
});

const MONOSPACE = 'Courier New';

/**
 * Most of these are laid over the text style and change only what they name: heading3 and
 * smallHeading keep its line height of 22. The flex of itemContent makes long lines wrap beside
 * the marker.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  body: { gap: spacing.s, maxWidth: '100%' },
  text: { color: colors.text.primary, flexShrink: 1, fontSize: 16, lineHeight: 22 },
  bold: { fontWeight: '700' },
  italic: { fontStyle: 'italic' },
  struck: { textDecorationLine: 'line-through' },
  heading1: { fontSize: 20, fontWeight: '700', lineHeight: 26 },
  heading2: { fontSize: 18, fontWeight: '700', lineHeight: 24 },
  heading3: { fontSize: 16, fontWeight: '700' },
  smallHeading: { fontSize: 16, fontWeight: '600' },
  code: { backgroundColor: colors.background.glass, fontFamily: MONOSPACE, fontSize: 14 },
  codeBlock: {
    borderRadius: borderRadii.md,
    color: colors.text.primary,
    lineHeight: 20,
    padding: spacing.sm,
  },
  link: { color: colors.text.interactive, textDecorationLine: 'underline' },
  list: { gap: spacing.xs, width: '100%' },
  item: { flexDirection: 'row', gap: spacing.s },
  itemContent: { flex: 1, gap: spacing.xs },
  quote: {
    backgroundColor: colors.background.glass,
    borderLeftColor: colors.primary,
    borderLeftWidth: 3,
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.s,
  },
  rule: { backgroundColor: colors.divider, height: 1, marginVertical: spacing.xs },
  tableContent: { minWidth: '100%' },
  table: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  rowBelow: { borderTopColor: colors.glassDivider, borderTopWidth: 1 },
  cell: { flex: 1, minWidth: 76, paddingRight: spacing.s, paddingVertical: spacing.s },
  largeCell: { minWidth: 128 },
  cellText: { fontSize: 14, lineHeight: 18 },
}));
