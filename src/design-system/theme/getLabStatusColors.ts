/*
 * Builds one nested set of colours for a theme, keyed first by how a result stands to its range
 * and then by where the colour goes. `oncePerTheme` keeps the set, so a second call with the same
 * theme object returns the very same set. Both modes give the same keys, and callers need not ask
 * which one is on.
 */
import { HexOpacity } from './HexOpacity';
import { oncePerTheme } from './oncePerTheme';

/** The colours of lab results in, out of and without a range, and of their charts. */
export const getLabStatusColors = oncePerTheme(({ colors, dangerouslyUsePaletteColors, dark }) => {
  const { green, orange } = dangerouslyUsePaletteColors;
  const { background, text } = colors;
  // Takes theme names alone, so one object serves both modes. It has no `fill` or `text` keys,
  // unlike the two sets beside it.
  const noRange = {
    bar: background.quaternary,
    chartPointFill: background.quaternary,
    chartPointStroke: text.tertiary,
    chartLabelFill: background.quaternary,
    chartLabelText: text.primary,
  };
  // The dark fills carry an opacity, so the ground beneath them shows through.
  if (dark) {
    return {
      inRange: {
        fill: green[800] + HexOpacity.percent60,
        fillSoft: green[100] + HexOpacity.percent15,
        text: green[50],
        textStrong: green[100],
        bar: green[100],
        chartPointFill: green[75],
        chartPointStroke: green[600],
        chartLabelFill: green[875],
        chartLabelText: green[50],
      },
      outOfRange: {
        fill: orange[800] + HexOpacity.percent60,
        fillSoft: orange[100] + HexOpacity.percent15,
        text: orange[50],
        textStrong: orange[50],
        bar: orange[100],
        chartPointFill: orange[50],
        chartPointStroke: orange[600],
        chartLabelFill: orange[800],
        chartLabelText: orange[50],
      },
      noRange,
      chart: { line: colors.white, optimalFill: green[75], optimalStroke: green[75] },
    };
  }
  // A key added here must be added to the dark set too, or callers find it in one mode only.
  return {
    inRange: {
      fill: background.positive,
      fillSoft: background.positive,
      text: text.interactive,
      textStrong: text.interactive,
      bar: '#168878',
      chartPointFill: '#8BD8C9',
      chartPointStroke: '#137364',
      chartLabelFill: '#064C40',
      chartLabelText: '#F8F6F2',
    },
    outOfRange: {
      fill: background.warning,
      fillSoft: '#FFF6DF',
      text: text.warning,
      textStrong: '#8F5A12',
      bar: '#C9822A',
      chartPointFill: '#F0BE66',
      chartPointStroke: '#A56316',
      chartLabelFill: '#8A5A12',
      chartLabelText: '#FFF7E8',
    },
    noRange,
    chart: { line: text.secondary, optimalFill: '#8BD8C9', optimalStroke: '#168878' },
  };
});
