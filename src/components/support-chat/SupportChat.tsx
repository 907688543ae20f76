/*
 * Shows the help page in a modal web view that is driven by the support chat store. A page in the
 * store makes the window visible, and both the close button and the system's close request go
 * through closeHelpScoutBeacon, so the component keeps no open flag of its own.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { onShouldStartLoadWithRequest } from '@/components/web-page/onShouldStartLoadWithRequest';
import { closeHelpScoutBeacon, useSupportChatStore } from '@/data/support-chat/helpScout';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { CustomHeader } from '@/design-system/layout/CustomHeader';
import { useTheme } from '@/design-system/theme/useTheme';
import { ModalWindow } from '@/platform/ModalWindow';
import { WebPage } from '@/platform/WebPage';

/** The window in which the support chat opens, over whatever is on the screen. */
export function SupportChat() {
  const page = useSupportChatStore((state) => state.page);
  const { background } = useTheme().colors;
  // The page stays in the window while that slides away.
  const shown = useRef(page);
  // Only a real page replaces the one in the ref. Once the store's page is gone, visible turns
  // false while source still holds the last page.
  if (page) shown.current = page;
  // Before the first page there is nothing to load, so no web view is mounted. Afterwards the ref
  // is never emptied.
  if (!shown.current) return null;
  return (
    <ModalWindow animationType="slide" onRequestClose={closeHelpScoutBeacon} visible={Boolean(page)}>
      <GestureHandlerRootView style={[styles.window, { backgroundColor: background.primary }]}>
        <CustomHeader
          addTopInset
          headerId="supportChat"
          rightContent={<CloseButton buttonId="supportChat.closeButton" onPress={closeHelpScoutBeacon} />}
          title="Help"
        />
        <WebPage
          incognito
          onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
          originWhitelist={['*']}
          source={shown.current}
          style={styles.window}
        />
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
