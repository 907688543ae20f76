/** One row of an ingredient list. */
export interface Ingredient {
  /** As it was read. */
  text: string;
  name: string;
  /** How many groups it lies in. */
  depth: number;
  percentage?: string;
  measure?: string;
}

export interface ParsedIngredients {
  ingredients: Ingredient[];
  /** What follows the list, such as the allergens. */
  footer?: string;
}

const FOOTERS = [/\.\s+(\*[^.]+\.)$/, /\.\s+(contains:.*)$/i];
const NAMED_GROUP = /(\w[\w\s]*):\s*\(.*?\)(,|\s|$)/g;

const PERCENTAGE = /^(.*?)\s*\((\d+(?:\.\d+)?%)\)(.*)$/;
const MEASURE = /^(.*?)\s*\((\d+(?:\.\d+)?\s*(?:g|kg|ml|l|oz|lb))\)(.*)$/i;

/** What makes a group a list of ingredients, not a remark about one. */
const LISTS = /,|and\/or/;
const GROUPS = [
  /\([^()]*(?:,|and\/or)[^()]*\)/,
  /\[[^[\]]*(?:,|and\/or)[^[\]]*\]/,
  /[([][^)\]]*[([]/,
  /\([^)]*\]/,
];
/** "[Contains 2% or less of: salt, sugar]" heads no list of its own. */
const LEAD_IN = /^\[(?:.*\[)?(?:Contains|Includes)/s;

/** Reads the ingredient statement of a package. However odd it is, something readable comes out. */
export function parseIngredientsDescription(description?: string): ParsedIngredients {
  if (!description) return { ingredients: [] };
  const [text, footer] = splitFooter(description);
  const plain = text.replace(
    NAMED_GROUP,
    (_, name: string, end: string) => name.trim() + (end === ',' ? ', ' : ' '),
  );
  const ingredients = readList(closeGroups(plain), 0).filter(({ name }) => name.trim());
  return { ingredients, ...(footer && { footer }) };
}

function splitFooter(text: string): [main: string, footer?: string] {
  for (const pattern of FOOTERS) {
    const found = pattern.exec(text);
    if (found) return [text.slice(0, found.index + 1), found[1]?.trim()];
  }
  return [text];
}

function closeGroups(text: string): string {
  const missing = (open: string, close: string) =>
    close.repeat(Math.max(0, text.split(open).length - text.split(close).length));
  return text + missing('(', ')') + missing('[', ']');
}

/** A comma, or the full stop of a sentence. */
const endsIngredient = (text: string, at: number): boolean =>
  text[at] === ',' || (text[at] === '.' && /^[ \n\r]?$/.test(text.charAt(at + 1)));

/**
 * Where the brackets that begin at the index have all found their other half, and whether they hold a group: a closing
 * one too many holds none.
 */
function findGroupEnd(text: string, from: number): { end: number; isGroup: boolean } {
  let groups = 0;
  /** Square ones within the group, which may cross with round ones. */
  let nested = 0;
  for (let end = from; end < text.length; end++) {
    const character = text[end];
    const isClosing = character === ')' || (character === ']' && groups > 0 && nested === 0);
    if (isClosing) groups -= 1;
    else if (character === '(' || (character === '[' && end === from)) groups += 1;
    else if (character === '[') nested += 1;
    else if (character === ']') nested -= 1;
    if (groups === 0 && nested === 0) return { end, isGroup: isClosing };
  }
  return { end: text.length, isGroup: false };
}

function readList(text: string, depth: number): Ingredient[] {
  const found: Ingredient[] = [];
  /** Where the ingredient begins that is being read. */
  let start = 0;
  const add = (piece: string) => {
    if (piece.trim()) found.push(readIngredient(piece.trim(), depth));
  };
  for (let at = 0; at < text.length; at++) {
    if (endsIngredient(text, at)) {
      add(text.slice(start, text[at] === '.' ? at + 1 : at));
      start = at + 1;
    } else if (/[()[\]]/.test(text.charAt(at))) {
      const { end, isGroup } = findGroupEnd(text, at);
      if (isGroup) {
        const piece = text.slice(start, end + 1);
        const inner = text.slice(at + 1, end);
        const isList = LISTS.test(inner);
        if (!isList || text[end] === ')' || !LEAD_IN.test(piece.trim())) add(piece);
        if (isList) found.push(...readList(inner, depth + 1));
        start = end + 1;
      }
      at = end;
    }
  }
  add(text.slice(start));
  return found;
}

function readIngredient(piece: string, depth: number): Ingredient {
  const text = piece.replace(/\.$/, '');
  const [, beforeShare = '', percentage, afterShare = ''] = PERCENTAGE.exec(text) ?? [];
  if (percentage) return { text, name: (beforeShare + afterShare).trim(), depth, percentage };
  const [, beforeMeasure = '', measure, afterMeasure = ''] = MEASURE.exec(text) ?? [];
  if (measure) return { text, name: (beforeMeasure + afterMeasure).trim(), depth, measure };

  const [head = ''] = /^[^([]+/.exec(text) ?? [];
  const isGroup = head && GROUPS.some((pattern) => pattern.test(text));
  return { text, name: (isGroup ? head.trim() : text).replace(/[®™©]/g, ''), depth };
}
