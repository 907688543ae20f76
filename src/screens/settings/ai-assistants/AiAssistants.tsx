/*
 * Lists the connected assistants and, below them, those that can be added. The first list comes
 * from the query, the second from CONNECTABLE_ASSISTANTS without the kinds already connected. A
 * connected row opens its details by connection id, while a row to add opens the connecting screen
 * by kind. The query runs again on each focus, so changes made on those screens show up on return.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { View } from 'react-native';

import { AiAssistantLogo } from '@/components/assistant/connections/AiAssistantLogo';
import {
  ConnectionStatusPill,
  toConnectionStatus,
} from '@/components/assistant/connections/ConnectionStatusPill';
import {
  type AiAssistantKind,
  CONNECTABLE_ASSISTANTS,
  getConnectableAssistantForConnection,
  toAssistantKind,
} from '@/data/assistant/connectableAssistants';
import { useAiAssistantConnections } from '@/data/assistant/useAiAssistantConnections';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SettingRow } from '@/design-system/settings/SettingRow';
import { SettingsGroup } from '@/design-system/settings/SettingsGroup';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import type { ScreenNavigation } from '@/navigation/core/routes';

/**
 * The content shared by the rows of both lists.
 */
interface AssistantNameProps {
  kind: AiAssistantKind;
  name: string;
  /**
   * Goes under the name. Rows to add put their requirement here, and connected rows leave it out.
   */
  children?: ReactNode;
}

/**
 * The text column has flex: 1, so it takes the width that the logo leaves and a long name wraps
 * inside the row.
 */
function AssistantName({ kind, name, children }: AssistantNameProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.name}>
      <AiAssistantLogo kind={kind} />
      <View style={styles.texts}>
        <Callout fontWeight="600">{name}</Callout>
        {children}
      </View>
    </View>
  );
}

/** The outside assistants that may use the member's data, and those that could. */
export function AiAssistants() {
  const styles = createStyles(useTheme());
  useNewScreenHeaderStyle('AI Assistants');
  const navigation = useNavigation<ScreenNavigation>();
  const { connections, isLoading, isError, refetch } = useAiAssistantConnections();
  useFocusEffect(
    useCallback(() => {
      // The promise must not be returned, since useFocusEffect takes a returned value as its
      // cleanup function.
      void refetch();
    }, [refetch]),
  );
  // Two connections of the same kind become one entry. A connection that matches no connectable
  // assistant adds undefined, which equals no kind and so hides nothing from the list below.
  const connected = new Set(
    connections.map((connection) => getConnectableAssistantForConnection(connection)?.kind),
  );
  // 'OTHER' is offered even when it is connected, so more than one such assistant can be added.
  // Every other kind disappears from this list once it has a connection.
  const others = CONNECTABLE_ASSISTANTS.filter(({ kind }) => kind === 'OTHER' || !connected.has(kind));
  // The failure is shown only when the list is empty, so a failed refetch does not replace
  // assistants that are already there. The second group's title also depends on the list: 'Add
  // another' with at least one connection, otherwise 'Add an assistant'.
  return (
    <ScrollingScreenContainer>
      <Callout color="tertiary" style={styles.intro}>
        Connect Tidera to the AI you already use. It can see your Tidera data and log things for you.
      </Callout>
      <Loaded
        buttonId="aiAssistants.retry"
        failure="Couldn’t load your AI assistants."
        isSmall
        of={{
          data: connections,
          isPending: isLoading,
          isLoadingError: isError && !connections.length,
          refetch,
        }}>
        {() => (
          <>
            {connections.length > 0 && (
              <SettingsGroup title="My Assistants">
                {connections.map(({ id, kind, appName, status }, index) => (
                  <SettingRow
                    customContent={<AssistantName kind={toAssistantKind(kind)} name={appName} />}
                    key={id}
                    onPress={() => navigation.push('AiAssistantDetail', { connectionId: id })}
                    rightContent={<ConnectionStatusPill compact status={toConnectionStatus(status)} />}
                    showSeparator={index < connections.length - 1}
                    testID={`aiAssistants.connected.${id}`}
                  />
                ))}
              </SettingsGroup>
            )}
            <SettingsGroup title={connections.length ? 'Add another' : 'Add an assistant'}>
              {others.map(({ kind, name, requirement }, index) => (
                <SettingRow
                  customContent={
                    <AssistantName kind={kind} name={name}>
                      {requirement && <Footnote color="tertiary">{requirement}</Footnote>}
                    </AssistantName>
                  }
                  key={kind}
                  onPress={() => navigation.push('AiAssistantConnect', { kind })}
                  showSeparator={index < others.length - 1}
                  testID={`aiAssistants.add.${kind}`}
                />
              ))}
            </SettingsGroup>
          </>
        )}
      </Loaded>
    </ScrollingScreenContainer>
  );
}

/**
 * Used by both components: `intro` belongs to the screen, `name` and `texts` to the content of a
 * row.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  intro: { marginBottom: spacing.l, marginHorizontal: 28, marginTop: spacing.m },
  name: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  texts: { flex: 1 },
}));
