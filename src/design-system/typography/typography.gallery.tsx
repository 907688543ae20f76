/*
 * Shows the typography on one page: first a sample for each row of the scale, then the named
 * colours in one sentence, then the uses that need extra props, such as a link within a sentence,
 * figures in columns and texts that are too long. The samples are built from two lists and a few
 * fixed texts, and they keep no state.
 */
import { Sample } from '@/design-system/gallery/Sample';

import { Body } from './Body';
import { Callout } from './Callout';
import { Caption1 } from './Caption1';
import { Caption1Strong } from './Caption1Strong';
import { Caption2 } from './Caption2';
import { Caption2Strong } from './Caption2Strong';
import { Eyebrow } from './Eyebrow';
import { FigmaFontWeight } from './FigmaFontWeight';
import { Footnote } from './Footnote';
import { FootnoteStrong } from './FootnoteStrong';
import { Headline } from './Headline';
import { LargeTitle } from './LargeTitle';
import { Subhead } from './Subhead';
import { TideraText } from './TideraText';
import { Title1 } from './Title1';
import { Title2 } from './Title2';
import { Title3 } from './Title3';
import { XLTitle } from './XLTitle';
import { XXLTitle } from './XXLTitle';

/**
 * Each row holds the words shown, the component and its name. The name is also the key of the
 * sample, so it may occur only once. With "as const" a row stays a tuple, so Text is known to be a
 * component and not perhaps a string.
 */
const SCALE = [
  ['XXL-Title', XXLTitle, 'XXLTitle'],
  ['XL-Title', XLTitle, 'XLTitle'],
  ['Large-Title', LargeTitle, 'LargeTitle'],
  ['Title-1', Title1, 'Title1'],
  ['Title-2', Title2, 'Title2'],
  ['Title-3', Title3, 'Title3'],
  ['Headline', Headline, 'Headline'],
  ['Body', Body, 'Body'],
  ['Callout', Callout, 'Callout'],
  ['Subhead', Subhead, 'Subhead'],
  ['Footnote', Footnote, 'Footnote'],
  ['Footnote-Strong', FootnoteStrong, 'FootnoteStrong'],
  ['Caption-1', Caption1, 'Caption1'],
  ['Caption-1-Strong', Caption1Strong, 'Caption1Strong'],
  ['Caption-2', Caption2, 'Caption2'],
  ['Caption-2-Strong', Caption2Strong, 'Caption2Strong'],
  ['Eyebrow', Eyebrow, 'Eyebrow'],
] as const;

/**
 * Names of text colours in the theme. getTextColor hands back a name it does not find as a colour,
 * so a misspelt one raises no error there.
 */
const COLORS = ['primary', 'secondary', 'tertiary', 'interactive', 'negative', 'warning', 'accent'];

/**
 * The figures are set with tabular-nums, so that the narrow 1 takes as much room as the 0 and the
 * two rows line up. The limit of 1.2 lets a headline of 17 grow to 20.4, and the scale of 0.5 lets
 * a title2 of 22 shrink to 11 before it is cut.
 */
export const TypographyGallery = () => (
  <>
    {SCALE.map(([title, Text, name]) => (
      <Sample key={name} name={`Component Name: ${name}`}>
        <Text>{title}</Text>
      </Sample>
    ))}
    <Sample name="colours">
      {COLORS.map((color) => (
        <Body color={color} key={color}>
          Glucose was steady at 94 mg/dL, {color}
        </Body>
      ))}
    </Sample>
    <Sample name="a link in its sentence">
      <Body color="secondary">
        By going on you accept{' '}
        <TideraText color="interactive" fontWeight={FigmaFontWeight.demiBold} onPress={() => {}}>
          our terms
        </TideraText>{' '}
        and how we keep your readings.
      </Body>
    </Sample>
    <Sample name="figures of equal width">
      <Title2 style={{ fontVariant: ['tabular-nums'] }}>11:11 117 mg/dL</Title2>
      <Title2 style={{ fontVariant: ['tabular-nums'] }}>08:40 203 mg/dL</Title2>
    </Sample>
    <Sample name="a limit of its own to how far it grows">
      <Headline maxFontSizeMultiplier={1.2}>Grows by a fifth at the most</Headline>
    </Sample>
    <Sample name="too long: cut after two lines; shrunk to one line">
      <Headline numberOfLines={2}>
        Grilled salmon with lemon, wild rice, two kinds of beans, a green salad and a slice of dark bread with
        butter
      </Headline>
      <Title2 adjustsFontSizeToFit minimumFontScale={0.5} numberOfLines={1}>
        Average glucose in the last thirty days
      </Title2>
    </Sample>
  </>
);
