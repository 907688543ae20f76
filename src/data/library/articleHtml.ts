/*
 * Renders a rich text document as an HTML string. toHtml walks the tree depth first and hands each
 * node the finished markup of its children; markUp wraps text in its marks, and embed deals with
 * embedded blocks. Text and attribute values are encoded where they enter the markup, so what is
 * passed on as inside is already HTML and must not be encoded again.
 */
import { encode } from 'html-entities';

import { getMuxPlaybackId } from '@/lib/storyblok/resolveVideoUrl';
import { configuration } from '@/platform/configuration';

import type { EmbeddedBlock, RichTextDocument, RichTextMark, RichTextNode } from './records/RichTextDocument';

type Attributes = Readonly<{ [name: string]: unknown }>;

const BLOCKS: Readonly<{ [type: string]: string }> = {
  paragraph: 'p',
  bullet_list: 'ul',
  ordered_list: 'ol',
  list_item: 'li',
};
const MARKS: Readonly<{ [type: string]: string }> = { bold: 'b', italic: 'i', underline: 'u', link: 'a' };
const EMPTY = '<div></div>';

function open(tag: string, attributes: Attributes = {}): string {
  // Only null and undefined are left out. An empty string stays, which is how allowfullscreen gets
  // written.
  const given = Object.entries(attributes).filter(([, value]) => value !== null && value !== undefined);
  return `<${[tag, ...given.map(([name, value]) => `${name}="${encode(String(value))}"`)].join(' ')}>`;
}

const element = (tag: string, attributes: Attributes, inside: string) =>
  `${open(tag, attributes)}${inside}</${tag}>`;

function embed({ component, reference }: EmbeddedBlock): string {
  if (component === 'global-reference-category')
    return typeof reference === 'string' && reference ? element('category', {}, encode(reference)) : EMPTY;
  // A reference that is a plain string carries no content, so the block ends as EMPTY.
  const { content, name = '' } = typeof reference === 'object' ? reference : {};
  if (!content?.component) return EMPTY;
  // Other content than a video becomes a link to the web app, with its title as text or, without
  // one, its name.
  if (content.component !== 'learn-video')
    return element('a', { href: `${configuration.WEB_APP_URL ?? ''}/app` }, encode(content.title || name));
  const id = content.muxPlaybackId || getMuxPlaybackId(content.vimeo);
  // The id becomes part of the player's path, so anything but letters and digits yields EMPTY.
  if (!id || !/^[a-z\d]+$/i.test(id)) return EMPTY;
  const player = {
    src: `${configuration.VIDEO_PLAYER_URL ?? ''}/${id}`,
    width: '100%',
    height: '200',
    frameborder: '0',
    allow: 'autoplay; fullscreen',
    allowfullscreen: '',
  };
  return element('iframe', player, '');
}

function markUp(inside: string, { attrs = {}, type }: RichTextMark): string {
  const tag = MARKS[type];
  // An unknown mark leaves the text as it is rather than dropping it.
  if (!tag) return inside;
  if (type !== 'link') return element(tag, {}, inside);
  const { anchor, href = '', ...others } = attrs;
  // An href of '/a' with the anchor 'top' gives '/a#top'. The anchor is taken out of the other
  // attributes, which are written on the tag as they are.
  const target = (attrs.linktype === 'email' ? 'mailto:' : '') + href + (anchor ? `#${anchor}` : '');
  return element(tag, { href: target, ...others }, inside);
}

function toHtml(node: RichTextNode): string {
  const { attrs = {}, marks = [], text = '', type } = node;
  const inside = (node.content ?? []).map(toHtml).join('');
  switch (type) {
    // Marks are applied from last to first, each around the result so far: bold then link on 'Hi'
    // puts the link inside the bold element.
    case 'text':
      // The first mark stands outermost.
      return marks.toReversed().reduce(markUp, encode(text));
    case 'heading':
      return element(`h${attrs.level ?? 1}`, {}, inside);
    case 'horizontal_rule':
      return '<hr />';
    case 'hard_break':
      return '<br />';
    case 'image':
      // open ends the tag with a plain bracket, which is swapped here for the self-closing form.
      return open('img', { src: attrs.src, alt: attrs.alt, title: attrs.title }).replace(/>$/, ' />');
    case 'blok':
      return (attrs.body ?? []).map(embed).join('');
    default: {
      const tag = BLOCKS[type];
      // A node of unknown type loses its wrapper but keeps its children.
      return tag ? element(tag, {}, inside) : inside;
    }
  }
}

/** An article's text as a page. */
export const articleHtml = ({ content = [] }: Partial<RichTextDocument>): string =>
  element('body', {}, element('div', { class: 'container' }, content.map(toHtml).join('')));
