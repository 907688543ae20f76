/*
 * Decides where a link from an insight leads. A chain of checks runs from special cases down to
 * the fallback, which opens the address as a web page, and the first match wins. The assistant
 * gets a prompt, app links go to the system, mail links become a support form, and a few known
 * pages are replaced by fixed addresses. The lab check and the support form are exported for use
 * on their own.
 */
import { useCallback } from 'react';

import { IN_APP_DEXCOM_CONNECT_RELATIVE_URL, SHORT_LINK_URL } from '@/constants/environment';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { showHelpScoutContactForm } from '@/data/support-chat/helpScout';
import { logger } from '@/lib/instrumentation/logger';
import {
  APP_LINKING_PREFIX,
  APP_ROOT_LINKING_PREFIX,
  convertToURLScheme,
  OLD_APP_LINKING_PREFIX,
} from '@/navigation/core/links';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';
import { openUrl } from '@/platform/openUrl';

/**
 * Compared as the end of a link, query included, so the host does not matter but a different
 * parameter order would not match.
 */
const PANEL_PAGE = '/home/metabolic-kit?darkMode=true&appMode=true';
/** Where the panel is ordered. */
const WALK_IN_URL = `${SHORT_LINK_URL}/walkin`;
/**
 * Replaces the whole link, so its own query is lost: "/labs?from=story" opens this address.
 */
const LABS_PAGE = '/labs?darkMode=true&appMode=true';

/** Relative links and those of any host count alike. */
export const isIncludedLabSchedulingUrl = (url: string): boolean =>
  URL.canParse(url, APP_ROOT_LINKING_PREFIX) && new URL(url, APP_ROOT_LINKING_PREFIX).pathname === '/labs';

/** Writes to the support team in the app, whoever the link names. */
export function openHelpScoutContactForm(url: string): Promise<void> {
  // Takes what stands between the first "?" and a "#". Without a query the match is null, the
  // empty array steps in and both fields become empty strings.
  const [, query = ''] = /\?([^#]*)/.exec(url) ?? [];
  const fields = new URLSearchParams(query);
  return showHelpScoutContactForm(fields.get('subject') ?? '', fields.get('body') ?? '');
}

const askAboutJourney = (title?: string) =>
  title
    ? `I'd like to explore this GLP-1 journey insight: "${title}". Please use my GLP-1 journey context to personalize guidance.`
    : 'Help me with my GLP-1 journey. Please use my GLP-1 journey context.';

/**
 * An empty prefix has to be skipped, because every string starts with the empty string and each
 * link would then count as an app link.
 */
const isAppLink = (url: string) =>
  [APP_LINKING_PREFIX, OLD_APP_LINKING_PREFIX].some((prefix) => prefix && url.startsWith(prefix));

interface InsightLink {
  url?: string | null;
  title?: string | null;
}

/** Gives the function that follows a link of an insight: to the assistant, a screen, the support team or a web page. */
export function useHandleInsightActionUrl(): (link: InsightLink) => void {
  const navigateToWebScreen = useNavigateToWebScreen();
  return useCallback(
    ({ url, title: givenTitle }) => {
      if (!url) return;
      const title = givenTitle ?? undefined;
      const fail = (error: unknown) => logger.warn('Could not follow the link of an insight', { error });
      // The extra options are spread last, so they add to the defaults or override them.
      const openPage = (page: string, options = {}) =>
        navigateToWebScreen({ url: page, title, openInModal: true, ...options });

      // Must come before the check for app links, since a link to the assistant can carry the
      // app's prefix and would then be opened as an ordinary URL. The Dexcom check further down
      // first makes sure its constant is not empty, as endsWith('') is true for any link.
      if (url.includes('/app/AskQuorvi'))
        useAssistantStore.getState().requestQuorviChat(askAboutJourney(title));
      else if (isAppLink(url)) openUrl(convertToURLScheme(url)).catch(fail);
      else if (url.startsWith('mailto:')) openHelpScoutContactForm(url).catch(fail);
      else if (IN_APP_DEXCOM_CONNECT_RELATIVE_URL && url.endsWith(IN_APP_DEXCOM_CONNECT_RELATIVE_URL))
        openPage(IN_APP_DEXCOM_CONNECT_RELATIVE_URL, { shouldAuthenticate: true });
      else if (url.endsWith(PANEL_PAGE)) openPage(WALK_IN_URL);
      else if (isIncludedLabSchedulingUrl(url))
        openPage(LABS_PAGE, { shouldAuthenticate: true, shouldHandleMessagesFromWebApp: true });
      else openPage(url);
    },
    [navigateToWebScreen],
  );
}
