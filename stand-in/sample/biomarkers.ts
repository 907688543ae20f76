/** Values at the visits of Ann, oldest first; nothing where it was not measured, a text where there is no number. */
type Values = readonly (number | string | null)[];

/**
 * One row of the catalogue, with what a marker is called, the scale it is judged on and what was
 * measured. Two pairs of numbers must not be mixed up: range says what counts as normal and may be
 * open at an end, while shown says how far a chart reaches and has a number at both ends. HbA1c
 * has the range [null, 5.6] and is shown from 4 to 7, so its first value of 5.8 lies above the
 * range but still on the chart.
 */
export interface SampleBiomarker {
  /**
   * Tells the markers apart, so it must stay unique when a row is added. The rows write it in
   * lower case with underscores, such as ldl or omega_3_index.
   */
  key: string;
  /**
   * Text to read, which need not resemble the key: bun is called Blood Urea Nitrogen, and
   * magnesium is called RBC Magnesium.
   */
  name: string;
  /**
   * Holds for range, shown and values alike, so a change of unit means converting the three
   * together. Numbers of two rows cannot be compared without it: vitamin_d is in ng/mL, but
   * vitamin_b12 is in pg/mL.
   */
  unit: string;
  /**
   * Keys from BIOMARKER_CATEGORIES, not their names: Metabolic and not Metabolic Health. The type
   * is plain text, so the compiler does not notice a key that has no category. A marker may stand
   * in several, as uric_acid does in Metabolic and Kidney, so the sizes of the categories add up
   * to more than the number of markers.
   */
  categories: string[];
  /** The lab's range for a woman in her forties, either end open. */
  range: readonly [number | null, number | null];
  /** What charts and bars show. */
  shown: readonly [number, number];
  /**
   * The place in the list is the visit, so a gap must be written as null, or later values would
   * slide to an earlier visit. Ferritin has [null, 12, 14]: nothing at the first visit, then 12,
   * then 14. An empty list, as for free_t3, means that no visit measured it. The last entry need
   * not hold the latest value, since lp_a ends with null after 22. Check for a number before
   * reckoning, because apo_e holds the text E3/E3.
   */
  values: Values;
  /**
   * Explains the marker in general and speaks to the reader as you. It does not mention the values
   * of the row, so these can change without touching the text.
   */
  about: string;
}

/**
 * Lets a row be written as a short list of arguments. The categories come as one text and are
 * split at each space, so 'Heart Metabolic' becomes Heart and Metabolic, and a doubled space would
 * leave an empty entry between them. The order of the two pairs needs care: where the range is
 * closed at both ends, as with sodium's [135, 146] and [125, 155], the compiler accepts them the
 * wrong way round.
 */
const marker = (
  key: string,
  name: string,
  unit: string,
  categories: string,
  range: SampleBiomarker['range'],
  shown: SampleBiomarker['shown'],
  values: Values,
  about: string,
): SampleBiomarker => ({ key, name, unit, categories: categories.split(' '), range, shown, values, about });

/**
 * The rows of BIOMARKERS refer to these keys, so renaming one means changing the rows that use it.
 * A key must be a single word, because marker splits the categories at spaces; longer wording
 * belongs in name, as Vitamins & Minerals does for Micronutrients. A new category has no markers
 * until a row names its key.
 */
export const BIOMARKER_CATEGORIES = [
  {
    key: 'Metabolic',
    name: 'Metabolic Health',
    description: 'How well your body takes up and stores sugar. Food, sleep and exercise move these markers.',
  },
  {
    key: 'Heart',
    name: 'Heart Health',
    description: 'Fats and particles in the blood that tell how your arteries will age.',
  },
  {
    key: 'Inflammation',
    name: 'Inflammation',
    description: 'Signs that the body is fighting something, from a cold to lasting stress on the vessels.',
  },
  {
    key: 'Liver',
    name: 'Liver Health',
    description: 'Enzymes and proteins that tell how the liver copes with fat, alcohol and medicines.',
  },
  {
    key: 'Kidney',
    name: 'Kidney Health',
    description: 'How well the kidneys clean the blood and keep its salts in balance.',
  },
  {
    key: 'Blood',
    name: 'Blood Health',
    description: 'The cells of the blood and the iron that they need.',
  },
  {
    key: 'Hormonal',
    name: 'Hormones',
    description: 'Messengers that set energy, mood and the use of fat and muscle.',
  },
  {
    key: 'Micronutrients',
    name: 'Vitamins & Minerals',
    description: 'What food, sun and supplements give you in small amounts.',
  },
];

