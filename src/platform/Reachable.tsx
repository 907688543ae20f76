import { View, type ViewProps } from 'react-native';

import { Reach } from './Reach';

export interface ReachableProps extends ViewProps {
  when: boolean;
}

/**
 * What can lie behind a window, or beside the page that is shown. Out of sight a screen reader and a keyboard pass it by,
 * and a toast may cover its place.
 */
export const Reachable = ({ children, when, ...props }: ReachableProps) => (
  // The phone would build a view anew that it has left out at first, and all that it holds.
  <View {...props} aria-hidden={!when} collapsable={false}>
    <Reach when={when}>{children}</Reach>
  </View>
);
