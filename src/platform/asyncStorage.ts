/*
 * Passes AsyncStorage on, its type narrowed to the calls listed here.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

type Calls = 'getItem' | 'setItem' | 'removeItem' | 'getAllKeys' | 'multiGet' | 'multiRemove' | 'clear';

export const asyncStorage: Pick<typeof AsyncStorage, Calls> = AsyncStorage;
