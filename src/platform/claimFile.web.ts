import type * as phone from './claimFile';

const PATIENCE_MS = 500; // a reloaded page gets the file back well before that
const PAUSE_MS = 100;
const claims: Record<symbol, Promise<void> | undefined> = globalThis;

/**
 * A browser lets one page at a time open the database's file. A second tab waits here, and says so, until
 * the first one is closed. The claim belongs to the page, as a hot reload runs this module again.
 */
export const claimFile: typeof phone.claimFile = (name) => (claims[Symbol.for(name)] ??= claim(name));

function claim(name: string): Promise<void> {
  const notice = document.createElement('p');
  notice.textContent = 'Tidera is open in another tab. Close it there to go on here.';
  notice.role = 'alert';
  notice.style.cssText =
    'position:fixed;inset:0;z-index:9;margin:0;padding:40vh 32px;background:#fff;color:#000;font:17px sans-serif';
  return new Promise((resolve) => {
    const ask = () => {
      const patience = setTimeout(() => document.body.append(notice), PATIENCE_MS);
      const stopWaiting = () => {
        clearTimeout(patience);
        notice.remove();
      };
      const hold = () => {
        stopWaiting();
        resolve();
        return new Promise(() => {}); // the browser frees the claim when the page goes
      };
      navigator.locks.request(name, hold).catch(() => {
        // No other tab has it: the page was not ready to ask, as when a link has just opened its window.
        stopWaiting();
        setTimeout(ask, PAUSE_MS);
      });
    };
    ask();
  });
}
