import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useEntryById } from '@/data/entries/useEntryById';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { SampledViewProfiler } from '@/lib/instrumentation/SampledViewProfiler';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { LoggingNonFoodContent } from './_components/LoggingNonFoodContent';
import type { LoggingNonFoodParams } from './_data/formState';
import { LoggingNonFoodFormProvider } from './_data/LoggingNonFoodFormProvider';

const NO_PARAMS: LoggingNonFoodParams = {};

/** Records or edits an exercise, a lifestyle log or a note. */
export function LoggingNonFood() {
  const params = useRoute<RouteOf<'LoggingNonFood'>>().params ?? NO_PARAMS;
  const { id = '', source, type = 'EXERCISE' } = params;
  const { isLoading, value: entry } = useEntryById(id);
  const isReady = !id || !isLoading;
  useEffect(() => {
    posthogCapture('Logging Screen Viewed', { source, type, version: 'v3' });
  }, [source, type]);
  return (
    <SampledViewProfiler
      id="LoggingNonFood"
      isViewReady={isReady}
      samplePercentage={50}
      shouldProfileNavigation>
      {isReady ? (
        <LoggingNonFoodFormProvider params={params} valueFromCache={id ? entry : null}>
          <LoggingNonFoodContent />
        </LoggingNonFoodFormProvider>
      ) : (
        <LoadingIndicator />
      )}
    </SampledViewProfiler>
  );
}
