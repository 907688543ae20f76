import type { TextInput } from 'react-native';

/** Writes into a field that keeps its own text. Its `onChangeText` is not called. */
export const setFieldText = (field: TextInput | null, text: string): void => field?.setNativeProps({ text });
