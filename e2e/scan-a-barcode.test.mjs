/*
 * Gives the browser a video of a barcode as its camera and checks that the product it stands for
 * goes into the meal. The video has to be written before the browser starts, because its path is a
 * launch argument.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';

import { writeBarcodeVideo } from './barcodeVideo.mjs';
import { dismissAlarms } from './dismissAlarms.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const folder = mkdtempSync(join(tmpdir(), 'barcode-'));
const video = join(folder, 'yogurt.y4m');
writeBarcodeVideo(video, '850900011329');
/**
 * The flags grant the camera without a prompt and play the file in place of a real device.
 */
const app = await openApp({}, [
  '--use-fake-ui-for-media-stream',
  '--use-fake-device-for-media-stream',
  `--use-file-for-fake-video-capture=${video}`,
]);
after(async () => {
  // The browser reads from the video, so it is closed before the folder is removed.
  await app.close();
  rmSync(folder, { recursive: true });
});
const { page, errors } = app;

test('the camera reads a barcode, and its product joins the meal', async () => {
  await signIn(page);
  await dismissAlarms(page);
  await page.getByTestId('Logging-tab').click();
  await page.getByTestId(/barcodeButton/).click();
  await page.getByText('Greek Yogurt, Blueberry').first().waitFor();
  await page.getByRole('button', { name: 'Add to meal' }).click();
  await page.getByText(/^Added Greek Yogurt/).waitFor();
  assert.deepEqual(errors, []);
});
