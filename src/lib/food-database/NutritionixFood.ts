/** What the food database's instant search tells of a food. Only branded products have the brand's fields. */
export interface InstantSearchHit {
  food_name: string;
  serving_qty: number;
  serving_unit?: string | null;
  photo?: { thumb?: string | null } | null;
  /** Foods in general that are the same one share it. */
  tag_id?: string | null;
  brand_name?: string | null;
  brand_name_item_name?: string;
  nix_item_id?: string;
  nf_calories?: number | null;
}

type Amount = number | null | undefined;

/** The food database's whole record of a food. Its nutrients stand in fields of their own and again in a list. */
export interface NutritionixFood {
  food_name: string;
  brand_name?: string | null;
  nix_item_id?: string | null;
  serving_qty: number;
  serving_unit?: string | null;
  serving_weight_grams?: number | null;
  alt_measures?: { measure?: string | null; qty: number; serving_weight: number }[] | null;
  photo?: { thumb?: string | null } | null;
  nf_ingredient_statement?: string | null;
  full_nutrients?: { attr_id: number; value: Amount }[] | null;
  nf_calories?: Amount;
  nf_protein?: Amount;
  nf_total_fat?: Amount;
  nf_total_carbohydrate?: Amount;
  nf_dietary_fiber?: Amount;
  nf_sugars?: Amount;
  nf_added_sugars?: Amount;
  nf_sodium?: Amount;
  nf_cholesterol?: Amount;
  nf_potassium?: Amount;
  nf_saturated_fat?: Amount;
  nf_p?: Amount;
}

/** The grey apple that stands for a food without a picture. */
export const isDefaultNutritionixIconUrl = (url: string): boolean => url.includes('nix-apple-grey.png');
