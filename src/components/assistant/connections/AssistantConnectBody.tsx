/*
 * Lays out the page for one outside assistant: logo and name, numbered steps, a button that opens
 * the assistant, and the list of what it can do. The texts and the choice of buttons come from the
 * `ConnectableAssistant` entry, while copying and opening are left to `useConnectActions`. When
 * `connected` is true, the steps and the open button give way to a short label under the name.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { ConnectableAssistant } from '@/data/assistant/connectableAssistants';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { SettingRow } from '@/design-system/settings/SettingRow';
import { SettingsGroup } from '@/design-system/settings/SettingsGroup';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Title1 } from '@/design-system/typography/Title1';
import { logger } from '@/lib/instrumentation/logger';

import { AiAssistantLogo } from './AiAssistantLogo';
import { AssistantCapabilities } from './AssistantCapabilities';
import { type ConnectSource, useConnectActions } from './useConnectActions';

interface AssistantConnectBodyProps {
  assistant: ConnectableAssistant;
  /**
   * While it is missing, the copy and open buttons are drawn but disabled, so the steps can
   * already be read.
   */
  serverUrl?: string;
  source: ConnectSource;
  connected?: boolean;
}

/** How to connect one outside assistant, and what it can do then. */
export function AssistantConnectBody({
  assistant,
  serverUrl,
  source,
  connected = false,
}: AssistantConnectBodyProps) {
  const styles = createStyles(useTheme());
  const { copyLink, openAssistant } = useConnectActions(serverUrl, source);
  // Nothing sets this back to false, so the button goes on saying `Copied` after the first
  // success. It can still be pressed to copy again.
  const [isCopied, setIsCopied] = useState(false);
  const { kind, name, steps, actionTitle, copiesUrl, sheetNote } = assistant;
  // The name of this kind would not fit into a sentence, so the texts say `your AI app` and `it`
  // instead. The heading still shows `name`.
  const isUnnamed = kind === 'OTHER';
  const copy = async () => {
    try {
      // Awaited, so that `Copied` appears only after the copying has succeeded. A rejection leaves
      // the label as it was and brings up the toast.
      await copyLink(assistant);
      setIsCopied(true);
    } catch (error) {
      logger.warn('[AssistantConnectBody] could not copy the link', { error });
      Toast.show({ type: 'error', text1: 'The link could not be copied.' });
    }
  };
  // Placed beside the first step, and only for assistants with `copiesUrl`. The press handler can
  // drop the promise with `void` because `copy` catches its own errors.
  const copyButton = (
    <TideraButton
      buttonId={`aiAssistants.copyLink.${kind}`}
      disabled={!serverUrl}
      onPress={() => void copy()}
      size="small"
      title={isCopied ? 'Copied' : 'Copy'}
      type="tinted"
    />
  );
  // Each step is its own React key, so the steps of one assistant must differ from each other.
  // Numbers start at 1 for index 0, and the last step has no separator: with three steps, that is
  // index 2. An assistant without an `actionTitle` gets no open button and no `sheetNote` either,
  // since the note is drawn only below that button.
  return (
    <>
      <View style={styles.head}>
        <AiAssistantLogo kind={kind} size={72} />
        <Title1 accessibilityRole="header">{name}</Title1>
        {connected && <Callout color="tertiary">Connected</Callout>}
      </View>
      {!connected && (
        <>
          <SettingsGroup
            description={`Takes about a minute. You’ll finish in ${isUnnamed ? 'your AI app' : name}, then come back here.`}
            title="How to connect">
            {steps.map((step, index) => (
              <SettingRow
                customContent={
                  <View style={styles.step}>
                    <View style={styles.number}>
                      <FootnoteStrong>{index + 1}</FootnoteStrong>
                    </View>
                    <Callout style={styles.text}>{step}</Callout>
                  </View>
                }
                key={step}
                rightContent={index === 0 && copiesUrl && copyButton}
                showSeparator={index < steps.length - 1}
              />
            ))}
          </SettingsGroup>
          {actionTitle && (
            <View style={styles.action}>
              <TideraButton
                buttonId={`aiAssistants.open.${kind}`}
                disabled={!serverUrl}
                onPress={() => void openAssistant(assistant)}
                size="large"
                title={actionTitle}
                type="filled"
              />
              {sheetNote && (
                <Footnote color="tertiary" style={styles.note}>
                  {sheetNote}
                </Footnote>
              )}
            </View>
          )}
        </>
      )}
      <AssistantCapabilities name={isUnnamed ? 'it' : name} />
    </>
  );
}

/**
 * In `number`, the radius of 14 is half of the 28 by 28 box, which makes it a circle; the three
 * values have to change together.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  head: { alignItems: 'center', gap: spacing.sm, marginBottom: spacing.xl },
  step: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  number: {
    alignItems: 'center',
    backgroundColor: colors.background.tertiary,
    borderRadius: 14,
    height: 28,
    justifyContent: 'center',
    width: 28,
  },
  text: { flex: 1 },
  action: { gap: spacing.s, marginBottom: spacing.xl, marginHorizontal: spacing.sm },
  note: { textAlign: 'center' },
}));
