/*
 * Shows Loaded in its three outcomes by laying a pair of flags over one made-up query, then the
 * failure once more in its small form on a card.
 */
import { Card } from '@/design-system/cards/Card';
import { Sample } from '@/design-system/gallery/Sample';
import { Body } from '@/design-system/typography/Body';

import { Loaded } from './Loaded';

/**
 * The keys serve as sample names. The third needs no flag for a failed refetch, as
 * `isLoadingError` tells only of failures without an earlier answer.
 */
const STATES = {
  'on its way': { isPending: true, isLoadingError: false },
  'could not be loaded': { isPending: false, isLoadingError: true },
  'there, also when newer news fail': { isPending: false, isLoadingError: false },
};
/**
 * `refetch` does nothing, so "Try again" changes no sample.
 */
const query = { data: ['Steps', 'Sleep'], refetch: () => {} };

const FAILURE = 'Your habits could not be loaded';

export const LoadedGallery = () => (
  <>
    {Object.entries(STATES).map(([name, state]) => (
      <Sample key={name} name={name}>
        <Loaded failure={FAILURE} of={{ ...query, ...state }}>
          {(habits) => <Body>{habits.join(', ')}</Body>}
        </Loaded>
      </Sample>
    ))}
    <Sample name="could not be loaded, in a card">
      <Card>
        <Loaded failure={FAILURE} isSmall of={{ ...query, ...STATES['could not be loaded'] }}>
          {() => null}
        </Loaded>
      </Card>
    </Sample>
  </>
);
