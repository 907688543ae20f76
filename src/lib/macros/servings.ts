/** A unit that the member can switch an item to. */
export interface ServingUnit {
  unitName: string;
  /** Grams in one of it. */
  value: number;
}

export interface ServingSize {
  unitName: string;
  quantity: number;
}

interface StandardServing {
  servingUnitName: string;
  servingMassGrams?: number | null;
  servingAmount: number;
  /** What else the food database knows: the grams in so many of a unit. */
  altMeasures?: readonly { measure?: string | null; qty: number; serving_weight: number }[] | null;
}

interface ServingConversionData {
  servingSizes: ServingSize[];
  servingUnits: ServingUnit[];
  correctedServingAmount: number;
}

const MASS_UNITS = [
  { unitName: 'g', value: 1 },
  { unitName: 'oz', value: 28.3495 },
  { unitName: 'lb', value: 453.592 },
  { unitName: 'kg', value: 1000 },
];

/** How many of a unit make one of another. */
const VOLUMES = new Map([
  ['tsp', { tbsp: 3, cup: 48, 'fl oz': 6 }],
  ['tbsp', { tsp: 0.333333, cup: 16, 'fl oz': 2 }],
  ['fl oz', { tsp: 0.166667, tbsp: 0.5, cup: 8 }],
  ['cup', { tsp: 0.0208333, tbsp: 0.0625, 'fl oz': 0.125 }],
]);
const VOLUME_SIZES = ['tsp', 'tbsp', 'fl oz', 'cup'];

const OTHER_NAMES = new Map([
  ['gram', 'g'],
  ['grams', 'g'],
  ['ounce', 'oz'],
  ['ounces', 'oz'],
  ['fluid ounce', 'fl oz'],
  ['fl. oz', 'fl oz'],
  ['fluid ounces', 'fl oz'],
  ['teaspoon', 'tsp'],
  ['teaspoons', 'tsp'],
  ['tablespoon', 'tbsp'],
  ['tablespoons', 'tbsp'],
  ['cups', 'cup'],
]);

/** Pounds and kilograms are known by exactly one name. */
function standardName(name: string): string {
  const lower = name.toLowerCase();
  const standard = OTHER_NAMES.get(lower) ?? lower;
  return standard === 'lb' || standard === 'kg' ? name : standard;
}

export const isGramUnit = (name?: string | null): boolean => !!name && standardName(name) === 'g';

/** A typed weight in grams. A millilitre counts as a gram; an unknown unit leaves the number as it is. */
export function calculateMassGrams(value: number | string, unit: string): number {
  const amount = typeof value === 'number' ? value : parseFloat(value.replace(',', '.'));
  if (unit === 'mg') return amount / 1000;
  return amount * (MASS_UNITS.find(({ unitName }) => unitName === unit)?.value ?? 1);
}

/** The units in which a food can be logged, worked out from its standard serving. */
export function getServingConversionDataFromStandardServing({
  altMeasures,
  servingAmount,
  servingMassGrams: mass,
  servingUnitName: unitName,
}: StandardServing): ServingConversionData {
  // Some sources write a serving of 100 g as one "g" that weighs 100 g.
  const correctedServingAmount = mass && isGramUnit(unitName) ? mass : servingAmount;
  const gramsPerUnit = mass ? mass / (correctedServingAmount || 1) : 0;
  const build = altMeasures?.length ? withMeasures(altMeasures) : fromServingAlone;
  return { ...build(unitName, gramsPerUnit, correctedServingAmount), correctedServingAmount };
}

type Lists = Pick<ServingConversionData, 'servingSizes' | 'servingUnits'>;

/** The sizes are products, not shares: 100 g give 2834.95 oz. Stored items hold them so, and no screen reads them. */
const sizeOf = ({ unitName, value }: ServingUnit, amount: number) => ({ unitName, quantity: amount * value });

function fromServingAlone(unitName: string, gramsPerUnit: number, amount: number): Lists {
  const servingSizes = [{ unitName, quantity: 1 }];
  if (!gramsPerUnit) return { servingSizes, servingUnits: [{ unitName, value: 1 }] };
  const standard = standardName(unitName);
  const volumes = Object.entries(VOLUMES.get(standard) ?? {}).map(([name, value]) => ({
    unitName: name,
    value,
  }));
  const byGrams = MASS_UNITS.filter((mass) => mass.unitName !== standard);
  // A food whose own unit is pounds or kilograms has that size twice, as in all stored lists.
  const sizesByGrams = MASS_UNITS.filter((mass) => mass.value > 100 || byGrams.includes(mass));
  const sizesByVolume = VOLUME_SIZES.flatMap((name) => volumes.filter((volume) => volume.unitName === name));
  return {
    servingSizes: [
      ...servingSizes,
      ...[...sizesByGrams, ...sizesByVolume].map((unit) => sizeOf(unit, amount)),
    ],
    servingUnits: [
      { unitName, value: gramsPerUnit },
      ...volumes.map((volume) => ({ ...volume, value: volume.value * gramsPerUnit })),
      ...byGrams,
    ],
  };
}

const withMeasures =
  (measures: NonNullable<StandardServing['altMeasures']>) =>
  (unitName: string, gramsPerUnit: number, amount: number): Lists => {
    const servingSizes: ServingSize[] = [];
    const servingUnits: ServingUnit[] = [];
    for (const { measure, qty, serving_weight: grams } of measures) {
      const name = measure?.toLowerCase().trim() ?? '';
      servingSizes.push({ unitName: name, quantity: qty });
      if (grams > 0) servingUnits.push({ unitName: name, value: grams / qty });
    }
    if (!gramsPerUnit) return { servingSizes, servingUnits };
    const isOwn = (unit: { unitName: string }) => unit.unitName === unitName;
    if (!servingUnits.some(isOwn)) servingUnits.push({ unitName, value: gramsPerUnit });
    if (!servingSizes.some(isOwn)) servingSizes.push({ unitName, quantity: 1 });
    for (const mass of MASS_UNITS) {
      if (servingUnits.some((unit) => standardName(unit.unitName) === mass.unitName)) continue;
      servingUnits.push(mass);
      servingSizes.push(sizeOf(mass, amount));
    }
    return { servingSizes, servingUnits };
  };
