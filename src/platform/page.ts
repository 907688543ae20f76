export interface Colours {
  readonly [name: string]: string | readonly string[] | Colours;
}

/** Only a browser has a page around the app. */
export function colourPage(_dark: boolean, _colours: Colours): void {}
