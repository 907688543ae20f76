/** As on the phone, the way back first belongs to a window that lies over the screens, such as a menu. */
const isUnderWindow = () => document.querySelector('[role=dialog][aria-modal=true]') !== null;

/** In a browser Escape takes the place of the phone's way back. */
export function onBackPress(listener: () => boolean): () => void {
  const press = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || isUnderWindow() || !listener()) return;
    event.stopPropagation();
    // Else the browser closes the question that the listener has just asked.
    event.preventDefault();
  };
  document.addEventListener('keydown', press, true);
  return () => document.removeEventListener('keydown', press, true);
}
