import type { Colours, PageColours } from './colourPage';

function write(name: string, value: Colours[string]): void {
  if (typeof value === 'string') return document.documentElement.style.setProperty(name, value);
  Object.entries(value).forEach(([key, inner]) => write(`${name}-${key}`, inner));
}

/**
 * Writes the theme's colours on the page as variables, `text.primary` as `--color-text-primary`.
 * What the browser draws itself (scroll bars, windows of this layer) looks like the app through them.
 */
export function colourPage(dark: boolean, colours: PageColours): void {
  const page = document.documentElement;
  write('--color', colours);
  page.style.colorScheme = dark ? 'dark' : 'light';
  page.style.backgroundColor = 'var(--color-background-primary)';
}
