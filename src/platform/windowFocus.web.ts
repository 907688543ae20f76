// A browser puts the focus on a window when it opens, and after a key press draws a ring around all of it.
const style = document.createElement('style');
style.textContent = '[role=dialog]:focus-visible, [aria-modal=true]:focus-visible { outline: none; }';
document.head.append(style);

// The same goes for the ground behind a sheet, which closes it and is the first that can have the focus.
document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  const { clientHeight, clientWidth } = document.documentElement;
  if (target.offsetHeight >= clientHeight && target.offsetWidth >= clientWidth) target.style.outline = 'none';
});

export {};
