/*
 * Shows how to connect the assistant named by the route and waits for its connection to appear.
 * Each time the screen gains focus it fetches again, which picks up a connection made while the
 * member was elsewhere. Once the connection has an id, an effect moves on to its details.
 */
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { AssistantConnectBody } from '@/components/assistant/connections/AssistantConnectBody';
import { getConnectableAssistant } from '@/data/assistant/connectableAssistants';
import { useAiAssistantConnectionForConnect } from '@/data/assistant/useAiAssistantConnectionForConnect';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import type { RouteOf, ScreenNavigation } from '@/navigation/core/routes';

/** Leads through connecting one assistant, and goes on to the connection as soon as it is there. */
export function AiAssistantConnect() {
  useNewScreenHeaderStyle('');
  const navigation = useNavigation<ScreenNavigation>();
  const { kind } = useRoute<RouteOf<'AiAssistantConnect'>>().params;
  const assistant = getConnectableAssistant(kind);
  const { connection, serverUrl, refetch } = useAiAssistantConnectionForConnect(kind);
  useFocusEffect(
    useCallback(() => {
      void refetch();
    }, [refetch]),
  );
  const connectionId = connection?.id;
  useEffect(() => {
    // `replace` takes this screen off the stack; with `push`, going back from the details would
    // return here.
    if (connectionId) navigation.replace('AiAssistantDetail', { connectionId });
  }, [connectionId, navigation]);
  // Also covers the render between finding the id and leaving, so the instructions are not drawn
  // for a finished connection.
  if (!assistant || connectionId) return null;
  return (
    <ScrollingScreenContainer>
      <AssistantConnectBody assistant={assistant} serverUrl={serverUrl} source="settings" />
    </ScrollingScreenContainer>
  );
}
