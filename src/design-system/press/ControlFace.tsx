import { createContext, use } from 'react';
import { View } from 'react-native';

import { PressFace, type PressFaceProps } from '@/platform/PressFace';

/** What the control around says and does, if it leaves that to its face. */
export const FacedControl = createContext<Omit<PressFaceProps, 'children' | 'style'> | undefined>(undefined);

/**
 * What a card that `holdsControls` reads as: a button beside those on the card. To the eye and the finger the whole card
 * stays one.
 */
export function ControlFace(props: Pick<PressFaceProps, 'children' | 'onLayout' | 'style'>) {
  const control = use(FacedControl);
  return control?.onPress ? <PressFace {...control} {...props} /> : <View {...props} />;
}
