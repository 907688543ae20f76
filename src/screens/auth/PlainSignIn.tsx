/*
 * Bare sign-in form that keeps both fields in local state and leaves the rest to the start-up
 * machine. Mounting it sends LOG_IN, the button sends SUBMIT_CREDS with the fields as typed, and
 * the machine's error comes back through its context.
 */
import { useEffect, useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';

import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';

/**
 * A value that is not an Error, such as undefined or a plain string, gives an empty text.
 */
const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

/** Takes the member's address and password. */
export function PlainSignIn() {
  const actor = StartupMachineContext.useActorRef();
  const message = StartupMachineContext.useSelector(({ context }) => messageOf(context.errors));
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');

  useEffect(() => actor.send({ type: 'LOG_IN' }), [actor]);

  return (
    <View>
      <TextInput accessibilityLabel="Email" onChangeText={setEmail} value={email} />
      <TextInput accessibilityLabel="Password" onChangeText={setPassword} secureTextEntry value={password} />
      <Pressable
        accessibilityRole="button"
        onPress={() => actor.send({ type: 'SUBMIT_CREDS', email, password })}>
        <Text>Sign in</Text>
      </Pressable>
      <Text>{message}</Text>
    </View>
  );
}
