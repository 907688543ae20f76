import { type ReactNode, useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSession } from '@/data/session/useSession';
import { followSession } from '@/data/start-up/followSession';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { useTheme } from '@/design-system/theme/useTheme';

/** Holds back what needs to know whether somebody is signed in. */
export function SessionGate({ children }: { children: ReactNode }) {
  const isRestored = useSession((session) => session.isRestored);
  const actor = StartupMachineContext.useActorRef();
  const [isOpen, setIsOpen] = useState(false);
  const { colors } = useTheme();

  // Before the next frame: a waiting sign between two frames only costs time.
  useLayoutEffect(() => {
    if (!isRestored) return;
    followSession(actor);
    setIsOpen(true);
  }, [actor, isRestored]);

  if (isOpen) return children;
  return (
    <View style={styles.waiting}>
      <ActivityIndicator color={colors.text.primary} />
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