// prettier-ignore
export const BIOMARKERS: SampleBiomarker[] = [
  marker('a1c', 'HbA1c', '%', 'Metabolic', [null, 5.6], [4, 7], [5.8, 5.8, 5.5],
    'HbA1c is the share of your hemoglobin that carries sugar. It mirrors your average glucose over the past three months.'),
  marker('fasting_glucose', 'Fasting Glucose', 'mg/dL', 'Metabolic', [65, 99], [50, 130], [101, 98, 91],
    'The sugar in your blood after a night without food. A rising value is an early sign that insulin works less well.'),
  marker('fasting_insulin', 'Fasting Insulin', 'uIU/mL', 'Metabolic', [null, 10], [0, 25], [null, 13.4, 10.8],
    'How much insulin your body needs to keep glucose steady at rest. It can rise years before glucose does.'),
  marker('homa_ir', 'HOMA-IR', '', 'Metabolic', [null, 2], [0, 5], [null, 3.2, 2.4],
    'An estimate of insulin resistance, worked out from fasting glucose and fasting insulin.'),
  marker('estimated_average_glucose', 'Estimated Average Glucose', 'mg/dL', 'Metabolic', [null, null], [70, 160], [120, 120, 111],
    'HbA1c written as an average glucose, to compare with what your sensor shows.'),
  marker('uric_acid', 'Uric Acid', 'mg/dL', 'Metabolic Kidney', [2.5, 7], [1, 10], [null, 5.1, 4.7],
    'What is left when the body breaks down purines. High values go along with gout and with insulin resistance.'),
  marker('apo_b', 'ApoB', 'mg/dL', 'Heart', [null, 90], [40, 160], [null, 112, 101],
    'ApoB counts the particles that carry cholesterol into the walls of your arteries. Many consider it the best single marker of heart risk.'),
  marker('ldl', 'LDL Cholesterol', 'mg/dL', 'Heart', [null, 99], [40, 200], [138, 131, 118],
    'Cholesterol on its way to the tissues. What is left over can settle in the arteries.'),
  marker('hdl', 'HDL Cholesterol', 'mg/dL', 'Heart', [50, null], [20, 100], [49, 51, 58],
    'Cholesterol on its way back to the liver. Exercise tends to raise it.'),
  marker('total_cholesterol', 'Total Cholesterol', 'mg/dL', 'Heart', [null, 199], [100, 300], [219, 211, 196],
    'All cholesterol in your blood taken together. ApoB and LDL say more about your risk.'),
  marker('triglycerides', 'Triglycerides', 'mg/dL', 'Heart Metabolic', [null, 149], [30, 300], [162, 148, 98],
    'Fat that travels in the blood. It rises with sugar, alcohol and more energy than you use.'),
  marker('lp_a', 'Lipoprotein(a)', 'nmol/L', 'Heart', [null, 75], [0, 200], [null, 22, null],
    'A particle whose amount is set by your genes. Measuring it once in a lifetime is usually enough.'),
  marker('apo_e', 'ApoE Genotype', '', 'Heart', [null, null], [0, 1], [null, 'E3/E3', null],
    'Your variants of the ApoE gene, which takes part in the transport of fats. E3/E3 is the most common pair.'),
  marker('hs_crp', 'hs-CRP', 'mg/L', 'Inflammation Heart', [null, 1], [0, 5], [null, 1.6, 0.7],
    'A protein that rises with inflammation. A cold or a hard workout can raise it for some days.'),
  marker('homocysteine', 'Homocysteine', 'umol/L', 'Inflammation Heart', [null, 10.4], [2, 20], [null, 9.8, 8.9],
    'An amino acid that builds up when B vitamins are short. High values strain the vessels.'),
  marker('alt', 'ALT', 'U/L', 'Liver', [6, 29], [0, 80], [34, 31, 22],
    'An enzyme that leaks out of strained liver cells, often because of stored fat.'),
  marker('ast', 'AST', 'U/L', 'Liver', [10, 30], [0, 80], [27, 25, 21],
    'An enzyme of liver and muscles. It can rise after hard training.'),
  marker('ggt', 'GGT', 'U/L', 'Liver', [3, 50], [0, 120], [null, 24, 18],
    'An enzyme that answers to alcohol, medicines and trouble in the bile ducts.'),
  marker('albumin', 'Albumin', 'g/dL', 'Liver', [3.6, 5.1], [2.5, 6], [4.4, 4.5, 4.5],
    'The most common protein of the blood, made by the liver.'),
  marker('bilirubin', 'Total Bilirubin', 'mg/dL', 'Liver', [0.2, 1.2], [0, 2.5], [0.6, 0.5, 0.6],
    'What is left of old red blood cells, carried off by the liver.'),
  marker('creatinine', 'Creatinine', 'mg/dL', 'Kidney', [0.5, 0.99], [0.2, 1.8], [0.78, 0.81, 0.8],
    'Waste of your muscles that healthy kidneys carry off at a steady pace.'),
  marker('egfr', 'eGFR', 'mL/min/1.73m²', 'Kidney', [60, null], [30, 130], [98, 93, 94],
    'How much blood your kidneys clean in a minute, estimated from creatinine.'),
  marker('bun', 'Blood Urea Nitrogen', 'mg/dL', 'Kidney', [7, 25], [0, 40], [13, 15, 16],
    'Waste of protein. It rises when you drink little or eat much protein.'),
  marker('sodium', 'Sodium', 'mmol/L', 'Kidney', [135, 146], [125, 155], [140, 139, 140],
    'A salt that keeps the water in your body in balance.'),
  marker('potassium', 'Potassium', 'mmol/L', 'Kidney', [3.5, 5.3], [2.5, 6.5], [4.2, 4.4, 4.3],
    'A salt that heart and muscles need for each beat.'),
  marker('urine_protein', 'Protein in Urine', '', 'Kidney', [null, null], [0, 1], [null, 'Negative', 'Negative'],
    'Healthy kidneys keep protein in the blood, so none should be found.'),
  marker('hemoglobin', 'Hemoglobin', 'g/dL', 'Blood', [11.7, 15.5], [8, 19], [12.9, 12.6, 13.1],
    'The protein in red blood cells that carries oxygen.'),
  marker('hematocrit', 'Hematocrit', '%', 'Blood', [35, 45], [25, 55], [38.8, 38.1, 39.4],
    'The share of your blood that is red blood cells.'),
  marker('white_blood_cells', 'White Blood Cells', 'K/uL', 'Blood', [3.8, 10.8], [1, 15], [6.1, 6.8, 5.9],
    'The cells that defend you. They rise with an infection.'),
  marker('platelets', 'Platelets', 'K/uL', 'Blood', [140, 400], [50, 550], [262, 270, 259],
    'Small cells that close a wound.'),
  marker('ferritin', 'Ferritin', 'ng/mL', 'Blood Micronutrients', [16, 154], [0, 250], [null, 12, 14],
    'Your store of iron. A low one can make you tired long before the blood count changes.'),
  marker('iron', 'Iron', 'ug/dL', 'Blood Micronutrients', [40, 190], [0, 250], [null, 48, 57],
    'The iron that is on its way in the blood. It changes over the day, so read it with ferritin.'),
  marker('tsh', 'TSH', 'mIU/L', 'Hormonal', [0.4, 4.5], [0, 8], [2.3, 2.1, 2],
    'The brain’s order to the thyroid. A high value says that the thyroid is slow.'),
  marker('free_t4', 'Free T4', 'ng/dL', 'Hormonal', [0.8, 1.8], [0.3, 2.8], [null, 1.2, 1.2],
    'The thyroid’s store hormone, as much of it as is free to act.'),
  marker('cortisol', 'Morning Cortisol', 'ug/dL', 'Hormonal', [4, 22], [0, 35], [null, 17.8, 14.2],
    'The hormone that wakes you and readies you for stress. It is highest in the morning.'),
  marker('estradiol', 'Estradiol', 'pg/mL', 'Hormonal', [null, null], [0, 400], [null, 96, 121],
    'The main estrogen. It rises and falls with the cycle, so there is no single normal range.'),
  marker('free_t3', 'Free T3', 'pg/mL', 'Hormonal', [2.3, 4.2], [1, 6], [],
    'The thyroid’s active hormone. It sets how much energy your cells use.'),
  marker('dhea_s', 'DHEA-S', 'ug/dL', 'Hormonal', [19, 231], [0, 400], [],
    'A hormone of the adrenal glands that falls slowly with age.'),
  marker('shbg', 'SHBG', 'nmol/L', 'Hormonal', [17, 124], [0, 180], [],
    'It carries sex hormones in the blood. A low value goes along with insulin resistance.'),
  marker('vitamin_d', 'Vitamin D', 'ng/mL', 'Micronutrients', [30, 100], [0, 120], [21, 24, 38],
    'Made by the skin in the sun and needed by bones, muscles and defence.'),
  marker('vitamin_b12', 'Vitamin B12', 'pg/mL', 'Micronutrients', [200, 1100], [0, 1400], [null, 412, 436],
    'Needed for blood and nerves. It comes from fish, meat, eggs and milk.'),
  marker('folate', 'Folate', 'ng/mL', 'Micronutrients', [5.4, null], [0, 30], [null, 11.2, 14.6],
    'A B vitamin of leafy greens and beans, needed to make new cells.'),
  marker('magnesium', 'RBC Magnesium', 'mg/dL', 'Micronutrients', [4, 6.4], [2, 8], [null, 4.3, 4.9],
    'Magnesium within the red blood cells, which tells more than the one around them.'),
  marker('omega_3_index', 'Omega-3 Index', '%', 'Micronutrients Heart', [8, null], [2, 14], [null, 4.6, 6.3],
    'The share of omega-3 fats in your red blood cells. Two meals of oily fish a week raise it.'),
];
