/*
 * Writes the sample foods and products as records of an outside food database. Search hits and
 * whole records share describe for name, serving and picture, and wholeProduct lays the brand's
 * fields over wholeRecord. Products go through the same functions as common foods, so they must
 * carry the same fields.
 */
import { COMMON_FOODS, type CommonFood, roundTo } from './sample/commonFoods';
import { pictureAddress } from './sample/foodPicture';
import type { Product } from './sample/products';

// How the outside food database writes its foods.

const GRAMS_IN_OUNCE = 28.3495;

/**
 * The number in hex, filled up with zeros to 22 digits behind the prefix: barcode 255 gives 5f,
 * twenty zeros and ff.
 */
export const idOf = ({ barcode }: Product) => `5f${BigInt(barcode).toString(16).padStart(22, '0')}`;

function describe(food: CommonFood, address: string) {
  return {
    food_name: food.name,
    serving_unit: food.unit,
    serving_qty: food.quantity,
    photo: { thumb: pictureAddress(food.picture, address) },
  };
}

/**
 * tag_id is the place in COMMON_FOODS counted from 1, so reordering that list changes the ids.
 * indexOf compares by identity: a copy of a food would get 0.
 */
export const commonHit = (food: CommonFood, address: string) => ({
  ...describe(food, address),
  tag_name: food.name,
  tag_id: String(COMMON_FOODS.indexOf(food) + 1),
  locale: 'en_US',
});

export const brandedHit = (product: Product, address: string) => ({
  ...describe(product, address),
  nix_item_id: idOf(product),
  brand_name: product.brand,
  brand_name_item_name: `${product.brand} ${product.name}`,
  nf_calories: product.macros.calories,
  locale: 'en_US',
});

/**
 * serving_weight is the weight in grams of qty units, not of one unit: 100 g weigh 100 and 1 ounce
 * 28.3495.
 */
export const measures = ({ massGrams, quantity, unit }: CommonFood) => [
  { measure: unit, qty: quantity, serving_weight: massGrams, seq: 1 },
  { measure: 'g', qty: 100, serving_weight: 100, seq: null },
  { measure: 'wt. oz', qty: 1, serving_weight: GRAMS_IN_OUNCE, seq: null },
];

export function wholeRecord(food: CommonFood, address: string, servings = 1) {
  // Multiplies before it rounds, so that the rounding error does not grow with the servings.
  const times = (amount: number) => roundTo(2)(amount * servings);
  const { macros } = food;
  // The scaled serving_qty must come after the spread, or the plain quantity from describe would
  // win.
  return {
    ...describe(food, address),
    serving_qty: times(food.quantity),
    serving_weight_grams: times(food.massGrams),
    nf_calories: times(macros.calories),
    nf_protein: times(macros.protein),
    nf_total_fat: times(macros.fat),
    nf_saturated_fat: times(macros.saturatedFat),
    nf_total_carbohydrate: times(macros.carbs),
    nf_dietary_fiber: times(macros.fiber),
    nf_sugars: times(macros.sugar),
    nf_sodium: times(macros.sodium),
    full_nutrients: [
      { attr_id: 645, value: times(macros.monounsaturatedFat) },
      { attr_id: 646, value: times(macros.polyunsaturatedFat) },
    ],
  };
}

export const wholeProduct = (product: Product, address: string) => ({
  ...wholeRecord(product, address),
  brand_name: product.brand,
  nix_item_id: idOf(product),
  nf_ingredient_statement: `${product.ingredients}.`,
  alt_measures: null,
});
