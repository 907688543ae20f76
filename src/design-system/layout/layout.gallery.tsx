/*
 * Shows the layout components with fixed texts, one named `Sample` for each kind, so that they can
 * be looked at without an account or a logged meal. `LayoutGallery` keeps no state of its own.
 * What has to open and close is kept in `PanelOverCard`, so a press there renders that sample anew
 * and leaves its neighbours alone.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Sample } from '@/design-system/gallery/Sample';
import { Body } from '@/design-system/typography/Body';

import { BulletAndText } from './BulletAndText';
import { ContentBlockingOverlay } from './ContentBlockingOverlay';
import { CustomHeader } from './CustomHeader';
import { DismissibleInfoCallout } from './DismissibleInfoCallout';
import { Divider } from './Divider';
import { LoadingMessageWithIndicator } from './LoadingMessageWithIndicator';
import { MessageView } from './MessageView';
import { Separator } from './Separator';
import { SlideUpOverlay } from './SlideUpOverlay';

/**
 * Gives the first header an `onGoBack`, so that it can be compared with the second, which gets
 * none.
 */
const press = () => {};

/**
 * The overlay stays mounted and gets either `false` or the panel as its child, so it learns from
 * its children alone whether it is open. The flag is held here because the button that opens the
 * panel lies outside the overlay, and the one that closes it inside. The box has a fixed height
 * and clips, which keeps a moving panel from being drawn over the next sample.
 */
function PanelOverCard() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={{ height: 140, overflow: 'hidden' }}>
      <Body>Lunch, 420 cal</Body>
      <InlineTextButton buttonId="gallery.openPanel" label="Show a food" onPress={() => setIsOpen(true)} />
      <SlideUpOverlay topInset={24}>
        {isOpen && (
          <>
            <Body>Greek yogurt, 146 cal</Body>
            <InlineTextButton buttonId="gallery.closePanel" label="Done" onPress={() => setIsOpen(false)} />
          </>
        )}
      </SlideUpOverlay>
    </View>
  );
}

export const LayoutGallery = () => (
  <>
    <Sample name="a header of the screen's own" style={{ marginHorizontal: -16 }}>
      <CustomHeader headerId="gallery.header" onGoBack={press} title="Meal details" />
      <CustomHeader headerId="gallery.plainHeader" title="Without a way back" />
    </Sample>
    <Sample name="loading; a message">
      <LoadingMessageWithIndicator />
      <MessageView message="Nothing was logged on this day." />
    </Sample>
    <Sample name="an explanation, until it is closed">
      <DismissibleInfoCallout
        message="Create a custom food when you're unable to find an item in the food database."
        persistenceKey="gallery.callout"
        title="How to use custom foods"
      />
    </Sample>
    <Sample name="waiting, with a usable header">
      <View style={{ height: 220 }}>
        <Body>Lunch, 420 cal</Body>
        <ContentBlockingOverlay
          message={'AI is working hard to identify the items in your meal!\n\nApprox. 7 seconds remaining...'}
          topInset={40}
        />
      </View>
    </Sample>
    <Sample name="a panel that slides over what is below it">
      <PanelOverCard />
    </Sample>
    <Sample name="bullets; a separator; an indented line">
      <BulletAndText text="Eat the salad first, then what is rich in protein, and what is rich in carbs at the end." />
      <BulletAndText text="Walk for ten minutes after dinner." />
      <Separator />
      <Body>What comes after it</Body>
      <Divider leftIndent={16} rightIndent={16} />
    </Sample>
  </>
);
