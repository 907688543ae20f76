import { render, screen } from '@testing-library/react-native';

import { Body } from './Body';
import { Eyebrow } from './Eyebrow';
import { Headline } from './Headline';
import { TideraText } from './TideraText';

const styleOf = (text: string) => screen.getByText(text).props.style.flat(3);
const looksOf = (text: string) => Object.assign({}, ...styleOf(text));

test('what a text is told itself wins over its style', () => {
  render(
    <>
      <Body color="tertiary" style={{ color: 'blue', marginTop: 4 }}>
        named
      </Body>
      <Headline color="grey">free</Headline>
      <Eyebrow fontSize={15} letterSpacingPercentage={9}>
        spaced
      </Eyebrow>
      <Body letterSpacingPercentage={9}>unsized</Body>
    </>,
  );
  expect(looksOf('named')).toMatchObject({ color: '#9DA7A8', marginTop: 4, fontSize: 17 });
  expect(looksOf('free')).toMatchObject({ color: 'grey', fontWeight: '600' });
  expect(looksOf('spaced')).toMatchObject({ fontSize: 15, letterSpacing: 1.35 });
  expect(looksOf('unsized').letterSpacing).toBe(0);
});

test('a text within another one takes over its looks', () => {
  render(
    <Headline color="negative">
      Read <TideraText>our terms</TideraText>
    </Headline>,
  );
  const { color, fontSize } = looksOf('our terms');
  expect([color, fontSize]).toEqual([undefined, undefined]);
});
