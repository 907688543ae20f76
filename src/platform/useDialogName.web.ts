import { useEffect } from 'react';

import type * as phone from './useDialogName';

/** What stands in for a title that is not marked as one. */
const TITLES = '[role=heading], h1, h2, h3, h4, [dir=auto]';

export const useDialogName: typeof phone.useDialogName = (content, name) => {
  // After each render: the window's content can come later than whoever names it.
  useEffect(() => {
    const node: unknown = content.current;
    if (!(node instanceof HTMLElement)) return;
    const tell = () => {
      const titles = [...node.querySelectorAll(TITLES)];
      const title = titles.find((one) => one.role === 'heading' || /^H\d$/.test(one.tagName)) ?? titles[0];
      const text = name ?? title?.textContent;
      if (text) node.closest('[aria-modal=true]')?.setAttribute('aria-label', text);
    };
    tell();
    // Its title may come later, or change.
    const changes = new MutationObserver(tell);
    changes.observe(node, { characterData: true, childList: true, subtree: true });
    return () => changes.disconnect();
  });
};
