/*
 * Builds a modal dialog element for each call, with a heading, an optional message and a row of
 * buttons, and shows it over the page. A button, Escape or a click on the backdrop can end it, and
 * all three go through one inner function that calls back to the caller. The dialogs share one
 * style element in the page's head.
 */
import type { AlertButton, AlertOptions } from './alert';

const STYLE = `
  .alert {
    box-sizing: border-box; width: min(320px, calc(100vw - 48px)); max-height: 80vh; padding: 24px 16px 16px;
    border: 1px solid var(--color-glassBorder-edge); border-radius: 24px;
    background: var(--color-background-secondary); color: var(--color-text-primary);
    font: inherit; text-align: center; box-shadow: 0 16px 48px rgb(0 0 0 / 32%);
    outline: none; animation: alert-in 180ms cubic-bezier(0.2, 0.9, 0.3, 1);
  }
  .alert::backdrop { background: rgb(0 0 0 / 48%); animation: alert-fade 180ms ease-out; }
  .alert h2 { margin: 0 8px; font-size: 17px; font-weight: 600; line-height: 22px; }
  .alert p {
    margin: 8px 8px 0; color: var(--color-text-secondary);
    font-size: 15px; line-height: 20px; white-space: pre-line;
  }
  .alert div { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 20px; }
  .alert button {
    flex: 1 1 120px; min-height: 44px; padding: 8px 12px; border: 0; border-radius: 22px; cursor: pointer;
    background: var(--color-buttons-tinted-background); color: var(--color-buttons-tinted-text);
    font: inherit; font-size: 16px; font-weight: 600;
  }
  .alert button[data-style=cancel] { background: var(--color-overlay); color: var(--color-text-primary); }
  .alert button[data-style=destructive] { background: var(--color-overlay); color: var(--color-text-negative); }
  .alert button:active { opacity: 0.6; }
  .alert button:focus-visible { outline: 2px solid var(--color-text-interactive); outline-offset: 2px; }
  @keyframes alert-in { from { opacity: 0; transform: scale(0.94); } }
  @keyframes alert-fade { from { opacity: 0; } }
`;

function make<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '', inside: HTMLElement[] = []) {
  const element = document.createElement(tag);
  // Strings are appended as text nodes, so markup in a title or message shows as plain characters.
  element.append(text, ...inside);
  return element;
}

function addStyleOnce(): void {
  // The id marks the rules as present, so a second alert adds no copy.
  if (document.getElementById('alert-style')) return;
  const style = make('style', STYLE);
  style.id = 'alert-style';
  document.head.append(style);
}

/** A browser has no such window, so the page draws one. It answers as the phone's does. */
export function alert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [],
  { cancelable = false, onDismiss }: AlertOptions = {},
): void {
  addStyleOnce();
  // An empty list counts as none, so there is a button to close with.
  const choices: AlertButton[] = buttons.length ? buttons : [{ text: 'OK' }];
  const answer = (choice?: AlertButton) => {
    // The dialog goes first, so a callback that opens another alert finds this one gone.
    box.remove();
    // A choice without onPress just closes; onDismiss is kept for leaving without any choice.
    if (choice) choice.onPress?.();
    else onDismiss?.();
  };
  const row = choices.map((choice) => {
    const button = make('button', choice.text);
    button.dataset.style = choice.style ?? 'default';
    button.onclick = () => answer(choice);
    return button;
  });
  const box = make('dialog', '', [
    make('h2', title),
    ...(message ? [make('p', message)] : []),
    make('div', '', row),
  ]);
  box.className = 'alert';
  box.autofocus = true; // Else the first button has it, and with it the keyboard's ring.
  box.setAttribute('role', 'alertdialog');
  box.setAttribute('aria-label', title);

  // Escape is the phone's back button: it takes the way out that the window offers.
  box.oncancel = (event) => {
    // The browser would close the dialog itself, with no callback and even where no way out is
    // offered.
    event.preventDefault();
    const wayOut = choices.find(({ style }) => style === 'cancel');
    if (wayOut || cancelable) answer(wayOut);
  };
  // The touch that has opened the window ends with a click, which must not close it.
  let isTouched = false;
  box.onpointerdown = () => {
    isTouched = true;
  };
  box.onclick = ({ target, clientX, clientY }) => {
    const { left, right, top, bottom } = box.getBoundingClientRect();
    const isOutside = clientX < left || clientX > right || clientY < top || clientY > bottom;
    // A click on the backdrop has the dialog as its target. Enter on a button can give a click at
    // 0, 0, which lies outside the box, but its target is the button.
    if (isTouched && target === box && isOutside && cancelable) answer();
  };
  document.body.append(box);
  // showModal throws on an element that is not in the document, so the append comes first.
  box.showModal();
}
