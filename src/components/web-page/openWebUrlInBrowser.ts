import { openBrowserAsync, type WebBrowserResult, WebBrowserPresentationStyle } from 'expo-web-browser';

import type { Theme } from '@/design-system/theme/Theme';

/** Shows a page of another service over the app. */
export const openWebUrlInBrowser = (url: string, { colors }: Theme): Promise<WebBrowserResult> =>
  openBrowserAsync(url, {
    presentationStyle: WebBrowserPresentationStyle.AUTOMATIC,
    toolbarColor: colors.background.primary,
    controlsColor: colors.text.primary,
    enableDefaultShareMenuItem: true,
    enableBarCollapsing: false,
    showTitle: true,
    dismissButtonStyle: 'close',
    readerMode: false,
  });
