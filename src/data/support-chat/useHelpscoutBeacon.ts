/*
 * Feeds the chat module from two effects: one picks the beacon by region, the other hands over the
 * member once an email is known. Without an email the identity stays as it is; clearing it is left
 * to signing out.
 */
import { useEffect } from 'react';

import { useIsUKMember } from '@/data/user/memberFacts';
import { useMe } from '@/data/user/useMe';
import { version } from '@/platform/appVersion';
import { systemVersion } from '@/platform/device';

import { identifyHelpScout, initHelpScout } from './helpScout';

/** Prepares the support chat for whoever is there. */
export function useHelpscoutBeacon(): void {
  const isUKMember = useIsUKMember();
  useEffect(() => initHelpScout(isUKMember), [isUKMember]);

  const { email, firstName, lastName } = useMe().me ?? {};
  useEffect(() => {
    if (!email) return;
    identifyHelpScout({
      email,
      name: `${firstName} ${lastName}`,
      latestOS: 'android',
      latestOSVersion: systemVersion,
      latestAppVersion: version,
    });
  }, [email, firstName, lastName]);
}
