import type * as phone from './measureInWindow';

/** A view is an element here. That of a switch is a checkbox, which cannot measure itself. */
export const measureInWindow: typeof phone.measureInWindow = (view, tell) => {
  const element: unknown = view;
  if (!(element instanceof HTMLElement)) return;
  setTimeout(() => {
    const { height, left, top, width } = element.getBoundingClientRect();
    tell(left, top, width, height);
  });
};
