/*
 * Hands on the library's own jest mock under the name that importers expect.
 */
import mock from '@react-native-async-storage/async-storage/jest/async-storage-mock';

export const asyncStorage = mock;
