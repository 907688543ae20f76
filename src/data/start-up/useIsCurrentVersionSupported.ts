import { version } from '@/platform/appVersion';

import { useStartupValue } from './useStartupValue';
import { checkIsVersionSupported, parseVersionNumber } from './versionNumbers';

const current = parseVersionNumber(version);

/** False when the backend no longer serves this version of the app. */
export function useIsCurrentVersionSupported(): boolean {
  const minimum = useStartupValue('minAppVersion');
  return minimum === null || checkIsVersionSupported(current, parseVersionNumber(minimum));
}
