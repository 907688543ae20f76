/*
 * Parses a small Markdown-like notation into the node tree of a rich text document. The text is
 * cut into blocks at empty lines, block picks the node type from a block's first line, and inline
 * then splits the remaining text into plain, bold and linked pieces. Link targets pass through
 * linkMark, which expands their short prefixes. An empty text still gives a document, with one
 * paragraph that has no content.
 */
import type { RichTextDocument, RichTextMark, RichTextNode } from '@/data/library/records/RichTextDocument';
import { configuration } from '@/platform/configuration';

/**
 * Group 1 is bold text, groups 2 and 3 are a link's label and target. The lazy groups stop at the
 * nearest closing mark, and matchAll throws without the g flag. Bold text is not parsed again, so
 * a link inside it stays as written.
 */
const INLINE = /\*\*(.+?)\*\*|\[(.+?)\]\((.+?)\)/g;
const STORY = /^story:/;
/** Where the short forms of links lead. */
const PLACES: readonly (readonly [short: RegExp, address: string])[] = [
  [STORY, '/app-content-library/'],
  [/^post:/, `${configuration.WEB_SITE_URL ?? ''}/blog/`],
  [/^short:/, `${configuration.SHORT_LINK_URL ?? ''}/`],
  [/^app:/, `${configuration.WEB_APP_URL ?? ''}/app/`],
];

/** "story:folder/slug" leads to another article, "post:slug" to the blog, "app:page" to the web app. */
function linkMark(target: string): RichTextMark {
  const isStory = STORY.test(target);
  // "story:sleep/naps" becomes "/app-content-library/sleep/naps". A target without a known prefix,
  // such as a full web address, passes through unchanged.
  const href = PLACES.reduce((address, [short, place]) => address.replace(short, place), target);
  return {
    type: 'link',
    attrs: { href, uuid: null, anchor: null, target: '_self', linktype: isStory ? 'story' : 'url' },
  };
}

function inline(text: string): RichTextNode[] {
  const nodes: RichTextNode[] = [];
  let end = 0;
  const add = (part: string, marks?: RichTextMark[]) => {
    // Skips empty parts, so a text that starts or ends with a mark, or has two side by side,
    // yields no empty text nodes.
    if (part) nodes.push({ type: 'text', text: part, ...(marks && { marks }) });
  };
  // For "Eat **slowly** now" the match starts at 4 and is 10 long: "Eat " is added plain, "slowly"
  // bold, and end moves to 14, from where the last add takes " now".
  for (const match of text.matchAll(INLINE)) {
    const [whole, bold, label, target] = match;
    add(text.slice(end, match.index));
    if (bold) add(bold, [{ type: 'bold' }]);
    else if (label && target) add(label, [linkMark(target)]);
    end = match.index + whole.length;
  }
  add(text.slice(end));
  return nodes;
}

const paragraph = (text: string): RichTextNode => ({ type: 'paragraph', content: inline(text) });

const list = (type: string, lines: readonly string[], marker: RegExp): RichTextNode => ({
  type,
  ...(type === 'ordered_list' && { attrs: { order: 1 } }),
  content: lines.map((line) => ({ type: 'list_item', content: [paragraph(line.replace(marker, ''))] })),
});

const BULLET = /^- /;
const NUMBER = /^\d+\. /;

function block(text: string): RichTextNode {
  const lines = text.split('\n').map((line) => line.trim());
  const [first = ''] = lines;
  // Two to four hashes give the level; one or five leave a paragraph. Only the first line is kept,
  // so a heading needs an empty line after it.
  const heading = first.match(/^(#{2,4}) (.+)/);
  if (heading?.[1] && heading[2])
    return {
      type: 'heading',
      attrs: { level: heading[1].length, textAlign: null },
      content: inline(heading[2]),
    };
  if (first === '---') return { type: 'horizontal_rule' };
  // The first line decides for the whole block: every line becomes an item of its own, with or
  // without a marker.
  if (BULLET.test(first)) return list('bullet_list', lines, BULLET);
  if (NUMBER.test(first)) return list('ordered_list', lines, NUMBER);
  return paragraph(lines.join(' '));
}

/**
 * Turns an article as it is written into a document of the CMS. Blocks are parted by an empty line: "## heading",
 * "- item", "1. step", "---" or a paragraph. **Bold** and [links](address) stand within.
 */
export const richText = (text: string): RichTextDocument => ({
  type: 'doc',
  content: text
    .trim()
    .split(/\n\s*\n/)
    .map(block),
});
