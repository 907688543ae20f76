import { HealthConnectIcon } from './HealthConnectIcon';

/** The sign of the phone's health store. */
export const getDeviceHealthAppIconSVG = ({ size = 24 }: { size?: number } = {}) => (
  <HealthConnectIcon fontSize={size} />
);
