import { useEffect, useId } from 'react';

import type * as phone from './useDialogName';

/** What stands in for a title that is not marked as one. */
const TITLES = '[role=heading], h1, h2, h3, h4, [dir=auto]';

export const useDialogName: typeof phone.useDialogName = (content, name) => {
  const id = useId();
  // Its title may come later, or change.
  useEffect(() => {
    const node: unknown = content.current;
    if (!(node instanceof HTMLElement)) return;
    const dialog = node.closest('[aria-modal=true]');
    if (name !== undefined) return dialog?.setAttribute('aria-label', name);
    const titles = [...node.querySelectorAll(TITLES)];
    const title = titles.find((one) => one.role === 'heading' || /^H\d$/.test(one.tagName)) ?? titles[0];
    if (!title) return;
    title.id ||= id;
    dialog?.setAttribute('aria-labelledby', title.id);
  });
};
