/*
 * Lists the assistants that can be connected and shows which of them already are. The connections,
 * fetched again whenever the screen gains focus, decide how the task can end: with none the member
 * may skip, with at least one they may continue. Pressing a row leads to the connect screen for
 * that kind, which leaves this task's status alone until the member ends it there or here. Both
 * endings on this screen go through one helper that stores the status and closes the task.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';

import { AiAssistantLogo } from '@/components/assistant/connections/AiAssistantLogo';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { useCloseTask } from '@/components/onboarding-tasks/useCloseTask';
import {
  CONNECTABLE_ASSISTANTS,
  getConnectableAssistantForConnection,
} from '@/data/assistant/connectableAssistants';
import { useAiAssistantConnections } from '@/data/assistant/useAiAssistantConnections';
import { OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title1 } from '@/design-system/typography/Title1';

/**
 * Shared by the status update and the two tracked events, so that they name the same task.
 */
const taskType = OnboardingTaskType.ConnectAiAssistant;
/**
 * The logos at the top, in this order. The list further down comes from CONNECTABLE_ASSISTANTS
 * instead, and the accessibility label of the logo row is written by hand, so a change here needs
 * the label changed too.
 */
const SHOWN = ['GROK', 'CLAUDE', 'CHATGPT'] as const;

/** Offers to connect the AI that the member already uses. */
export function ChooseAssistant() {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const close = useCloseTask();
  const { updateTaskStatus } = useOnboardingTaskActions();
  const { connections, refetch } = useAiAssistantConnections();
  // A connection may be made outside this screen, so the list is asked for again on each return to
  // it. useCallback keeps the effect from running anew on each render, and void drops the promise,
  // since a focus effect may return nothing but a cleanup function.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  // Any connection counts, even one whose kind is not among the assistants listed here.
  const isConnected = connections.length > 0;
  // The lookup may find no assistant, which leaves undefined in the array. That does no harm to
  // includes(kind) below: no row has an undefined kind, so such a connection marks no row but
  // still appears by its appName in the line above the list.
  const connectedKinds = connections.map(
    (connection) => getConnectableAssistantForConnection(connection)?.kind,
  );

  // Stores the status, then closes at once without waiting for the update to finish.
  const end = (status: OnboardingTaskInputStatus) => {
    updateTaskStatus(taskType, status);
    close();
  };
  // Skipping is tracked here and not in end(), because end() also serves the Continue button.
  const skip = () => {
    trackOnboardingEvent('Connect AI Assistant Skipped', { taskType });
    end(OnboardingTaskInputStatus.Skipped);
  };
  // The kind travels as a route parameter, and the connect screen looks the assistant up by it.
  // Pressing a row that is already connected opens the same screen.
  const choose = (kind: string) => {
    trackOnboardingEvent('Connect AI Assistant Pressed', { taskType, assistant: kind });
    navigate('ConnectAiAssistantConnect', { kind });
  };
  // One way out is open at a time. With no connection, Continue is disabled and 'Not now' is
  // offered; with one or more, Continue is enabled and onSkip is undefined.
  return (
    <TaskScreen
      isSubmitDisabled={!isConnected}
      submitTitle="Continue"
      onSkip={isConnected ? undefined : skip}
      onSubmit={() => end(OnboardingTaskInputStatus.Completed)}
      skipTitle="Not now"
      title="Your AI">
      <View
        accessibilityLabel="Grok, Claude and ChatGPT logos"
        accessibilityRole="image"
        accessible
        style={styles.logos}>
        {SHOWN.map((kind) => (
          <AiAssistantLogo key={kind} kind={kind} size={64} />
        ))}
      </View>
      <Title1 accessibilityRole="header" style={styles.centred}>
        Use Tidera inside your AI
      </Title1>
      <Body color="secondary" style={styles.centred}>
        Ask your favorite AI about your health data, or just tell it what you ate.
      </Body>
      {isConnected && (
        <View style={styles.connected}>
          <TideraIcon color="secondary" name="check-circle" size={20} />
          <Callout color="secondary">
            Connected to {connections.map(({ appName }) => appName).join(' and ')}
          </Callout>
        </View>
      )}
      <GlassBorder borderRadius={24} style={styles.list}>
        {CONNECTABLE_ASSISTANTS.map(({ kind, name, requirement }, index) => (
          <PressableWithHighlight
            key={kind}
            onPress={() => choose(kind)}
            pressableId={`onboarding.connectAiAssistant.${kind}`}>
            <View style={[styles.row, index > 0 && styles.ruled]}>
              <AiAssistantLogo kind={kind} />
              <View style={styles.name}>
                <Callout fontWeight="600">{name}</Callout>
                {requirement && <Footnote color="tertiary">{requirement}</Footnote>}
              </View>
              {connectedKinds.includes(kind) && <Callout color="tertiary">Connected</Callout>}
              <ChevronIcon color="tertiary" />
            </View>
          </PressableWithHighlight>
        ))}
      </GlassBorder>
      <Footnote color="tertiary" style={styles.centred}>
        You can connect or disconnect anytime in Settings › AI Assistants.
      </Footnote>
    </TaskScreen>
  );
}

/**
 * The list has a negative side margin of spacing.s, which makes it wider than the text around it
 * by that much on each side. The rule is a top border given to rows from index 1 on, so three rows
 * have two rules and none at the outer edges.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  logos: { flexDirection: 'row', gap: spacing.sm, justifyContent: 'center', paddingVertical: spacing.l },
  centred: { textAlign: 'center' },
  connected: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, justifyContent: 'center' },
  list: {
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    marginHorizontal: -spacing.s,
  },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  ruled: { borderTopColor: colors.glassDivider, borderTopWidth: 1 },
  name: { flex: 1 },
}));
