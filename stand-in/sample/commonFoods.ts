/*
 * Builds one list of foods, each with a serving, its nutrients and a picture, from a compact text
 * table and the database entries of FOODS. When the module loads, readTable walks the table from
 * top to bottom, remembers the picture of the latest heading line and hands the nutrient column of
 * each row to readNutrients. Columns are told apart by position alone, so their order is a
 * contract between the table and the two readers. The list is built once, and importers share its
 * objects.
 */
import { type Food, FOODS, type Nutrients } from './foods';

/** How a food is drawn, and in which colour. */
export interface Picture {
  shape: Shape;
  /**
   * With its leading #, just as the heading lines of the table write it.
   */
  color: string;
}
/**
 * A heading line of the table begins with one of these words. readTable takes the word over with a
 * cast, so the compiler does not compare the table with this list: a new shape has to be written
 * in both places.
 */
export type Shape = 'round' | 'long' | 'bowl' | 'glass' | 'plate' | 'slice' | 'pack';

/**
 * `from` is not part of this type, so code that needs a full Food sets it again. The entries that
 * come from FOODS still carry it at run time, because they are spread whole.
 */
export interface CommonFood extends Pick<Food, 'quantity' | 'unit' | 'massGrams' | 'macros'> {
  /**
   * Lower case throughout COMMON_FOODS: the table is written that way, and names from FOODS are
   * lowered on the way in. Lookups have to lower their own side, too.
   */
  name: string;
  /**
   * Rows below one heading share a single object, so a change to the picture of one food would
   * show up on its neighbors.
   */
  picture: Picture;
}

/**
 * The number of digits is fixed first and the value comes second: roundTo(1)(2.25) is
 * Math.round(22.5) / 10 = 2.3. Halves go upward, so -2.25 would become -2.2.
 */
export const roundTo = (digits: number) => (value: number) => Math.round(value * 10 ** digits) / 10 ** digits;

/** Of one serving: calories, protein, fat, carbs, sugar, fiber, saturated fat, sodium. */
export function readNutrients(row: string): Nutrients {
  // A column missing at the end becomes 0 through its default. A word that is no number becomes
  // NaN, which a default does not replace, and a doubled space counts as a column of 0 that shifts
  // the ones after it.
  const [calories = 0, protein = 0, fat = 0, carbs = 0, sugar = 0, fiber = 0, saturatedFat = 0, sodium = 0] =
    row.split(' ').map(Number);
  // What is left of the fat is shared out by fixed portions, so both unsaturated values are
  // estimates. For bacon, 6.7 - 2.2 = 4.5 gives 2.7 monounsaturated and 1.575, rounded to 1.6,
  // polyunsaturated. The lower bound keeps a row whose saturated fat exceeds its fat from giving
  // negative values.
  const unsaturated = Math.max(0, fat - saturatedFat);
  return {
    calories,
    protein,
    fat,
    carbs,
    sugar,
    fiber,
    saturatedFat,
    monounsaturatedFat: roundTo(1)(unsaturated * 0.6),
    polyunsaturatedFat: roundTo(1)(unsaturated * 0.35),
    sodium,
  };
}

/**
 * A line without " | " is a heading: shape and color for the rows that follow, up to the next
 * heading. A row has a name, a serving (quantity, unit, grams) and the eight nutrients. A blank
 * line in between would count as a heading and put an empty picture in place of the current one.
 */
