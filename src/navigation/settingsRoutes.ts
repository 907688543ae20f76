/*
 * Maps the route names of the settings to functions that return their components, with options
 * where an entry departs from the stack's defaults. Some names also exist in other tables:
 * WebModal is a root route too, and SensorModule is a sensor route. React Navigation offers a
 * navigate action to the nearest navigator first, so WebModal asked for within a stack of these
 * routes opens in that stack and not at the root.
 */
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import type { SettingsRoutes } from '@/navigation/core/routes';
import { SensorModule } from '@/screens/devices/SensorModule';
import { About } from '@/screens/settings/About';
import { AiAssistantConnect } from '@/screens/settings/ai-assistants/AiAssistantConnect';
import { AiAssistantDetail } from '@/screens/settings/ai-assistants/AiAssistantDetail';
import { AiAssistants } from '@/screens/settings/ai-assistants/AiAssistants';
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
import type { Screens } from './Screens';

/** The screens of the settings. */
export const settingsRoutes: Screens<SettingsRoutes> = {
  SettingsRoot: {
    // The shared header options are spread after the title, so a title among them would win over
    // this one. Put anything that must override them below the spread.
    getComponent: () => SettingsRoot,
    options: { title: 'Settings', ...transparentHeaderOptions },
  },
  AiAssistants: { getComponent: () => AiAssistants },
  AiAssistantDetail: { getComponent: () => AiAssistantDetail },
  AiAssistantConnect: { getComponent: () => AiAssistantConnect },
  'settings/about': { getComponent: () => About },
  Personalization: { getComponent: () => Personalization },
  NotificationSettings: { getComponent: () => NotificationSettings },
  NotificationInstructions: { getComponent: () => NotificationInstructions },
  Disclaimer: { getComponent: () => Disclaimer },
  ReferFriend: { getComponent: () => Referral, options: { presentation: 'modal' } },
  GiftCardsWebView: { getComponent: () => GiftCardsWebView },
  HeartRateSettings: { getComponent: () => HeartRateSettings, options: { presentation: 'modal' } },
  'settings/health-data-import': { getComponent: () => HealthDataImportScreen },
  SensorModule: { getComponent: () => SensorModule },
  WebModal: { getComponent: () => WebScreen },
  DebugMenu: { getComponent: () => DebugMenuStack, options: { headerShown: false } },
  HealthDebugger: {
    // The outer header is off so that it cannot stack on one drawn inside. DebugMenu does the same
    // but is pushed like an ordinary screen, while this one opens as a modal.
    getComponent: () => HealthDebuggerStack,
    options: { headerShown: false, presentation: 'modal' },
  },
};
