import 'react-native-get-random-values';
import { getItemAsync, setItemAsync } from 'expo-secure-store';

const makeKey = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

/** The key with which a store of that name is encrypted. The phone's secure store keeps it. */
export async function getStoreKey(name: string): Promise<string | undefined> {
  const kept = await getItemAsync(name);
  if (kept) return kept;
  const key = makeKey();
  await setItemAsync(name, key);
  return key;
}
