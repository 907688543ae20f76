import { setBackgroundColorAsync } from 'expo-system-ui';

export interface Colours {
  readonly [name: string]: string | readonly string[] | Colours;
}

export type PageColours = Colours & { readonly background: { readonly primary: string } };

/** Colours the window behind the app, which shows while a keyboard or a screen moves. */
export function colourPage(_dark: boolean, { background }: PageColours): void {
  // It fails only where the window has just been closed.
  setBackgroundColorAsync(background.primary).catch(() => undefined);
}
