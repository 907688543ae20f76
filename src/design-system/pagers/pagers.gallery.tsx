/*
 * Samples of the pagers and of a box that folds away, each with the least state it needs. The
 * carousel keeps its own page and opens on the middle one, "Habits", until another is stored.
 * `SwipePager` is steered from outside, so its page lives here and changes both by button and by
 * swipe.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { Sample } from '@/design-system/gallery/Sample';
import { AnimateHeight } from '@/design-system/layout/AnimateHeight';
import { Callout } from '@/design-system/typography/Callout';

import { SwipePager } from './SwipePager';
import { TideraPagerCarousel } from './TideraPagerCarousel';

export function PagersGallery() {
  const [isHidden, setIsHidden] = useState(false);
  // Has to hear of swipes through `onSettle`. Were it still 0 after a swipe to "Third", that
  // page's button would set (2 + 1) % 3 = 0 again, nothing would change and the pager would stay.
  const [page, setPage] = useState(0);
  // `SwipePager` fills its parent and its pages are 100% high, so the box around it sets a height.
  return (
    <>
      <Sample name="pages; it opens on the one chosen last" style={{ marginHorizontal: -16 }}>
        <TideraPagerCarousel defaultPage={1} persistenceKey="@gallery:" showRevealAnimation={false}>
          {['Glucose', 'Habits', 'Macros'].map((name) => (
            <View key={name} style={{ paddingHorizontal: 16 }}>
              <Card>
                <Callout>{name}</Callout>
              </Card>
            </View>
          ))}
        </TideraPagerCarousel>
      </Sample>
      <Sample name="pages that the screen moves too" style={{ marginHorizontal: -16 }}>
        <View style={{ height: 80 }}>
          <SwipePager onSettle={setPage} page={page}>
            {['First', 'Second', 'Third'].map((name, index) => (
              <View key={name} style={{ paddingHorizontal: 16 }}>
                <TideraButton
                  buttonId="gallery.page"
                  onPress={() => setPage((index + 1) % 3)}
                  title={name}
                  type="grey"
                />
              </View>
            ))}
          </SwipePager>
        </View>
      </Sample>
      <Sample name="opens and closes">
        <TideraButton
          buttonId="gallery.height"
          onPress={() => setIsHidden(!isHidden)}
          size="small"
          title={isHidden ? 'Show' : 'Hide'}
          type="grey"
        />
        <AnimateHeight hide={isHidden}>
          <Card>
            <Callout>Two related logs</Callout>
          </Card>
        </AnimateHeight>
      </Sample>
    </>
  );
}
