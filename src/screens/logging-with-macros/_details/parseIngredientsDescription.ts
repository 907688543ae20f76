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

function readList(text: string, depth: number): Ingredient[] {
  const found: Ingredient[] = [];
  let current = '';
  /** What the open group holds. */
  let inner = '';
  let groups = 0;
  /** Brackets within a group. */
  let brackets = 0;

  const isInside = () => groups !== 0 || brackets !== 0;
  const addInner = (character: string) => {
    if (groups > 0 || brackets > 0) inner += character;
  };
  const emit = (piece: string) => {
    if (piece.trim()) found.push(readIngredient(piece.trim(), depth));
    current = '';
  };
  const endGroup = (piece: string, isLeadIn = false) => {
    const isList = LISTS.test(inner);
    if (isList && isLeadIn) current = '';
    else emit(piece);
    if (isList) found.push(...readList(inner, depth + 1));
  };

  const read: Record<string, (at: number) => void> = {
    '(': () => {
      if (isInside()) addInner('(');
      else inner = '';
      groups += 1;
      current += '(';
    },
    '[': (at) => {
      if (isInside()) {
        inner += '[';
        brackets += 1;
      } else {
        const before = text.slice(0, at).trim();
        if (!before || before.endsWith(',')) current = '';
        groups += 1;
        inner = '';
      }
      current += '[';
    },
    ')': () => {
      groups -= 1;
      current += ')';
      if (isInside()) addInner(')');
      else endGroup(current);
    },
    ']': () => {
      current += ']';
      if (groups <= 0 || brackets !== 0) {
        brackets -= 1;
        addInner(']');
        return;
      }
      groups -= 1;
      if (groups !== 0) inner += ']';
      else endGroup(current, LEAD_IN.test(current.trim()));
    },
    '.': (at) => {
      const next = text[at + 1];
      current += '.';
      if (isInside() || (next !== undefined && !/[ \n\r]/.test(next))) addInner('.');
      else emit(current);
    },
    ',': () => {
      if (!isInside()) return emit(current);
      current += ',';
      inner += ',';
    },
  };
  for (let at = 0; at < text.length; at++) {
    const character = text.charAt(at);
    const special = read[character];
    if (special) special(at);
    else {
      current += character;
      addInner(character);
    }
  }
  emit(current);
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
