interface Segment {
  text: string;
  /** Of a link. */
  url?: string;
}

const LINK = /\[([^[]+?)\]\(([^)]*)\)/g;

/** Cuts a text with "[label](address)" in it into plain texts and links. */
export function splitAtLinks(text: string): Segment[] {
  const segments: Segment[] = [];
  let end = 0;
  for (const { 0: link, 1: label = '', 2: url, index } of text.matchAll(LINK)) {
    if (index > end) segments.push({ text: text.slice(end, index) });
    segments.push({ text: label, url });
    end = index + link.length;
  }
  if (end < text.length) segments.push({ text: text.slice(end) });
  return segments;
}
