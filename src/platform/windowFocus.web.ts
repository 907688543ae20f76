// A browser puts the focus on a window when it opens, and after a key press draws a ring around all of it.
const style = document.createElement('style');
style.textContent = '[role=dialog]:focus-visible, [aria-modal=true]:focus-visible { outline: none; }';
document.head.append(style);

export {};
