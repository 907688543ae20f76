/*
 * Renders texts of the scale and checks the style and the words that reach the screen: which
 * setting wins, what a nested text leaves to its parent, and where a line may not break.
 */
import { render, screen } from '@testing-library/react-native';
import { Fragment } from 'react';

import { Body } from './Body';
import { Eyebrow } from './Eyebrow';
import { Headline } from './Headline';
import { TideraText } from './TideraText';

/**
 * Styles come as arrays within arrays; flattening makes one list of them.
 */
const styleOf = (text: string) => screen.getByText(text).props.style.flat(3);
/**
 * Later styles overwrite earlier ones, as they do on the screen.
 */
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
  // The named colour beats the blue of the style, while the margin beside it stays.
  expect(looksOf('named')).toMatchObject({ color: '#9DA7A8', marginTop: 4, fontSize: 17 });
  expect(looksOf('free')).toMatchObject({ color: 'grey', fontWeight: '600' });
  expect(looksOf('spaced')).toMatchObject({ fontSize: 15, letterSpacing: 1.35 });
  // A percentage without a font size of its own changes nothing: body keeps its 0.
  expect(looksOf('unsized').letterSpacing).toBe(0);
});

test('a text within another one takes over its looks', () => {
  render(
    <Headline color="negative">
      Read <TideraText>our terms</TideraText>
    </Headline>,
  );
  const { color, fontSize } = looksOf('our terms');
  // Left undefined, both come from the headline around it.
  expect([color, fontSize]).toEqual([undefined, undefined]);
});

test('no line ends between a number and its unit', () => {
  const minutes = 45;
  render(
    <Body testID="text">
      {minutes} min before 12:24 PM, in 3 groups: <Headline>30</Headline> g, 8 fl oz or &lt; 5.2{' '}
      <Body>mmol/L</Body>
    </Body>,
  );
  // No-break spaces become underscores and nested elements an ellipsis, so that the expected text
  // shows each join.
  const written = screen
    .getByTestId('text')
    .props.children.map((part: unknown) => (typeof part === 'string' ? part.replaceAll('\u00a0', '_') : '…'));
  expect(written.join('')).toBe('…_min before 12:24_PM, in 3 groups: …_g, 8_fl_oz or <_5.2_…');

  render(
    <Body>{[<Fragment key="first">6 h 52 min</Fragment>, <Fragment key="second"> asleep</Fragment>]}</Body>,
  );
  // The normalizer String leaves the text as it is; the default one would turn no-break spaces
  // into plain ones.
  expect(screen.getByText('6 h 52 min asleep')).toHaveTextContent('6\u00a0h 52\u00a0min asleep', {
    normalizer: String,
  });
});
