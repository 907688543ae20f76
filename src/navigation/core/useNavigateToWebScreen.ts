import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { API_URL } from '@/constants/environment';
import { openUrl } from '@/platform/openUrl';

import type { WebScreenParams } from './routes';

interface WebScreenRequest extends Omit<WebScreenParams, 'isModal'> {
  url: string;
  /** Shows a close button in place of the way back. */
  openInModal?: boolean;
  /** Opens a path of the web app in the phone's browser. */
  openOutsideOfApp?: boolean;
}

/** Gives the function that shows a page of the web inside the app. */
export function useNavigateToWebScreen(): (request: WebScreenRequest) => void {
  const navigation = useNavigation();
  return useCallback(
    ({
      url,
      title = 'Tidera',
      shouldAuthenticate = false,
      openInModal = false,
      shouldHandleMessagesFromWebApp = false,
      openOutsideOfApp = false,
      shareUrl,
    }) => {
      if (openOutsideOfApp) return void openUrl(API_URL + url);
      return navigation.navigate('WebModal', {
        url,
        title,
        shouldAuthenticate,
        isModal: openInModal,
        shouldHandleMessagesFromWebApp,
        shareUrl,
      });
    },
    [navigation],
  );
}
