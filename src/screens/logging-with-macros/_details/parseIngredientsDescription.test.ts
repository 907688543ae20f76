/*
 * Checks the ingredient parser by turning its result into short strings, so that names, nesting,
 * shares and footer can be compared in one list. The rows go from plain lists to nested groups,
 * crossed remarks and unclosed brackets.
 */
import { parseIngredientsDescription } from './parseIngredientsDescription';

/** Each row as it is shown, indented by its depth; the footer after a line. */
function read(text: string): string[] {
  const { ingredients, footer } = parseIngredientsDescription(text);
  // A row without a share or a measure is its name alone, since the filter drops what is
  // undefined.
  const rows = ingredients.map(({ name, depth, percentage, measure }) =>
    [`${'>'.repeat(depth)}${name}`, percentage, measure].filter(Boolean).join(' = '),
  );
  return footer ? [...rows, '--', footer] : rows;
}

// Depth counts the lists around an ingredient: wheat lies in flour, which lies in Bread, hence two
// marks. A remark without a comma or "and/or", such as "(iodized)", stays in the name and opens no
// level.
test.each([
  ['Sugar, Salt (iodized), Spices.', ['Sugar', 'Salt (iodized)', 'Spices']],
  [
    'Enriched Flour (Wheat Flour, Niacin, Iron), Water',
    ['Enriched Flour', '>Wheat Flour', '>Niacin', '>Iron', 'Water'],
  ],
  ['Oil (canola and/or soybean)', ['Oil', '>canola and/or soybean']],
  ['Chocolate (20%), Milk (250 ml)', ['Chocolate = 20%', 'Milk = 250 ml']],
  ['Salt (iodized) and pepper', ['Salt (iodized)', 'and pepper']],
  ['Water, [Contains 2% or less of: salt, sugar]', ['Water', '>Contains 2% or less of: salt', '>sugar']],
  [
    'Whole wheat flour (40%) [wheat, gluten]',
    ['Whole wheat flour = 40%', '[wheat, gluten]', '>wheat', '>gluten'],
  ],
  ['Flour, salt. Contains: wheat.', ['Flour', 'salt', '--', 'Contains: wheat.']],
  ['Sugar, water. *Organic.', ['Sugar', 'water', '--', '*Organic.']],
  ['Filling: (sugar, cocoa), Flour', ['Filling', 'Flour']],
  ['Salt, Dark Chocolate Chips: (sugar, cocoa)', ['Salt', 'Dark Chocolate Chips']],
  ['2.5 oz (70g)', ['2.5 oz = 70g']],
  ['Vitamin B1.', ['Vitamin B1']],
  ['Milk, cream (from milk', ['Milk', 'cream (from milk)']],
  ['Oats® (5%), Oats®', ['Oats® = 5%', 'Oats']],
  ['Bread (flour (wheat, malt), salt), Jam', ['Bread', '>flour', '>>wheat', '>>malt', '>salt', 'Jam']],
  ['', []],
])('"%s"', (text, rows) => expect(read(text)).toEqual(rows));
