import { type ReactNode, useMemo } from 'react';

import { MemberGlucoseStatusContext } from './useMemberGlucoseStatus';
import { useSensorEnabled } from './useSensorEnabled';
import { useSensorStatus } from './useSensorStatus';

/** Tells every screen whether the member's glucose is known now, and whether it ever was. */
export function MemberGlucoseStatusProvider({ children }: { children: ReactNode }) {
  const hasActiveGlucose = useSensorEnabled();
  const hadGlucose = (useSensorStatus()?.mostRecentValue ?? 0) > 0;
  const value = useMemo(() => ({ hasActiveGlucose, hadGlucose }), [hasActiveGlucose, hadGlucose]);
  return <MemberGlucoseStatusContext value={value}>{children}</MemberGlucoseStatusContext>;
}
