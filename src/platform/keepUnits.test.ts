import { keepUnits } from './keepUnits';

/** Shows where no line may end. */
const drawn = (content: Parameters<typeof keepUnits>[0]) =>
  JSON.stringify(keepUnits(content)).replaceAll('\u00a0', '_');

it.each([
  ['You ate 30 g of 8 fl oz', 'You ate 30_g of 8_fl_oz'],
  ['1 cup (8 fl oz)', '1 cup (8_fl_oz)'],
  ['at 12:24 PM for 15 minutes', 'at 12:24_PM for 15_minutes'],
  ['Goal: 7,000 / day, 1 / hr', 'Goal: 7,000_/_day, 1 / hr'],
  ['9 biomarkers (3 priority)', '9 biomarkers (3_priority)'],
  ['below (< 90 mg/dL)', 'below (<_90_mg/dL)'],
  ['3 meals, 5 great ones', '3 meals, 5 great ones'],
])('%s', (text, expected) => expect(drawn(text)).toBe(JSON.stringify(expected)));

it('joins what comes as two parts', () => {
  expect(drawn([5, ' min'])).toBe('[5,"_min"]');
});
