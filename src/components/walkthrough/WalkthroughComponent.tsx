import { cloneElement, type ReactElement, type Ref } from 'react';
import type { View } from 'react-native';

const components: Record<string, View | null | undefined> = {};

/** The views on which a walkthrough can shine, by their id. */
export const getComponents = () => components;

interface WalkthroughComponentProps {
  id: string;
  children: ReactElement<{ ref?: Ref<View> }>;
}

/** Registers its one child under the id. */
export const WalkthroughComponent = ({ children, id, ...rest }: WalkthroughComponentProps) =>
  cloneElement(children, {
    ...rest,
    ref: (view: View | null) => {
      components[id] = view;
    },
  });
