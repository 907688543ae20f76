/*
 * Decides whether the logging form may open and with which log. Without an id the form opens at
 * once and starts from the route params. With an id it waits until the log is found, keeps that
 * first copy in state and hands it to the form provider. Until then a spinner or the notice about
 * a missing log takes its place.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useLeaveDeletedLog } from '@/components/entries/useLeaveDeletedLog';
import { useEntryById } from '@/data/entries/useEntryById';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { SampledViewProfiler } from '@/lib/instrumentation/SampledViewProfiler';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { LoggingNonFoodContent } from './_components/LoggingNonFoodContent';
import { MissingLog } from './_components/MissingLog';
import type { LoggingNonFoodParams } from './_data/formState';
import { LoggingNonFoodFormProvider } from './_data/LoggingNonFoodFormProvider';

/**
 * Stands in when the route carries no params, so that reading `id`, `source` and `type` gives the
 * defaults instead of throwing.
 */
const NO_PARAMS: LoggingNonFoodParams = {};

/** Records or edits an exercise, a lifestyle log or a note. */
export function LoggingNonFood() {
  const params = useRoute<RouteOf<'LoggingNonFood'>>().params ?? NO_PARAMS;
  const { id = '', source, type = 'EXERCISE' } = params;
  const { isLoading, value: entry } = useEntryById(id);
  // Without the log that is to be edited the form would write another one. Once there, it stays.
  const [edited, setEdited] = useState(entry);
  // Setting state while drawing makes React draw again before the children see the old value. The
  // `!edited` check ends this after one round and ignores later copies of the log.
  if (entry && !edited) setEdited(entry);
  useLeaveDeletedLog(edited);
  // A log already deleted on arrival is not ready either. As `edited` is then set, the spinner
  // shows and not the missing notice.
  const isReady = !id || (Boolean(edited) && edited?.state !== 'deleted');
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
        <LoggingNonFoodFormProvider params={params} valueFromCache={edited}>
          <LoggingNonFoodContent />
        </LoggingNonFoodFormProvider>
      ) : isLoading || edited ? (
        <LoadingIndicator />
      ) : (
        <MissingLog />
      )}
    </SampledViewProfiler>
  );
}
