/*
 * Expands a compact text table into a flat list of products, one for each pairing of a brand with
 * a kind in a row. This runs once, when the module loads: the table is cut into lines, readLine
 * turns a line into products without barcodes, and a last pass over the whole list derives the
 * barcodes from the positions. On the way withSugar turns the nutrients of the plain kind into
 * those of the flavor, and scaled varies them by brand. Since barcodes hang on positions, a row,
 * brand or kind put in the middle shifts the barcodes after it, while a row added at the end
 * leaves the others alone.
 */
import { type CommonFood, readNutrients, roundTo, type Shape } from './commonFoods';
import type { Nutrients } from './foods';

export interface Product extends CommonFood {
  brand: string;
  /**
   * Kept as a string, because it is an identifier of fixed length and not an amount. It is set
   * last, once the position of the product in the whole list is known.
   */
  barcode: string;
  /**
   * Taken from the row, so the kinds and brands of one row share the same text whatever their
   * flavor.
   */
  ingredients: string;
}

/**
 * What is sold | by whom | in which kinds, each with the sugar that it adds in grams | serving | nutrients of the plain
 * kind | how it is drawn | ingredients.
 */
const TABLE = `
Greek Yogurt | Blue Meadow, Hill Farm, Skyrna | Plain 0, Vanilla 6, Strawberry 8, Blueberry 8, Honey 9, Peach 8 | 1 container 150 | 90 16 0 6 4 0 0 55 | bowl #e9e3d3 | Cultured nonfat milk
Whole Milk Yogurt | Hill Farm | Plain 0, Maple 9, Raspberry 10 | 1 container 170 | 120 7 6 9 9 0 4 85 | bowl #e9e3d3 | Cultured whole milk
Cottage Cheese | Blue Meadow, Hill Farm | Low Fat 0, Pineapple 7 | 0.5 cup 113 | 90 13 2.5 5 4 0 1.5 340 | bowl #e9e3d3 | Cultured skim milk, cream, salt
String Cheese | Blue Meadow | Mozzarella 0, Cheddar 0 | 1 stick 28 | 80 7 6 1 0 0 3.5 200 | long #eecb5c | Milk, cultures, salt, enzymes
Protein Bar | Peakform, Hill Farm, Nutlane | Peanut Butter 0, Chocolate Brownie 2, Cookie Dough 2, Salted Caramel 3, Coconut Almond 1 | 1 bar 60 | 200 20 8 22 2 9 3 200 | pack #8a5a3a | Milk protein isolate, almonds, soluble corn fiber
Protein Shake | Peakform, Vitalune | Vanilla 0, Chocolate 1, Strawberry 1, Coffee 0 | 1 bottle 330 | 160 30 3 4 1 1 0.5 230 | glass #efe9dc | Filtered water, milk protein concentrate
Protein Powder | Peakform, Vitalune | Vanilla 0, Chocolate 1, Unflavored 0 | 1 scoop 32 | 120 24 1.5 3 1 0.5 0.5 130 | pack #d8c7a0 | Whey protein isolate
Granola Bar | Nutlane, Oak and Oat | Oats and Honey 0, Dark Chocolate 2, Peanut 1, Apple Crisp 2 | 1 bar 40 | 180 4 7 26 9 3 1.5 110 | pack #b98d5e | Whole grain oats, sugar, canola oil, honey
Granola | Oak and Oat, Sunmill | Maple Pecan 0, Vanilla Almond 1, Cinnamon Raisin 3 | 0.5 cup 55 | 250 6 10 36 11 4 1.5 60 | bowl #b98d5e | Whole grain oats, cane sugar, sunflower oil
Breakfast Cereal | Sunmill | Honey Rings 9, Bran Flakes 4, Corn Flakes 2, Cinnamon Squares 10 | 1 cup 39 | 130 3 1.5 27 1 3 0 190 | bowl #e6b542 | Whole grain wheat, sugar, salt
Instant Oatmeal | Sunmill, Oak and Oat | Original 0, Maple Brown Sugar 12, Apples and Cinnamon 11 | 1 packet 43 | 110 4 2 19 0 3 0.5 75 | bowl #d9b98a | Whole grain rolled oats, salt
Whole Wheat Bread | Millbrook, Sunmill | 100% Whole Wheat 0, Honey Wheat 2, Seeded 1 | 1 slice 43 | 100 5 1.5 19 1 3 0 170 | slice #b98d5e | Whole wheat flour, water, yeast, salt
Bagels | Millbrook | Plain 0, Everything 0, Cinnamon Raisin 6 | 1 bagel 95 | 250 10 1.5 49 5 2 0.3 430 | slice #d6a860 | Enriched wheat flour, water, yeast
Tortillas | Casa Lunita | Flour 0, Whole Wheat 0, Low Carb 0 | 1 tortilla 45 | 130 4 3 22 1 3 1 320 | slice #e9d9b5 | Wheat flour, water, vegetable oil
Tortilla Chips | Casa Lunita | Sea Salt 0, Lime 0, Blue Corn 0 | 1 oz 28 | 140 2 7 18 0 2 1 115 | pack #e6b542 | Corn, sunflower oil, sea salt
Potato Chips | Crisp Harbor | Sea Salt 0, Barbecue 2, Sour Cream and Onion 1 | 1 oz 28 | 150 2 10 15 0 1 1.5 170 | pack #c8584a | Potatoes, vegetable oil, salt
Crackers | Crisp Harbor, Millbrook | Whole Grain 0, Rosemary 0, Cheddar 0 | 16 crackers 30 | 130 3 5 20 2 3 0.5 230 | pack #d6a860 | Whole grain wheat, canola oil, salt
Peanut Butter | Nutlane, Oak and Oat | Creamy 0, Crunchy 0, Honey Roasted 4 | 2 tbsp 32 | 190 8 16 7 2 2 2.5 110 | round #b98d5e | Roasted peanuts, salt
Almond Butter | Nutlane | Smooth 0, Vanilla 3 | 2 tbsp 32 | 200 7 18 6 1 3 1.5 0 | round #b98d5e | Dry roasted almonds
Mixed Nuts | Nutlane | Lightly Salted 0, Unsalted 0, Honey Roasted 5 | 0.25 cup 30 | 180 6 16 7 1 2 2 45 | round #b98d5e | Almonds, cashews, pecans, walnuts
Dark Chocolate | Cacao Row | 70% 0, 85% -3, Sea Salt 1, Almond 0 | 3 squares 30 | 170 2 13 13 8 3 8 5 | slice #5b3826 | Cocoa mass, cane sugar, cocoa butter
Ice Cream | Blue Meadow, Polar Lane | Vanilla Bean 0, Chocolate 1, Mint Chip 3, Strawberry 0, Cookies and Cream 3 | 0.67 cup 95 | 230 4 14 22 20 0 9 55 | bowl #efe9dc | Cream, skim milk, cane sugar, egg yolks
Oat Milk | Oak and Oat, Vitalune | Original 0, Unsweetened -4, Vanilla 3, Barista 0 | 1 cup 240 | 120 3 5 16 7 2 0.5 100 | glass #efe9dc | Oat base, sunflower oil, sea salt
Almond Milk | Vitalune | Unsweetened 0, Original 7, Vanilla 12 | 1 cup 240 | 30 1 2.5 1 0 1 0 170 | glass #efe9dc | Almond milk, calcium carbonate, sea salt
Orange Juice | Grove Street | No Pulp 0, With Pulp 0, Light -12 | 8 fl oz 240 | 110 2 0 26 22 0 0 0 | glass #e8973a | Orange juice
Sparkling Water | Grove Street | Lime 0, Grapefruit 0, Berry 0 | 12 fl oz 355 | 0 0 0 0 0 0 0 0 | glass #9cc7d6 | Carbonated water, natural flavor
Cola | Fizzby | Classic 0, Cherry 2, Zero -39 | 12 fl oz 355 | 140 0 0 39 39 0 0 45 | glass #4d2e22 | Carbonated water, sugar, caramel color
Cold Brew Coffee | Harbor Roast | Black 0, Vanilla 12, Oat Latte 10 | 11 fl oz 325 | 15 1 0 2 0 0 0 20 | glass #6b4630 | Brewed coffee
Frozen Pizza | Forno Nonna, Millbrook | Four Cheese 0, Pepperoni 0, Margherita 0, Cauliflower Crust -1 | 0.25 pizza 140 | 340 15 15 36 4 2 7 690 | slice #d6784a | Enriched flour, tomatoes, mozzarella
Pasta Sauce | Forno Nonna | Marinara 0, Tomato Basil 1, Arrabbiata 0 | 0.5 cup 125 | 80 2 4 9 6 2 0.5 420 | bowl #c8584a | Tomatoes, olive oil, onions, garlic
Penne | Forno Nonna | Classic 0, Whole Wheat 0, Chickpea 0 | 2 oz 56 | 200 7 1 41 2 3 0 0 | bowl #e6c877 | Durum wheat semolina
Hummus | Casa Lunita, Hill Farm | Classic 0, Roasted Red Pepper 0, Garlic 0 | 2 tbsp 28 | 70 2 5 4 0 1 0.5 130 | bowl #d9b98a | Chickpeas, tahini, lemon juice
Chicken Noodle Soup | Green Ladle | Classic 0, Low Sodium 0 | 1 cup 245 | 110 8 3 13 2 1 0.5 790 | bowl #e6b542 | Chicken stock, chicken, carrots, egg noodles
Lentil Soup | Green Ladle | Classic 0, Curry 1 | 1 cup 245 | 160 9 3 25 3 8 0 590 | bowl #b98d5e | Water, lentils, carrots, celery
Veggie Burger | Green Ladle | Original 0, Black Bean 1 | 1 patty 71 | 130 11 5 12 1 4 0.5 340 | plate #8a6a3a | Vegetables, soy protein, oats
Chicken Nuggets | Hill Farm | Classic 0, Gluten Free 0 | 5 pieces 84 | 190 12 10 13 0 1 2 430 | plate #d6a860 | Chicken breast, wheat flour, canola oil
Turkey Breast | Hill Farm | Oven Roasted 0, Smoked 0, Honey 2 | 2 oz 56 | 60 12 0.5 1 0 0 0 440 | plate #e0b49a | Turkey breast, water, sea salt
Tuna | Harbor Catch | In Water 0, In Olive Oil 0 | 1 can 113 | 120 27 1 0 0 0 0 300 | plate #e79a83 | Skipjack tuna, water, salt
Burrito Bowl | Taqueria Solera | Chicken 0, Steak 0, Veggie 2 | 1 bowl 510 | 680 42 23 76 5 13 7 1540 | bowl #a8713f | Rice, beans, salsa, cheese
Burger | Bun and Barrel | Classic 0, Cheese 1, Double 1, Bacon 1 | 1 burger 220 | 540 28 29 42 8 2 11 920 | plate #a8713f | Beef, bun, lettuce, sauce
French Fries | Bun and Barrel | Small 0, Sweet Potato 8 | 1 order 110 | 320 4 15 42 0 4 2 260 | plate #e6b542 | Potatoes, vegetable oil, salt
Latte | Harbor Roast | Medium 0, Vanilla 18, Pumpkin Spice 25 | 1 medium 470 | 190 13 7 19 17 0 4.5 170 | glass #b98d5e | Milk, espresso
`;

