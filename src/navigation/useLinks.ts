import type { LinkingOptions } from '@react-navigation/native';
import { createURL } from 'expo-linking';
import { useEffect, useMemo } from 'react';

import {
  APP_LINKING_PREFIX,
  APP_ROOT_LINKING_PREFIX,
  NEW_LINKING_PREFIX,
  OLD_APP_LINKING_PREFIX,
  SCHEME_PREFIX,
} from '@/navigation/core/links';
import { navigationRef } from '@/navigation/core/navigationRef';
import { onOwnLink } from '@/platform/openUrl';

import { deepLinkConfig } from './deepLinkConfig';

const PREFIXES = [
  createURL('/'),
  SCHEME_PREFIX,
  NEW_LINKING_PREFIX,
  APP_LINKING_PREFIX,
  OLD_APP_LINKING_PREFIX,
  APP_ROOT_LINKING_PREFIX,
].filter(Boolean);

/** Which links open the app, and where they lead for whoever is there. */
export function useLinks(isAuthorizing: boolean): LinkingOptions<ReactNavigation.RootParamList> {
  const links = useMemo(
    () => ({ prefixes: PREFIXES, config: deepLinkConfig.config(isAuthorizing), ...deepLinkConfig.linking }),
    [isAuthorizing],
  );
  useEffect(
    () =>
      onOwnLink(SCHEME_PREFIX, (url) => {
        // As a browser writes it: without the first stroke, its address would continue that of the screen in front.
        const state = links.getStateFromPath(`/${url.slice(SCHEME_PREFIX.length)}`, links.config);
        const action = state && links.getActionFromState(state, links.config);
        if (action && navigationRef.isReady()) navigationRef.dispatch(action);
      }),
    [links],
  );
  return links;
}
