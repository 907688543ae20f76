/*
 * Shows ScreenNotice in three situations: nothing yet, nothing found, and a failed load. None sets
 * `isSmall`, so the one on a card has the roomy layout too.
 */
import { Card } from '@/design-system/cards/Card';
import { Sample } from '@/design-system/gallery/Sample';

import { ScreenNotice } from './ScreenNotice';

/**
 * The sample buttons need something to call, but have nothing to do.
 */
const press = () => {};

/**
 * In each sample the title says what is the case, and the message what to do next.
 */
export const ScreenNoticeGallery = () => (
  <>
    <Sample name="nothing yet">
      <Card>
        <ScreenNotice
          button={{ buttonId: 'gallery.logMeal', onPress: press, title: 'Log a meal' }}
          message="Log what you eat to see how your glucose answers."
          title="No meals yet"
        />
      </Card>
    </Sample>
    <Sample name="nothing found">
      <ScreenNotice
        message="Check the spelling, or search for a part of the name."
        title="No food by that name"
      />
    </Sample>
    <Sample name="loading failed, and nothing was loaded before">
      <ScreenNotice
        button={{ buttonId: 'gallery.retry', onPress: press, title: 'Try again' }}
        message="Check your connection, then try again."
        title="Your meals could not be loaded"
      />
    </Sample>
  </>
);
