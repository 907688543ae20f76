import { memo } from 'react';

import { GlucoseChart } from './GlucoseChart';

/** The glucose of the selected "yyyy-MM-dd" day with its settings. */
export const GlucosePage = memo(function GlucosePage({ date }: { date: string }) {
  return <GlucoseChart date={date} />;
});