const TABLE = `
round #d94f45
apple juice | 1 cup 248 | 114 0.2 0.3 28 24 0.5 0.1 10
apple pie | 1 slice 125 | 296 2.4 13.8 42.5 20 2 4.8 251
applesauce | 1 cup 244 | 102 0.4 0.2 27.5 23 2.7 0 5
cherry tomatoes | 1 cup 149 | 27 1.3 0.3 5.8 3.9 1.8 0 7
pomegranate seeds | 0.5 cup 87 | 72 1.5 1 16.3 11.9 3.5 0.1 3
raspberries | 1 cup 123 | 64 1.5 0.8 14.7 5.4 8 0 1
red bell pepper | 1 medium 119 | 37 1.2 0.4 7.2 5 2.5 0.1 5
strawberries | 1 cup 152 | 49 1 0.5 11.7 7.4 3 0 2
tomato | 1 medium 123 | 22 1.1 0.2 4.8 3.2 1.5 0 6
watermelon | 1 cup 152 | 46 0.9 0.2 11.5 9.4 0.6 0 2
round #e8973a
apricot | 1 apricot 35 | 17 0.5 0.1 3.9 3.2 0.7 0 0
cantaloupe | 1 cup 160 | 54 1.3 0.3 13 12.6 1.4 0.1 26
clementine | 1 fruit 74 | 35 0.6 0.1 8.9 6.8 1.3 0 1
grapefruit | 0.5 fruit 123 | 52 0.9 0.2 13.1 8.5 2 0 0
mango | 1 cup 165 | 99 1.4 0.6 24.7 22.5 2.6 0.2 2
orange | 1 medium 131 | 62 1.2 0.2 15.4 12.2 3.1 0 0
peach | 1 medium 150 | 59 1.4 0.4 14.3 12.6 2.3 0 0
carrots | 1 cup 128 | 52 1.2 0.3 12.3 6.1 3.6 0 88
butternut squash | 1 cup 205 | 82 1.8 0.2 21.5 4 6.6 0 8
round #7fa650
broccoli | 1 cup 156 | 55 3.7 0.6 11.2 2.2 5.1 0.1 64
brussels sprouts | 1 cup 156 | 56 4 0.8 11 2.7 4.1 0.2 33
cabbage | 1 cup 89 | 22 1.1 0.1 5.2 2.8 2.2 0 16
grapes | 1 cup 151 | 104 1.1 0.2 27.3 23.4 1.4 0.1 3
green beans | 1 cup 125 | 44 2.4 0.4 9.9 4.5 4 0.1 1
kale | 1 cup 130 | 36 2.5 0.5 7.3 1.6 2.6 0.1 30
kiwi | 1 fruit 69 | 42 0.8 0.4 10.1 6.2 2.1 0 2
lettuce | 1 cup 36 | 5 0.5 0.1 1 0.3 0.5 0 10
olives | 10 olives 44 | 51 0.4 4.7 2.8 0 1.4 0.6 323
pear | 1 medium 178 | 101 0.6 0.2 27.1 17.4 5.5 0 2
peas | 1 cup 160 | 134 8.6 0.4 25 9.5 8.8 0.1 5
spinach | 1 cup 180 | 41 5.3 0.5 6.8 0.8 4.3 0.1 126
zucchini | 1 cup 180 | 27 2.1 0.6 4.8 3.1 1.8 0.1 5
long #7fa650
asparagus | 6 spears 90 | 20 2.2 0.2 3.7 1.2 1.8 0 13
celery | 1 stalk 40 | 6 0.3 0.1 1.2 0.5 0.6 0 32
cucumber | 0.5 cup 52 | 8 0.3 0.1 1.9 0.9 0.3 0 1
pickle | 1 spear 35 | 4 0.2 0.1 0.8 0.4 0.4 0 283
round #b98d5e
cashews | 1 oz 28 | 157 5.2 12.4 8.6 1.7 0.9 2.2 3
dates | 2 dates 48 | 133 0.9 0.1 36 31.9 3.2 0 0
egg | 1 large 50 | 72 6.3 4.8 0.4 0.2 0 1.6 71
hard boiled egg | 1 large 50 | 78 6.3 5.3 0.6 0.6 0 1.6 62
fried egg | 1 large 46 | 90 6.3 6.8 0.4 0.2 0 2 95
mushrooms | 1 cup 156 | 44 3.4 0.7 8.3 3.7 3.4 0.1 3
onion | 1 medium 110 | 44 1.2 0.1 10.3 4.7 1.9 0 4
peanuts | 1 oz 28 | 161 7.3 14 4.6 1.3 2.4 1.9 5
pecans | 1 oz 28 | 196 2.6 20.4 3.9 1.1 2.7 1.8 0
baked potato | 1 medium 173 | 161 4.3 0.2 36.6 2 3.8 0.1 17
raisins | 1 small box 43 | 129 1.3 0.2 34 25.4 1.6 0 5
walnuts | 1 oz 28 | 185 4.3 18.5 3.9 0.7 1.9 1.7 1
chocolate chip cookie | 1 cookie 30 | 148 1.5 7.4 19.6 9.9 0.7 3.5 93
donut | 1 donut 64 | 269 3.7 14.7 31.8 15 0.9 5.8 257
muffin | 1 medium 113 | 424 6.1 21 53.1 31 1.5 3.7 379
slice #d6a860
bagel | 1 bagel 105 | 277 11 1.4 55 6 2.3 0.4 561
baguette | 1 slice 64 | 174 7.5 1.6 33.2 1.6 1.5 0.4 384
corn tortilla | 1 tortilla 24 | 52 1.4 0.7 10.7 0.2 1.5 0.1 11
croissant | 1 medium 57 | 231 4.7 12 26.1 6.4 1.5 6.6 266
english muffin | 1 muffin 57 | 132 5.1 1 25.5 2 2 0.3 246
french toast | 1 slice 65 | 149 5 7 16.3 4 0.7 1.8 311
pancakes | 2 pancakes 76 | 173 4.9 7.4 21.5 5 1 1.6 334
pita bread | 1 large 60 | 165 5.5 0.7 33.4 0.8 1.3 0.1 322
rye bread | 1 slice 32 | 83 2.7 1.1 15.5 1.2 1.9 0.2 193
sourdough bread | 1 slice 59 | 160 6.4 1.4 30.6 2.7 1.3 0.3 355
flour tortilla | 1 tortilla 49 | 146 3.8 3.6 24.4 1 1.7 1.3 360
waffle | 1 waffle 75 | 218 5.9 10.6 24.7 4 1 2.1 383
white bread | 1 slice 29 | 77 2.6 1 14.3 1.6 0.8 0.2 142
whole wheat bread | 1 slice 32 | 81 4 1.1 13.8 1.4 1.9 0.2 144
cheese pizza | 1 slice 107 | 285 12.2 10.4 35.7 3.8 2.5 4.8 640
slice #eecb5c
brie | 1 oz 28 | 95 5.9 7.9 0.1 0.1 0 4.9 178
butter | 1 tbsp 14 | 102 0.1 11.5 0 0 0 7.3 91
cream cheese | 1 tbsp 15 | 51 0.9 5 0.8 0.5 0 2.9 47
feta cheese | 1 oz 28 | 75 4 6 1.2 1.2 0 3.8 260
mozzarella | 1 oz 28 | 85 6.3 6.3 0.6 0.3 0 3.7 138
parmesan | 1 tbsp 5 | 21 1.4 1.4 0.7 0 0 0.8 90
pineapple | 1 cup 165 | 83 0.9 0.2 21.7 16.3 2.3 0 2
corn on the cob | 1 ear 103 | 99 3.5 1.5 21.6 4.7 2.5 0.2 1
bowl #d9b98a
apple cinnamon oatmeal | 1 packet 43 | 157 3.3 1.8 32.8 12 2.7 0.3 165
basmati rice | 1 cup 163 | 210 4.4 0.5 45.6 0.1 0.7 0.1 5
couscous | 1 cup 157 | 176 6 0.3 36.5 0.2 2.2 0 8
mashed potatoes | 1 cup 210 | 237 3.9 8.9 35.3 3 3.2 2.2 666
muesli | 1 cup 85 | 289 8.2 4.1 66.2 26.4 6.2 0.7 196
overnight oats | 1 cup 230 | 310 13 8 47 14 7 1.8 95
popcorn | 3 cups 24 | 93 3.1 1.1 18.7 0.2 3.5 0.2 2
quinoa | 1 cup 185 | 222 8.1 3.6 39.4 1.6 5.2 0.4 13
ramen | 1 bowl 500 | 440 22 16 52 5 3.4 5.6 1760
spaghetti | 1 cup 140 | 221 8.1 1.3 43.2 0.8 2.5 0.2 1
fried rice | 1 cup 198 | 333 12.5 12.3 41.8 1.6 1.4 2.3 822
potato chips | 1 oz 28 | 152 2 9.8 15 0.1 1.4 3.1 149
bowl #c8584a
chicken curry | 1 cup 235 | 293 28 15.5 10.6 4 2.4 3.2 1035
chili | 1 cup 256 | 287 14.6 14 30.5 3 11.3 6 1336
minestrone | 1 cup 241 | 82 4.3 2.5 11.2 2 1 0.6 911
tomato soup | 1 cup 244 | 85 2 1.9 16.9 9.7 0.5 0.4 695
salsa | 2 tbsp 32 | 9 0.5 0.1 2.1 1.3 0.6 0 228
kidney beans | 0.5 cup 89 | 112 7.7 0.4 20.2 0.3 5.7 0.1 1
bowl #87a85b
black beans | 0.5 cup 86 | 114 7.6 0.5 20.4 0.3 7.5 0.1 1
caesar salad | 1 bowl 220 | 360 10 30 14 3 3.2 6.2 760
chickpeas | 0.5 cup 82 | 134 7.3 2.1 22.5 3.9 6.2 0.2 6
edamame | 1 cup 155 | 188 18.4 8.1 13.8 3.4 8 1 9
greek salad | 1 bowl 250 | 265 7 22 12 7 3.6 6.9 680
guacamole | 0.25 cup 60 | 91 1.2 8.2 5 0.4 3.7 1.2 215
lentils | 1 cup 198 | 230 17.9 0.8 39.9 3.6 15.6 0.1 4
lentil soup | 1 cup 248 | 186 9.3 3.5 30.4 5 7.9 0.7 680
poke bowl | 1 bowl 450 | 610 34 18 76 11 6 3 1320
chicken burrito bowl | 1 bowl 520 | 665 43 22 73 5 13 7 1590
bowl #e9e3d3
cottage cheese | 1 cup 226 | 206 23.5 9.7 7.6 6 0 3.9 764
plain yogurt | 1 cup 245 | 149 8.5 8 11.4 11.4 0 5.1 113
rice pudding | 1 cup 226 | 268 7.3 4.8 48.7 34 0.7 2.8 222
sour cream | 2 tbsp 24 | 48 0.6 4.7 1.1 0.8 0 2.4 19
vanilla ice cream | 0.5 cup 66 | 137 2.3 7.3 15.6 14 0.5 4.5 53
plate #c98b5a
bacon | 2 slices 16 | 86 5.9 6.7 0.2 0 0 2.2 338
beef steak | 4 oz 113 | 275 31 16 0 0 0 6.2 66
chicken nuggets | 6 pieces 96 | 285 14.6 18.8 14.4 0.4 0.9 3.6 535
chicken thigh | 1 thigh 116 | 208 28.6 9.5 0 0 0 2.7 123
chicken wings | 4 wings 136 | 391 36.6 26 0 0 0 7.3 112
chicken caesar wrap | 1 wrap 280 | 620 34 33 47 4 3.4 8.4 1380
chicken tikka masala | 1 cup 240 | 320 26 18 14 8 2.6 7.6 890
ground beef | 4 oz 113 | 287 29 18 0 0 0 7 96
ham | 2 slices 56 | 91 9.3 4.8 2.1 0 0.7 1.7 730
lasagna | 1 piece 215 | 336 19.6 14.7 31 6 2.9 7.4 833
meatballs | 3 meatballs 85 | 172 12.4 10.4 6.9 1.8 0.9 3.8 412
pork chop | 1 chop 145 | 294 35 16 0 0 0 5.5 78
sausage | 1 link 75 | 229 14.5 18.4 1.1 0.7 0 6.4 580
turkey breast | 3 oz 85 | 125 25.6 1.8 0 0 0 0.5 84
beef taco | 1 taco 102 | 226 8.9 12.7 20 1 2.7 4.6 397
burrito | 1 burrito 310 | 640 27 24 79 4 10 9 1450
macaroni and cheese | 1 cup 200 | 376 16 17.6 38 8 2.2 7 884
grilled cheese sandwich | 1 sandwich 119 | 378 14.4 22.6 29 5 1.3 11.8 782
plate #e79a83
salmon | 4 oz 113 | 233 25 14 0 0 0 2.7 69
shrimp | 3 oz 85 | 84 20.4 0.2 0.2 0 0 0.1 94
smoked salmon | 3 oz 85 | 99 15.5 3.7 0 0 0 0.8 571
tuna | 1 can 165 | 191 42.1 1.4 0 0 0 0.4 408
tuna salad | 0.5 cup 103 | 192 16.4 9.5 9.7 5 0 1.6 412
cod | 4 oz 113 | 119 25.8 1 0 0 0 0.2 88
sushi roll | 8 pieces 240 | 350 14 7 58 8 3.6 1.4 890
glass #8a5a3a
cappuccino | 1 cup 240 | 74 4.1 4 5.8 5.6 0 2.3 60
espresso | 1 shot 30 | 3 0 0.1 0.5 0 0 0 4
hot chocolate | 1 cup 250 | 193 8.8 5.8 26.6 24.2 2.5 3.6 110
iced tea | 12 fl oz 355 | 4 0 0 1.1 0 0 0 11
latte | 12 fl oz 360 | 150 10 6 15 14 0 3.5 140
red wine | 5 fl oz 147 | 125 0.1 0 3.8 0.9 0 0 6
glass #efe9dc
almond milk | 1 cup 240 | 39 1 2.9 3.4 2.1 0.5 0.2 170
milk | 1 cup 244 | 149 7.7 7.9 11.7 12.3 0 4.6 105
oat milk | 1 cup 240 | 120 3 5 16 7 2 0.5 100
skim milk | 1 cup 245 | 83 8.3 0.2 12.2 12.5 0 0.1 103
soy milk | 1 cup 243 | 105 6.3 3.6 12 8.9 0.5 0.5 115
glass #e6b542
beer | 12 fl oz 356 | 153 1.6 0 12.6 0 0 0 14
green smoothie | 16 fl oz 470 | 240 5 3 52 36 7 0.5 90
honey | 1 tbsp 21 | 64 0.1 0 17.3 17.2 0 0 1
lemonade | 1 cup 248 | 99 0.2 0.1 26 25 0 0 10
maple syrup | 1 tbsp 20 | 52 0 0 13.4 12.1 0 0 2
olive oil | 1 tbsp 14 | 119 0 13.5 0 0 0 1.9 0
`;

