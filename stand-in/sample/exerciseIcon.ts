const ICONS: [word: RegExp, icon: string][] = [
  [/walk|hik/i, 'directions-walk'],
  [/run|jog/i, 'directions-run'],
  [/bik|cycl|ride/i, 'directions-bike'],
  [/swim/i, 'pool'],
  [/yoga|pilates|stretch/i, 'self-improvement'],
  [/row/i, 'rowing'],
];

/** The name of the icon that fits an exercise of this title. */
export const exerciseIcon = (title: string) =>
  ICONS.find(([word]) => word.test(title))?.[1] ?? 'fitness-center';