/** Twelve digits, the last of which checks the others. */
function barcodeOf(index: number): string {
  // Eleven digits: four fixed ones and seven that grow by 37 per product, so different positions
  // give different codes. Index 0 gives 85090001021. The length holds as long as index * 37 + 1021
  // fits into seven digits.
  const digits = `8509${String(index * 37 + 1021).padStart(7, '0')}`;
  // Weights alternate 3, 1, 3, 1 from the left, as in UPC-A. For 85090001021 that is 24 + 5 + 0 +
  // 9 + 0 + 0 + 0 + 1 + 0 + 2 + 3 = 44.
  const sum = Array.from(digits).reduce(
    (total, digit, place) => total + Number(digit) * (place % 2 ? 1 : 3),
    0,
  );
  // The check digit fills the sum up to the next multiple of ten: 44 gives 6, so the code is
  // 850900010216. The outer remainder turns a 10 into 0 when the sum is already a multiple of ten;
  // without it the code would get a thirteenth digit.
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

/**
 * Derives a flavor from the plain kind. A negative number of grams stands for a kind with less
 * sugar than the plain one.
 */
function withSugar(plain: Nutrients, grams: number): Nutrients {
  const sugar = Math.max(0, plain.sugar + grams);
  // Taken from the limited value and not from `grams`, so that carbs and calories lose no more
  // sugar than the plain kind has.
  const added = sugar - plain.sugar;
  // Sugar counts as carbs and as 4 calories a gram, and calories are rounded to tens. With 90
  // calories, 6 g more give 114 and so 110. With 140 calories and 39 g of sugar, -39 gives -16,
  // which the lower limit turns into 0. The rounding also applies when nothing is added: 15
  // becomes 20.
  return {
    ...plain,
    sugar,
    carbs: Math.max(0, plain.carbs + added),
    calories: Math.max(0, Math.round((plain.calories + added * 4) / 10) * 10),
  };
}

/** No two brands weigh the same. */
const scaled = (macros: Nutrients, factor: number): Nutrients => ({
  ...macros,
  protein: roundTo(0)(macros.protein * factor),
  fat: roundTo(1)(macros.fat * factor),
  sodium: roundTo(-1)(macros.sodium * factor),
});

/**
 * Reads one row into brands times kinds products: three brands with six kinds make 18. Brands are
 * the outer loop, and this order decides which barcode a product gets.
 */
const readLine = (line: string) => {
  // The separator includes the spaces around the bar, so a column has to be written with both. A
  // column that is missing becomes an empty string.
  const [name = '', brands = '', kinds = '', serving = '', nutrients = '', picture = '', ingredients = ''] =
    line.split(' | ');
  // The first word is the quantity and the last one the grams; what stands between is the unit,
  // which may have several words. "8 fl oz 240" gives 8, "fl oz" and 240.
  const [quantity, ...unit] = serving.split(' ');
  // pop also takes the grams out of `unit`, so it has to run before the words are joined below;
  // otherwise the unit would read "fl oz 240".
  const massGrams = Number(unit.pop());
  const [shape, color = ''] = picture.split(' ');
  return brands.split(', ').flatMap((brand, brandIndex) =>
    kinds.split(', ').map((kind) => {
      // The first group runs up to the last space, so numbers within a flavor stay there: "100%
      // Whole Wheat 0" gives "100% Whole Wheat" and 0, "85% -3" gives "85%" and -3. The sugar has
      // to be a whole number. A kind that does not match gets an empty flavor, and its sugar,
      // carbs and calories become NaN.
      const [, flavor = '', sugar] = /^(.*) (-?\d+)$/.exec(kind) ?? [];
      // The place of the brand in its row sets the factor: 1 for the first, 1.1 for the second,
      // 1.2 for the third. So 20 g of protein become 22 and 24, while calories, carbs, sugar and
      // the mass of the serving stay the same across the brands.
      return {
        name: `${name}, ${flavor}`,
        brand,
        ingredients,
        quantity: Number(quantity),
        unit: unit.join(' '),
        massGrams,
        macros: scaled(withSugar(readNutrients(nutrients), Number(sugar)), 1 + brandIndex / 10),
        picture: { shape: shape as Shape, color },
      };
    }),
  );
};

/** What brands sell and restaurants serve. All of them are made up. */
export const PRODUCTS: Product[] = TABLE.trim()
  .split('\n')
  .flatMap(readLine)
  .map((product, index) => ({ ...product, barcode: barcodeOf(index) }));
