/*
 * Ties the welcome page's two buttons to different owners: signing in is an event for the start-up
 * machine, while learning more is plain navigation.
 */
import { useNavigation } from '@react-navigation/native';

import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';

import { WelcomeView } from './_components/WelcomeView';

export function WelcomeScreen() {
  const actor = StartupMachineContext.useActorRef();
  const { navigate } = useNavigation();
  return (
    <WelcomeView
      onLearnMorePress={() => navigate('LearnMore1')}
      onLoginPress={() => actor.send({ type: 'LOG_IN' })}
    />
  );
}
