import { memo } from 'react';

import { HealthLogMachineState } from '@/data/gql/enums';

import { AnalyzingLog } from './AnalyzingLog';
import type { IncompleteAsyncFoodLogHandlerProps } from './IncompleteAsyncFoodLogHandlerProps';
import { UnreviewedLogHandler } from './UnreviewedLogHandler';

/** What has become of a meal that AI analyses after it was saved. Nothing once the member has approved it. */
export const IncompleteAsyncFoodLogHandler = memo(function IncompleteAsyncFoodLogHandler(
  props: IncompleteAsyncFoodLogHandlerProps,
) {
  switch (props.foodLogWithFoodItems.entry.machineState) {
    case HealthLogMachineState.Analyzing:
      return <AnalyzingLog {...props} />;
    case HealthLogMachineState.Unreviewed:
      return <UnreviewedLogHandler {...props} />;
    default:
      return null;
  }
});
