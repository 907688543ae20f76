import { FillableRings } from './FillableRings';

/** Three rings without habits. */
export const FillerRings = ({ size }: { size?: number }) => (
  <FillableRings rings={['not_selected', 'not_selected', 'not_selected']} size={size} />
);
