/*
 * Draws the header above the assistant's conversations by filling SectionHeader with an icon,
 * texts and a button as its child. It keeps no state: a press goes straight to onCompose, and the
 * parent decides what starting a chat means.
 */
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';

import { SectionHeader } from './SectionHeader';

/** Heads the conversations with the assistant. */
export function ChatAgentHeader({ onCompose }: { onCompose: () => void }) {
  // The button's content is passed as children, so the icon and the caption are each given the
  // filled button's text colour here.
  const { text } = useTheme().colors.buttons.filled;
  return (
    <SectionHeader
      icon={<TideraIcon color="interactiveTint" name="auto-awesome" size="small" />}
      subtitle="Ask about meals, habits, labs, or today's plan"
      title="Quorvi">
      <TideraButton buttonId="aiCoachBanner.startChat" onPress={onCompose} size="small" type="filled">
        <View style={{ alignItems: 'center', flexDirection: 'row', gap: 4 }}>
          <TideraCommunityIcon name="pencil-outline" size={16} style={{ color: text }} />
          <Caption1Strong color={text}>Start chat</Caption1Strong>
        </View>
      </TideraButton>
    </SectionHeader>
  );
}