/**
 * Keyed by the names as FOODS spells them, capitals included, because the lookup uses the name
 * before it is lowered. The `undefined` in the type makes the compiler ask for a fallback where a
 * name has no entry.
 */
const PICTURES: { [name: string]: Picture | undefined } = {
  Banana: { shape: 'long', color: '#eecb5c' },
  'Greek yogurt': { shape: 'bowl', color: '#e9e3d3' },
  Blueberries: { shape: 'round', color: '#5a6fae' },
  Avocado: { shape: 'round', color: '#7fa650' },
  Apple: { shape: 'round', color: '#d94f45' },
  'Black coffee': { shape: 'glass', color: '#6b4630' },
  'Orange juice': { shape: 'glass', color: '#e8973a' },
  Cola: { shape: 'glass', color: '#4d2e22' },
};
/**
 * The fallback for an entry of FOODS without a picture of its own, and the starting value for rows
 * that would stand ahead of the first heading.
 */
const PLATE: Picture = { shape: 'plate', color: '#d6a860' };

/**
 * The order of the lines matters here: a row moved below another heading gets another picture.
 */
function readTable(): CommonFood[] {
  let picture = PLATE;
  const foods: CommonFood[] = [];
  // trim takes off the line breaks next to the backticks, which would otherwise be read as
  // headings.
  for (const line of TABLE.trim().split('\n')) {
    const [name = '', serving, nutrients] = line.split(' | ');
    // A heading has no second column, so the whole line is split instead: "round #d94f45" gives
    // "round" and ["#d94f45"]. The serving "12 fl oz 355" gives "12" and ["fl", "oz", "355"].
    const [first = '', ...rest] = (serving ?? name).split(' ');
    if (!serving || !nutrients) {
      // A new object, not a change to the old one, since the foods already pushed still refer to
      // that.
      picture = { shape: first as Shape, color: rest.join('') };
      continue;
    }
    // This has to run before the unit is joined: it takes the grams off the end, so that "fl oz"
    // remains, however many words the unit has.
    const massGrams = Number(rest.pop());
    const macros = readNutrients(nutrients);
    foods.push({ name, quantity: Number(first), unit: rest.join(' '), massGrams, macros, picture });
  }
  return foods;
}

const fromMeals: [string, Food][] = Object.entries(FOODS);

/** Foods in general, among them all that the sample members have found there before. */
export const COMMON_FOODS: CommonFood[] = [
  ...fromMeals
    .filter(([, { from }]) => from === 'database')
    .map(([name, food]) => ({ ...food, name: name.toLowerCase(), picture: PICTURES[name] ?? PLATE })),
  ...readTable(),
];
