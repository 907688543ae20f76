/*
 * Shows one connection, picked by the id in the route from the list of all connections, and lets
 * the member end it. As long as the connection is not in the list, a failure, a spinner or a
 * notice takes the place of the details. Disconnecting goes from the button through a confirming
 * alert to the mutation and then back to the previous screen.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { AiAssistantLogo } from '@/components/assistant/connections/AiAssistantLogo';
import { AssistantCapabilities } from '@/components/assistant/connections/AssistantCapabilities';
import {
  ConnectionStatusPill,
  toConnectionStatus,
} from '@/components/assistant/connections/ConnectionStatusPill';
import { toAssistantKind } from '@/data/assistant/connectableAssistants';
import { useAiAssistantConnections } from '@/data/assistant/useAiAssistantConnections';
import { useDisconnectAiAssistant } from '@/data/assistant/useDisconnectAiAssistant';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SettingRow } from '@/design-system/settings/SettingRow';
import { SettingsGroup } from '@/design-system/settings/SettingsGroup';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { Callout } from '@/design-system/typography/Callout';
import { Title1 } from '@/design-system/typography/Title1';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import type { RouteOf } from '@/navigation/core/routes';
import { alert } from '@/platform/alert';

/** One connected assistant: since when, what it may do, and how to end it. */
export function AiAssistantDetail() {
  const styles = createStyles(useTheme());
  const isTextLarge = useIsTextLarge();
  useNewScreenHeaderStyle('');
  const navigation = useNavigation();
  const { connectionId } = useRoute<RouteOf<'AiAssistantDetail'>>().params;
  const { connections, isError, isLoading, refetch } = useAiAssistantConnections();
  const { mutateAsync: disconnect, isPending } = useDisconnectAiAssistant();
  // Looked up on each render and not kept in state, so a refreshed list changes or removes what is
  // shown here.
  const connection = connections.find(({ id }) => id === connectionId);
  // An error matters only while there is nothing to show: if a refetch fails but the connection is
  // still in the list, the details stay.
  if (!connection && isError)
    return <LoadFailure failure="Your assistants could not be loaded" refetch={refetch} />;
  // isPending counts as loading because the list may lose the connection before the disconnect has
  // settled. Without it, the notice could appear for a moment before the screen goes back.
  if (!connection)
    return isLoading || isPending ? (
      <LoadingIndicator size="large" />
    ) : (
      <ScreenNotice
        message="It cannot see your Tidera data any more."
        title="This assistant is not connected"
      />
    );

  const { appName, appHost, connectedAt, kind, lastUsedAt, status } = connection;
  // A missing time gives undefined, which makes the filter below drop the row.
  const dayOf = (time?: number | null) => (time ? displayableRelativeDate(time) : undefined);
  // The keys are the labels, and their order is the order of the rows. With no lastUsedAt, just
  // the rows for the host and the connection day are left, and the separators are counted on that
  // shorter list.
  const facts = Object.entries({
    App: appHost,
    Connected: dayOf(connectedAt),
    'Last used': dayOf(lastUsedAt),
  }).filter(([, value]) => value);
  // goBack sits inside the promise that toastIfFails receives, so the screen is left only after
  // the disconnect has succeeded.
  const end = () =>
    toastIfFails(
      disconnect(connectionId).then(() => navigation.goBack()),
      `${appName} is still connected. Please try again.`,
    );
  // 'Cancel' has no handler, so the mutation starts from the destructive choice alone.
  const ask = () =>
    alert(`Disconnect ${appName}?`, 'It can then no longer see your data or log for you.', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Disconnect', style: 'destructive', onPress: end },
    ]);
  // With large text, a value is passed as the row's description instead of its right content. The
  // button is disabled while a disconnect is pending, which prevents a second one.
  return (
    <ScrollingScreenContainer>
      <View style={styles.head}>
        <AiAssistantLogo kind={toAssistantKind(kind)} size={72} />
        <Title1 accessibilityRole="header">{appName}</Title1>
        <ConnectionStatusPill status={toConnectionStatus(status)} />
      </View>
      {facts.length > 0 && (
        <SettingsGroup>
          {facts.map(([label, value], index) => (
            <SettingRow
              key={label}
              label={label}
              {...(isTextLarge
                ? { description: value ?? undefined }
                : { rightContent: <Callout color="secondary">{value}</Callout> })}
              showSeparator={index < facts.length - 1}
            />
          ))}
        </SettingsGroup>
      )}
      <AssistantCapabilities name={appName} />
      <View style={styles.foot}>
        <TideraButton
          buttonId="aiAssistants.disconnect"
          disabled={isPending}
          onPress={ask}
          size="large"
          title="Disconnect"
          type="negative"
        />
      </View>
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  head: { alignItems: 'center', gap: spacing.sm, marginBottom: spacing.xl },
  foot: { marginBottom: spacing.xl, marginHorizontal: spacing.sm },
}));
