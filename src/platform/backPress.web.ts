/** In a browser Escape takes the place of the phone's way back. */
export function onBackPress(listener: () => boolean): () => void {
  const press = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && listener()) event.stopPropagation();
  };
  document.addEventListener('keydown', press, true);
  return () => document.removeEventListener('keydown', press, true);
}
