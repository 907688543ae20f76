import { DevicePlatform } from '@/constants/DevicePlatform';

import { openAppleHealth } from '../_utils/openAppleHealth';
import { TextLink } from './TextLink';

/** The health store within a sentence. On an iPhone it is a link, and names the place there. */
export const HealthStore = ({ path }: { path?: string }) =>
  DevicePlatform.isIOS ? (
    <TextLink onPress={() => void openAppleHealth()}>{path ?? 'Apple Health'}</TextLink>
  ) : (
    DevicePlatform.getDeviceHealthAppName()
  );
