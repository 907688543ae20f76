/*
 * Answers calls under /food-database/ from the sample foods and products and keeps no state
 * between them. A call that it doesn't serve gets undefined, which lets the next service look at
 * it; otherwise the returned `answer` does the work later. Photos are drawn from what their path
 * says, and the other operations are looked up by method and path. Instant search runs `search`
 * over foods and products, while free text goes to `findInText`, which cuts it into parts and runs
 * the same `search` on each.
 */
import { brandedHit, commonHit, idOf, measures, wholeProduct, wholeRecord } from '../foodRecords';
import { COMMON_FOODS, type CommonFood, type Picture, type Shape } from '../sample/commonFoods';
import { foodPicture } from '../sample/foodPicture';
import { PRODUCTS } from '../sample/products';
import type { Answer, CreateService } from '../service';

const MOST_HITS = 20;
const NOT_FOUND: Answer = { status: 404, body: { message: 'resource not found' } };

const wordsOf = (text: string) => text.toLowerCase().match(/[a-z\d%]+/g) ?? [];
/**
 * Only the query loses its plural: "eggs" becomes "egg", which still begins "eggs" in a name. The
 * two characters required before the "s" leave a word such as "is" alone.
 */
const singular = (word: string) => word.replace(/(?<=..)s$/, '');

/** Each word of the query must begin one of the food's; the last one may not be typed to its end yet. */
function search<Food extends CommonFood>(foods: Food[], query: string, textOf: (food: Food) => string) {
  const asked = wordsOf(query).map(singular);
  // `every` is true for an empty list, so without this line a blank query would match all foods.
  if (!asked.length) return [];
  const found = foods.filter((food) => {
    const words = wordsOf(textOf(food));
    // The order of the words doesn't matter: "br turkey" finds "turkey breast" as well as "turkey
    // br" does.
    return asked.every((part) => words.some((word) => word.startsWith(part)));
  });
  // The closest name has the fewest further letters.
  return found.sort((a, b) => a.name.length - b.name.length).slice(0, MOST_HITS);
}

/** What it names when it is asked for the ingredients in a dish. */
const INGREDIENTS = {
  burrito: 'flour tortilla, black beans, ground beef',
  pizza: 'white bread, feta cheese, tomato',
  salad: 'lettuce, tomato, feta cheese',
  sandwich: 'white bread, turkey breast, lettuce',
};

/** "2 bananas and oatmeal": a name, or several with their numbers. */
function findInText(text: string, address: string): object[] {
  const [, dish] = /^(?:common )?ingredients in (.*)$/i.exec(text) ?? [];
  if (dish) {
    const [, known] = Object.entries(INGREDIENTS).find(([name]) => dish.toLowerCase().includes(name)) ?? [];
    // The listed ingredients go through this function once more. They don't begin with
    // "ingredients in", so it calls itself only once.
    return known ? findInText(known, address) : [];
  }
  // The whole text is tried as a name first, so that a name with "and", "with" or a comma in it
  // isn't cut apart.
  const exact = COMMON_FOODS.find(({ name }) => name === text.toLowerCase().trim());
  if (exact) return [{ ...wholeRecord(exact, address), alt_measures: measures(exact) }];
  return text.split(/,|\band\b|\bwith\b/).flatMap((part) => {
    const [, number, name = ''] = /^\s*([\d.]+)?\s*(.*)$/.exec(part) ?? [];
    const [food] = search(COMMON_FOODS, name, (known) => known.name);
    if (!food) return [];
    // The number counts pieces, not servings: for a food whose quantity is 2, "3" gives 1.5
    // servings. Without a number it is one serving.
    const servings = number ? Number(number) / food.quantity : 1;
    return [{ ...wholeRecord(food, address, servings), alt_measures: measures(food) }];
  });
}

/** The outside food database: foods in general, and products with their barcodes. */
export const foodDatabase: CreateService =
  () =>
  ({ body, headers, method, path, query }) => {
    if (!path.startsWith('/food-database/')) return undefined;
    const address = `http://${headers.host}`;
    const photo = /\/photos\/([a-z]+)-([\da-f]{6})\.svg$/.exec(path);
    // A path ending in /photos/bowl-ffaa00.svg gives the shape "bowl" and the color "#ffaa00".
    // This comes before the check of the headers, so a photo needs none of them.
    if (photo) {
      const picture: Picture = { shape: photo[1] as Shape, color: `#${photo[2]}` };
      return { answer: () => ({ type: 'image/svg+xml', body: foodPicture(picture) }) };
    }
    const operation = `${method} ${path.replace('/food-database/v2/', '')}`;
    const text = query.get('query') ?? '';

    const answers: Record<string, () => Answer> = {
      'GET search/instant': () => ({
        body: {
          common:
            query.get('common') === 'false'
              ? []
              : search(COMMON_FOODS, text, ({ name }) => name).map((food) => commonHit(food, address)),
          branded:
            query.get('branded') === 'false'
              ? []
              : search(PRODUCTS, text, ({ brand, name }) => `${brand} ${name}`).map((product) =>
                  brandedHit(product, address),
                ),
        },
      }),
      'GET search/item'() {
        const product = PRODUCTS.find(
          (known) => known.barcode === query.get('upc') || idOf(known) === query.get('nix_item_id'),
        );
        return product ? { body: { foods: [wholeProduct(product, address)] } } : NOT_FOUND;
      },
      'POST natural/nutrients'() {
        const foods = findInText(JSON.parse(body.toString()).query, address);
        return foods.length ? { body: { foods } } : NOT_FOUND;
      },
    };
    const answer = answers[operation];
    if (!answer) return undefined;
    // All three headers must be there and not empty. The result is used only inside `answer`, so a
    // refused call still has its name in the list of requests.
    const isKnown = headers['x-app-id'] && headers['x-app-key'] && headers['x-remote-user-id'];
    return {
      name: `food database: ${operation}`,
      variables: Object.fromEntries(query),
      answer: () => (isKnown ? answer() : { status: 401, body: { message: 'unauthorized' } }),
    };
  };
