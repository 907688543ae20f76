/** In a browser Escape takes the place of the phone's way back. */
export function onBackPress(listener: () => boolean): () => void {
  const press = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !listener()) return;
    event.stopPropagation();
    // Else the browser closes the question that the listener has just asked.
    event.preventDefault();
  };
  document.addEventListener('keydown', press, true);
  return () => document.removeEventListener('keydown', press, true);
}
