/*
 * Checks the colour rules of getButtonColors without rendering, then the memoising of TideraButton
 * by counting how often its title component runs. Expected colours are read from the themes, so a
 * new palette value needs no change here.
 */
import { render } from '@testing-library/react-native';

import { ThemeDark } from '@/design-system/theme/ThemeDark';
import { ThemeLight } from '@/design-system/theme/ThemeLight';
import { Headline } from '@/design-system/typography/Headline';

import { getButtonColors } from './buttonColors';
import { TideraButton } from './TideraButton';

const { buttons, text, white } = ThemeLight.colors;

// Each row holds a name, a type, a config and the part of the result that must match. The 33 after
// the tinted text is 20 percent in hex: 0.2 * 255 = 51.
test.each([
  ['a disabled filled button dims', 'filled', {}, { textColor: buttons.filled.text, disabledOpacity: 0.5 }],
  ['a disabled tinted one keeps its ground', 'tinted', {}, { textColor: `${buttons.tinted.text}33` }],
  [
    'colours of its own for the disabled state take the place of dimming',
    'filled',
    { disabled: { backgroundColor: white, textColor: text.tertiary } },
    { backgroundColor: white, textColor: text.tertiary },
  ],
  [
    'a text colour of its own leaves the dimming',
    'filled',
    { default: { textColor: text.accent } },
    { textColor: text.accent, disabledOpacity: 0.5 },
  ],
] as const)('%s', (_, type, config, expected) => {
  expect(getButtonColors(ThemeLight, type, config, true)).toMatchObject(expected);
});

test('the label of a white button can be read in both themes, unless it has a colour of its own', () => {
  // The key is left out when there is no colour, because an undefined value would overwrite the
  // type's own in the spread.
  const label = (theme: typeof ThemeLight, textColor?: string) =>
    getButtonColors(theme, 'white', { default: textColor ? { textColor } : {} }, false).textColor;
  expect([label(ThemeLight), label(ThemeDark), label(ThemeLight, text.accent)]).toEqual([
    text.primary,
    ThemeDark.colors.background.primary,
    text.accent,
  ]);
});

test('of a hundred buttons only the one with a new title is drawn anew', () => {
  const Title = jest.fn(Headline);
  // press and Title are made once, outside list; new ones on each call would change the props and
  // redraw all hundred.
  const press = () => {};
  const list = (changed: string) => (
    <>
      {Array.from({ length: 100 }, (_, index) => (
        <TideraButton
          key={index}
          onPress={press}
          TextComponent={Title}
          title={index === 7 ? changed : 'Next'}
        />
      ))}
    </>
  );
  const { rerender } = render(list('Next'));
  // Drops the calls of the first render, so that only those of the rerender count.
  Title.mockClear();
  rerender(list('Save'));
  expect(Title).toHaveBeenCalledTimes(1);
});
