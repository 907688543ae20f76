/*
 * Shows the cards of this folder and their companions as named samples, to be compared by eye.
 * Glass and solid cards stand at rest beside a copy inside `Held`, and the later samples cover a
 * card with a button, one without a frame, one with light behind its content, notes and a tag.
 */
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Held } from '@/design-system/gallery/Held';
import { Sample } from '@/design-system/gallery/Sample';
import { ControlFace } from '@/design-system/press/ControlFace';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { Card } from './Card';
import { ContentCallout } from './ContentCallout';
import { FlexRow } from './FlexRow';
import { GlassmorphicBackground } from './GlassmorphicBackground';
import { PressableCard } from './PressableCard';
import { RaisedCard } from './RaisedCard';
import { Tag } from './Tag';

/**
 * Does nothing but has to be passed: without an `onPress`, `RaisedCard` would render a plain
 * `Card` and not a control.
 */
const press = () => {};

/**
 * A fragment adds no view, so both texts become direct children of the card or face that holds
 * them.
 */
const Meal = () => (
  <>
    <Headline>Oatmeal with berries</Headline>
    <Footnote color="secondary">8:15 am, 42 g carbs</Footnote>
  </>
);

/**
 * The copies inside `Held` carry no `cardId`, so that no id occurs twice. In the card with a
 * button, `ControlFace` groups the two texts, so the gap of 12 falls between them as a whole and
 * the button. `GlassmorphicBackground` has to come before `Meal`: siblings are drawn in order, and
 * after it the light would lie over the texts.
 */
export const CardsGallery = () => (
  <>
    <Sample name="glass; held">
      <PressableCard cardId="gallery.glassCard" defaultPadding onPress={press}>
        <Meal />
      </PressableCard>
      <Held>
        <PressableCard defaultPadding onPress={press}>
          <Meal />
        </PressableCard>
      </Held>
    </Sample>
    <Sample name="solid; held">
      <PressableCard cardId="gallery.solidCard" defaultPadding glass={false} onPress={press}>
        <Meal />
      </PressableCard>
      <Held>
        <PressableCard defaultPadding glass={false} onPress={press}>
          <Meal />
        </PressableCard>
      </Held>
    </Sample>
    <Sample name="raised in the light theme">
      <RaisedCard cardId="gallery.raisedCard" onPress={press} style={{ padding: 16 }}>
        <Headline>Lab Results</Headline>
      </RaisedCard>
    </Sample>
    <Sample name="with a button; without a frame">
      <PressableCard
        cardId="gallery.cardWithButton"
        defaultPadding
        holdsControls
        onPress={press}
        style={{ gap: 12 }}>
        <ControlFace>
          <Meal />
        </ControlFace>
        <TideraButton
          buttonId="gallery.buttonInCard"
          onPress={press}
          size="small"
          title="Log again"
          type="tinted"
        />
      </PressableCard>
      <Card defaultPadding glassBorder={false}>
        <Meal />
      </Card>
    </Sample>
    <Sample name="lit from behind">
      <Card defaultPadding>
        <GlassmorphicBackground />
        <Meal />
      </Card>
    </Sample>
    <Sample name="a note; a tag">
      <ContentCallout
        body="Your glucose rises less when you eat the salad first."
        title="Try this at lunch"
      />
      <ContentCallout body="Readings are missing between 2 and 4 am." tintColor="warning" />
      <FlexRow center style={{ gap: 12 }}>
        <Tag label="New" />
        <Footnote>Meals from photos</Footnote>
      </FlexRow>
    </Sample>
  </>
);
