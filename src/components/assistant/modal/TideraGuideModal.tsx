/*
 * Lists what the assistant can do, section by section, with example questions that are sent when
 * pressed. Each text is first resolved to one wording, depending on whether the member has active
 * glucose values. The resolved prompt is then used throughout: as the label, as the React key, in
 * analytics and as the message. Pressing one also closes the sheet, which brings the chat back
 * into view.
 */
import { Keyboard, View } from 'react-native';

import { useMemberGlucoseStatusValues } from '@/data/sensors/useMemberGlucoseStatus';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { ContentCallout } from '@/design-system/cards/ContentCallout';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { AssistantSheet } from './AssistantSheet';
import { GUIDE_SECTIONS, type GuideText } from './guideSections';

interface TideraGuideModalProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Optional, because the chat may not have supplied a way to ask yet. A press without it is still
   * reported and closes the sheet, but sends nothing.
   */
  onSendMessage?: (text: string) => void;
}

/** What the assistant can do, with questions that ask themselves when they are pressed. */
export function TideraGuideModal({ isVisible, onClose, onSendMessage }: TideraGuideModalProps) {
  const styles = createStyles(useTheme());
  const { hasActiveGlucose } = useMemberGlucoseStatusValues();
  const choose = (text: GuideText) =>
    typeof text === 'string' ? text : text[hasActiveGlucose ? 'glucose' : 'neutral'];

  // Takes the resolved wording without the quotation marks drawn around it on the button. The
  // message is handed over before onClose, so the question is already on its way when the sheet
  // goes.
  const ask = (prompt: string) => {
    posthogCapture('Tidera Guide - Suggestion Pressed', { prompt });
    // Lowers a keyboard that may still be open from the chat's input, so that it does not cover
    // the answer.
    Keyboard.dismiss();
    onSendMessage?.(prompt);
    onClose();
  };
  return (
    <AssistantSheet
      closeId="quorviGuide.close"
      isVisible={isVisible}
      onClose={onClose}
      patternId="usageGuideIconGrain"
      title="Quorvi Guide">
      <Callout color="secondary">
        I'm your personal health assistant, designed to help you understand your metabolic health data and
        provide evidence-based guidance.
      </Callout>
      <ContentCallout
        body="All message examples below can be tapped to send as a message to me!"
        title="💡 Tip"
      />
      {GUIDE_SECTIONS.map(({ title, description, prompts }) => (
        <View key={title} style={styles.section}>
          <Headline accessibilityRole="header">{title}</Headline>
          <Callout color="secondary">{choose(description)}</Callout>
          {prompts.map(choose).map((prompt) => (
            <OpacityButton buttonId="quorviGuide.prompt" key={prompt} onPress={() => ask(prompt)}>
              <GlassBorder style={styles.prompt}>
                <Callout style={styles.promptText}>"{prompt}"</Callout>
              </GlassBorder>
            </OpacityButton>
          ))}
        </View>
      ))}
    </AssistantSheet>
  );
}

/**
 * The minimum height of 48 keeps one-line prompts easy to hit, while longer ones can still grow.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  section: { gap: spacing.s },
  prompt: {
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  promptText: { fontStyle: 'italic' },
}));
