/**
 * Draws the app's bitmaps from their vector sources. `npm run drawings` draws all of them,
 * `npm run drawings plate` those with "plate" in their path. Each is one file, as sharp as the best screens need:
 * a browser would take the smallest of several.
 */
import { writeFileSync } from 'node:fs';

import { chromium } from 'playwright-core';

import { findChromium } from '../chromium.mjs';
import { brand } from './brand.mjs';
import { entryHeaders } from './entryHeaders.mjs';
import { food } from './food.mjs';
import { glp1Program } from './glp1Program.mjs';
import { balcony } from './learn-more/balcony.mjs';
import { dietitian } from './learn-more/dietitian.mjs';
import { jogging } from './learn-more/jogging.mjs';
import { meal } from './learn-more/meal.mjs';
import { pool } from './learn-more/pool.mjs';
import { logIcons } from './logIcons.mjs';
import { answers } from './onboarding/answers.mjs';
import { lake } from './onboarding/lake.mjs';
import { path } from './onboarding/path.mjs';
import { onboardingTasks } from './onboardingTasks.mjs';
import { scoreDetails } from './scoreDetails.mjs';

/**
 * Each key becomes the name of a file, so `balcony` is written to
 * src/images/learn-more/balcony.jpg.
 */
const scenes = { balcony, dietitian, jogging, meal, pool };
/**
 * The scene is spread last, so a `scale` of its own would replace the 1.2. At 1.2, its 900 by 1950
 * comes out as 1080 by 2340 pixels.
 */
const learnMore = Object.entries(scenes).map(([name, scene]) => ({
  file: `src/images/learn-more/${name}.jpg`,
  scale: 1.2,
  ...scene,
}));
const onboarding = [
  { file: 'src/images/onboarding/onboarding-disclaimer.jpg', scale: 1.2, ...lake },
  { file: 'src/images/onboarding/onboarding-all-set.jpg', scale: 1.2, ...path },
  { file: 'src/images/onboarding/onboarding-answers.jpg', scale: 1.5, ...answers },
];
const PICTURES = [
  ...logIcons,
  ...brand,
  ...learnMore,
  ...food,
  ...entryHeaders,
  ...scoreDetails,
  ...onboarding,
  ...onboardingTasks,
  ...glp1Program,
];

/**
 * Without an argument this is the empty string, which every path includes, so all pictures are
 * drawn. Otherwise it matches any part of the path, folders included, and upper and lower case
 * count.
 */
const wanted = process.argv[2] ?? '';
const browser = await chromium.launch({ executablePath: findChromium() });
for (const { file, width, height, scale = 1, svg } of PICTURES.filter((one) => one.file.includes(wanted))) {
  // The viewport is in CSS pixels, and the scale multiplies it: a logo of 236 by 38 at 3 gives a
  // bitmap of 708 by 114.
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  // The drawings carry a viewBox but no size, so the style stretches them over the viewport.
  // Without `margin: 0` the browser's own margin would show as a border.
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block; width: 100%; height: 100vh }</style>${svg}`,
  );
  // JPEG has no transparency. For a PNG the page's white background is left out, so that unpainted
  // parts stay clear.
  const asPhoto = file.endsWith('.jpg');
  writeFileSync(
    file,
    await page.screenshot(asPhoto ? { type: 'jpeg', quality: 88 } : { omitBackground: true }),
  );
  await page.close();
  console.log(file);
}
// The browser is a process of its own and has to be closed once the last picture is written.
await browser.close();
