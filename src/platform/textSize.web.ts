import { useSyncExternalStore } from 'react';

const UNTOUCHED_PX = 16;
const listeners = new Set<() => void>();
let size = read();

function read(): number {
  return parseFloat(getComputedStyle(document.documentElement).fontSize) / UNTOUCHED_PX;
}

function update(): void {
  size = read();
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

// The browser tells of no change of its text size, but whoever changes it leaves the page for that.
addEventListener('focus', update);

/** The browser's own text size, read from the size of the page's root. */
export const useTextSize = (): number => useSyncExternalStore(subscribe, () => size);

export function setTextSize(next: number): void {
  document.documentElement.style.fontSize = `${next * UNTOUCHED_PX}px`;
  update();
}
