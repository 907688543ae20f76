import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Names a window by the title in it, or as it is told. The phone reads the window's first words by itself. */
export function useDialogName(_content: RefObject<View | null>, _name?: string): void {}
