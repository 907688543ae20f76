import { Sample } from '@/design-system/gallery/Sample';
import { Body } from '@/design-system/typography/Body';

import { Loaded } from './Loaded';

const STATES = {
  'on its way': { isPending: true, isLoadingError: false },
  'could not be loaded': { isPending: false, isLoadingError: true },
  'there, also when newer news fail': { isPending: false, isLoadingError: false },
};
const query = { data: ['Steps', 'Sleep'], refetch: () => {} };

export const LoadedGallery = () =>
  Object.entries(STATES).map(([name, state]) => (
    <Sample key={name} name={name}>
      <Loaded failure="Your habits could not be loaded" of={{ ...query, ...state }}>
        {(habits) => <Body>{habits.join(', ')}</Body>}
      </Loaded>
    </Sample>
  ));
