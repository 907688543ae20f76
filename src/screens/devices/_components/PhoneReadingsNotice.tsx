import { withUserWearingSensorModel } from '@/components/sensors/withUserWearingSensorModel';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

import { DeviceCard } from './DeviceCard';

/** For members whose readings came through the phone so far. */
export const PhoneReadingsNotice = withUserWearingSensorModel({ connection: 'mobile' })(() => (
  <DeviceCard>
    <Headline>Choose a new connection</Headline>
    <Callout color="secondary">
      {`This version of the app cannot read glucose from ${DevicePlatform.getDeviceHealthAppName()}. Choose your sensor below to link its account instead.`}
    </Callout>
  </DeviceCard>
));
