import { chromium } from 'playwright-core';

import { findChromium } from '../scripts/chromium.mjs';
import { serve } from '../scripts/serve.mjs';
import { startStandIn } from '../stand-in/startStandIn.ts';

/** Opens the built app at phone size, with a stand-in of its own behind the address that the build was given. */
export async function openApp(standInOptions, browserArgs = []) {
  const standIn = await startStandIn(standInOptions);
  const server = await serve('dist/web');
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: [
      `--host-resolver-rules=MAP stand-in.test ${new URL(standIn.url).host}`,
      '--disable-quic',
      '--no-first-run',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      ...browserArgs,
    ],
  });
  const context = await browser.newContext({
    baseURL: `http://localhost:${server.address().port}`,
    viewport: { width: 412, height: 915 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    timezoneId: 'America/New_York',
  });
  const page = await context.newPage();
  const errors = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto('/');
  return {
    page,
    server,
    standIn,
    /** What the page threw and nobody caught. */
    errors,
    async close() {
      await browser.close();
      server.closeAllConnections();
      server.close();
      await standIn.close();
    },
  };
}
