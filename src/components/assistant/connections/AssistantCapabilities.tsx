import { View } from 'react-native';

import { ASSISTANT_CAPABILITIES } from '@/data/assistant/connectableAssistants';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { SettingRow } from '@/design-system/settings/SettingRow';
import { SettingsGroup } from '@/design-system/settings/SettingsGroup';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';

/** What an outside assistant may see and do once it is connected. */
export const AssistantCapabilities = ({ name }: { name: string }) => (
  <SettingsGroup title={`What ${name} can do`}>
    {ASSISTANT_CAPABILITIES.map(({ icon, title, description }, index) => (
      <SettingRow
        customContent={
          <View style={{ alignItems: 'center', flexDirection: 'row', gap: 12 }}>
            <TideraIcon color="secondary" name={icon} size="small" />
            <View style={{ flex: 1 }}>
              <Callout fontWeight="600">{title}</Callout>
              <Footnote color="tertiary">{description}</Footnote>
            </View>
          </View>
        }
        key={title}
        showSeparator={index < ASSISTANT_CAPABILITIES.length - 1}
      />
    ))}
  </SettingsGroup>
);
