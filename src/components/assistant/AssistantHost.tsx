import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { useTheme } from '@/design-system/theme/useTheme';

// The chat brings a large package along, so it loads when it is first opened.
const ConversationalModal = lazy(async () => ({
  default: (await import('./modal/ConversationalModal')).ConversationalModal,
}));

/** Answers the press while the chat loads. */
const Opening = () => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: useTheme().colors.background.primary }]}>
    <LoadingIndicator size="large" />
  </View>
);

/** Holds the assistant's window for as long as a member is signed in. */
export function AssistantHost() {
  const isVisible = useAssistantStore((store) => store.isModalVisible);
  const [wasOpened, setWasOpened] = useState(isVisible);
  if (isVisible && !wasOpened) setWasOpened(true);
  // The next member does not find it open.
  useEffect(() => useAssistantStore.getState().closeModal, []);
  return (
    wasOpened && (
      <Suspense fallback={isVisible && <Opening />}>
        <ConversationalModal />
      </Suspense>
    )
  );
}
