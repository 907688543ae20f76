/*
 * Nests a content view in a TideraScrollView: the outer one scrolls, the inner one keeps the
 * content clear of the chosen edges.
 */
import { StyleSheet } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';

import { TideraContentView } from '@/design-system/cards/TideraContentView';

import { TideraScrollView, type TideraScrollViewProps } from './TideraScrollView';

/**
 * Left and right are in each set; the names tell only of top and bottom. `satisfies` checks the
 * edges yet keeps the exact keys, which become the values of `touchesEdges`.
 */
const EDGES = {
  both: ['top', 'bottom', 'left', 'right'],
  bottom: ['bottom', 'left', 'right'],
  top: ['top', 'left', 'right'],
  neither: ['left', 'right'],
} satisfies Record<string, Edge[]>;

interface ScrollingScreenContainerProps extends TideraScrollViewProps {
  /** Which edges of the screen the content reaches, and so must keep clear of. */
  touchesEdges?: keyof typeof EDGES;
  defaultPadding?: boolean;
}

/** The usual body of a screen. */
export function ScrollingScreenContainer({
  touchesEdges = 'neither',
  defaultPadding = false,
  children,
  ...props
}: ScrollingScreenContainerProps) {
  // The scroll view gives its container only a minimum height; the content view must grow into it,
  // or children could not fill or centre themselves.
  const isFilled = props.makeContentContainerAtLeastSameHeightAsScrollView;
  return (
    <TideraScrollView {...props}>
      <TideraContentView
        defaultPadding={defaultPadding}
        edges={EDGES[touchesEdges]}
        style={isFilled && styles.fill}>
        {children}
      </TideraContentView>
    </TideraScrollView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
