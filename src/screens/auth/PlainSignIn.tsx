import { AuthenticationDetails, CognitoUser, type CognitoUserSession } from 'amazon-cognito-identity-js';
import { useEffect, useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';

import { GRAPHQL_API_URL } from '@/constants/environment';
import { GetMe } from '@/data/user/graphql/GetMe';
import { authStorage } from '@/lib/auth/authStorage';
import { userPool } from '@/lib/auth/userPool';
import { request } from 'graphql-request';

async function readFirstName(session: CognitoUserSession): Promise<string> {
  const authorization = `Bearer ${session.getAccessToken().getJwtToken()}`;
  const { me } = await request(GRAPHQL_API_URL, GetMe, {}, { authorization });
  return me.firstName;
}

/** Signs a member in and greets them. */
export function PlainSignIn() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [message, setMessage] = useState('');

  const greet = (session: CognitoUserSession) =>
    readFirstName(session).then(
      (name) => setMessage(`Hello ${name}`),
      (error: Error) => setMessage(error.message),
    );

  useEffect(() => {
    void authStorage.sync().then(() => {
      userPool
        .getCurrentUser()
        ?.getSession((_: unknown, session: CognitoUserSession | null) => session && void greet(session));
    });
  }, []);

  const signIn = () => {
    const user = new CognitoUser({ Username: email, Pool: userPool, Storage: authStorage });
    user.authenticateUser(new AuthenticationDetails({ Username: email, Password: password }), {
      onSuccess: (session) => void greet(session),
      onFailure: (error: Error) => setMessage(error.message),
    });
  };

  return (
    <View>
      <TextInput accessibilityLabel="Email" onChangeText={setEmail} value={email} />
      <TextInput accessibilityLabel="Password" onChangeText={setPassword} secureTextEntry value={password} />
      <Pressable accessibilityRole="button" onPress={signIn}>
        <Text>Sign in</Text>
      </Pressable>
      <Text>{message}</Text>
    </View>
  );
}
