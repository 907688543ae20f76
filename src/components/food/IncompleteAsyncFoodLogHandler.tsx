import { memo } from 'react';

import { isBeingAnalyzed } from '@/data/entries/isBeingAnalyzed';
import { HealthLogMachineState } from '@/data/gql/enums';

import { AnalyzingLog } from './AnalyzingLog';
import type { IncompleteAsyncFoodLogHandlerProps } from './IncompleteAsyncFoodLogHandlerProps';
import { UnreviewedLogHandler } from './UnreviewedLogHandler';

/** What has become of a meal that AI analyses after it was saved. Nothing before the backend has it, and once the member has approved it. */
export const IncompleteAsyncFoodLogHandler = memo(function IncompleteAsyncFoodLogHandler(
  props: IncompleteAsyncFoodLogHandlerProps,
) {
  const { entry } = props.foodLogWithFoodItems;
  if (isBeingAnalyzed(entry)) return <AnalyzingLog {...props} />;
  return entry.machineState === HealthLogMachineState.Unreviewed ? <UnreviewedLogHandler {...props} /> : null;
});
