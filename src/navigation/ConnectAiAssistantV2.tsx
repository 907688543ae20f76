/*
 * Joins two screens into one stack that starts with the choice of an assistant and has a second
 * screen for connecting it.
 */
import type { ConnectAiAssistantRoutes } from '@/navigation/core/routes';
import { ChooseAssistant } from '@/screens/onboarding-tasks/ChooseAssistant';
import { ConnectAssistant } from '@/screens/onboarding-tasks/ConnectAssistant';

import type { Screens } from './Screens';
import { stackOf } from './stackOf';

/**
 * Both routes share this object, so a change here alters the two screens alike.
 */
const options = { headerShown: false };

const routes: Screens<ConnectAiAssistantRoutes> = {
  ConnectAiAssistantChoose: { getComponent: () => ChooseAssistant, options },
  ConnectAiAssistantConnect: { getComponent: () => ConnectAssistant, options },
};

/** The set-up task in which an outside assistant is connected. */
export const ConnectAiAssistantV2 = stackOf('ConnectAiAssistantChoose', () => routes);
