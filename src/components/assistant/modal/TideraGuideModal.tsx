import { Keyboard, View } from 'react-native';
import { GestureHandlerRootView, ScrollView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMemberGlucoseStatusValues } from '@/data/sensors/useMemberGlucoseStatus';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { ContentCallout } from '@/design-system/cards/ContentCallout';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { ModalWindow } from '@/platform/ModalWindow';

import { AssistantEmblem } from './AssistantEmblem';
import { GUIDE_SECTIONS, type GuideText } from './guideSections';

interface TideraGuideModalProps {
  isVisible: boolean;
  onClose: () => void;
  onSendMessage?: (text: string) => void;
}

/** What the assistant can do, with questions that ask themselves when they are pressed. */
export function TideraGuideModal({ isVisible, onClose, onSendMessage }: TideraGuideModalProps) {
  const styles = createStyles(useTheme());
  const { top, bottom } = useSafeAreaInsets();
  const { hasActiveGlucose } = useMemberGlucoseStatusValues();
  const choose = (text: GuideText) =>
    typeof text === 'string' ? text : text[hasActiveGlucose ? 'glucose' : 'neutral'];

  const ask = (prompt: string) => {
    posthogCapture('Tidera Guide - Suggestion Pressed', { prompt });
    Keyboard.dismiss();
    onSendMessage?.(prompt);
    onClose();
  };
  return (
    <ModalWindow animationType="slide" onRequestClose={onClose} visible={isVisible}>
      <GestureHandlerRootView style={styles.window}>
        <View style={[styles.head, { paddingTop: top + 12 }]}>
          <AssistantEmblem patternId="usageGuideIconGrain" />
          <Headline accessibilityRole="header" style={styles.title}>
            Quorvi Guide
          </Headline>
          <GlassCloseButton buttonId="quorviGuide.close" diameter={40} iconSize={24} onPress={onClose} />
        </View>
        <ScrollView
          contentContainerStyle={[styles.body, { paddingBottom: bottom + 20 }]}
          showsVerticalScrollIndicator={false}>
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
        </ScrollView>
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  window: { backgroundColor: colors.background.primary, flex: 1 },
  head: {
    alignItems: 'center',
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.m,
  },
  title: { flex: 1 },
  body: { gap: spacing.l, padding: spacing.m },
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
