import { useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';

import { useSession } from '@/data/session/useSession';
import { useMe } from '@/data/user/useMe';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';

/** Signs a member in and greets them. */
export function PlainSignIn() {
  const { me, backendError } = useMe();
  const saveSession = useSession((session) => session.saveSession);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [message, setMessage] = useState('');

  const signIn = async () => {
    try {
      await saveSession(await signInWithPassword(email.toLowerCase().trim(), password));
    } catch (error) {
      setMessage(error instanceof Error ? error.message : String(error));
    }
  };

  return (
    <View>
      <TextInput accessibilityLabel="Email" onChangeText={setEmail} value={email} />
      <TextInput accessibilityLabel="Password" onChangeText={setPassword} secureTextEntry value={password} />
      <Pressable accessibilityRole="button" onPress={signIn}>
        <Text>Sign in</Text>
      </Pressable>
      <Text>{me ? `Hello ${me.firstName}` : (backendError?.message ?? message)}</Text>
    </View>
  );
}
