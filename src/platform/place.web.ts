import type { InitialState } from '@react-navigation/native';

const KEY = 'place';

interface Kept {
  address: string;
  place?: InitialState;
}

/** The screens that were open when this address was reloaded, once. */
export function takeKeptPlace(): InitialState | undefined {
  const kept: Kept | null = JSON.parse(sessionStorage.getItem(KEY) ?? 'null');
  sessionStorage.removeItem(KEY);
  return kept?.address === window.location.href ? kept.place : undefined;
}

/** An address alone does not tell what lies below a screen, nor all of what the screen was given. */
export function keepPlaceOverReload(getPlace: () => InitialState | undefined): () => void {
  const keep = () => {
    const kept: Kept = { address: window.location.href, place: getPlace() };
    sessionStorage.setItem(KEY, JSON.stringify(kept));
  };
  window.addEventListener('pagehide', keep);
  return () => window.removeEventListener('pagehide', keep);
}
