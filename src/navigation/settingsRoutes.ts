import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import type { SettingsRoutes } from '@/navigation/core/routes';
import { AiAssistantConnect } from '@/screens/settings/ai-assistants/AiAssistantConnect';
import { AiAssistantDetail } from '@/screens/settings/ai-assistants/AiAssistantDetail';
import { AiAssistants } from '@/screens/settings/ai-assistants/AiAssistants';
import { SensorModule } from '@/screens/devices/SensorModule';
import { About } from '@/screens/settings/About';
import { Disclaimer } from '@/screens/settings/Disclaimer';
import { GiftCardsWebView } from '@/screens/settings/GiftCardsWebView';
import { HealthDataImportScreen } from '@/screens/settings/HealthDataImportScreen';
import { HeartRateSettings } from '@/screens/settings/HeartRateSettings';
import { NotificationInstructions } from '@/screens/settings/NotificationInstructions';
import { NotificationSettings } from '@/screens/settings/NotificationSettings';
import { Personalization } from '@/screens/settings/Personalization';
import { Referral } from '@/screens/settings/Referral';
import { SettingsRoot } from '@/screens/settings/SettingsRoot';
import { WebScreen } from '@/screens/web/WebScreen';

import { DebugMenuStack } from './DebugMenuStack';
import { HealthDebuggerStack } from './HealthDebuggerStack';
import type { RouteList } from './RouteList';

/** The screens of the settings. "SettingsRoot" comes first. */
export const settingsRoutes: RouteList<SettingsRoutes> = [
  {
    name: 'SettingsRoot',
    getComponent: () => SettingsRoot,
    options: { title: 'Settings', ...transparentHeaderOptions },
  },
  { name: 'AiAssistants', getComponent: () => AiAssistants },
  { name: 'AiAssistantDetail', getComponent: () => AiAssistantDetail },
  { name: 'AiAssistantConnect', getComponent: () => AiAssistantConnect },
  { name: 'settings/about', getComponent: () => About },
  { name: 'Personalization', getComponent: () => Personalization },
  { name: 'NotificationSettings', getComponent: () => NotificationSettings },
  { name: 'NotificationInstructions', getComponent: () => NotificationInstructions },
  { name: 'Disclaimer', getComponent: () => Disclaimer },
  { name: 'ReferFriend', getComponent: () => Referral, options: { presentation: 'modal' } },
  { name: 'GiftCardsWebView', getComponent: () => GiftCardsWebView },
  { name: 'HeartRateSettings', getComponent: () => HeartRateSettings, options: { presentation: 'modal' } },
  { name: 'settings/health-data-import', getComponent: () => HealthDataImportScreen },
  { name: 'SensorModule', getComponent: () => SensorModule },
  { name: 'WebModal', getComponent: () => WebScreen },
  { name: 'DebugMenu', getComponent: () => DebugMenuStack, options: { headerShown: false } },
  {
    name: 'HealthDebugger',
    getComponent: () => HealthDebuggerStack,
    options: { headerShown: false, presentation: 'modal' },
  },
];
