/*
 * Puts content in a safe area view, with the screen padding of `createCardStyles` on request.
 */
import type { ComponentProps } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTheme } from '@/design-system/theme/useTheme';

import { createCardStyles } from './createCardStyles';

interface TideraContentViewProps extends ComponentProps<typeof SafeAreaView> {
  defaultPadding?: boolean;
}

/** Holds a screen's content clear of the phone's edges. */
export function TideraContentView({
  defaultPadding = false,
  edges = ['bottom', 'left', 'right'],
  style,
  ...props
}: TideraContentViewProps) {
  const { content } = createCardStyles(useTheme());
  // The top edge is not among the default `edges`, so a screen with nothing above its content has
  // to pass it.
  return <SafeAreaView {...props} edges={edges} style={[defaultPadding && content, style]} />;
}
