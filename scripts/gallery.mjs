// Takes a picture of each section of the gallery, for people to look at when a shared piece changes.
import { mkdir } from 'node:fs/promises';

import { openApp } from '../e2e/openApp.mjs';
import { buildApp } from './buildApp.mjs';

const FOLDER = 'dist/gallery';
const TALLEST = 16_000;

buildApp();
const { page, close } = await openApp();
await mkdir(FOLDER, { recursive: true });
for (const theme of ['dark', 'light']) {
  for (const width of [360, 430]) {
    await page.setViewportSize({ width, height: 800 });
    await page.goto(`/gallery?theme=${theme}`);
    const sections = page.getByTestId(/^gallery\.section\./);
    await sections.first().waitFor();
    // The whole page at once, so that nothing is cut off.
    await page.setViewportSize({ width, height: TALLEST });
    for (const name of await sections.allTextContents()) {
      await page.getByTestId(`gallery.section.${name}`).click();
      await page.waitForTimeout(500); // for what moves
      const file = `${name.toLowerCase().replaceAll(' ', '-')}-${theme}-${width}.png`;
      await page.getByTestId(`gallery.${name}`).screenshot({ path: `${FOLDER}/${file}` });
    }
  }
}
await close();
console.log(`The pictures lie in ${FOLDER}.`);
