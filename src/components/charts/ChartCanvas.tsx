import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Svg } from 'react-native-svg';

import { ChartWords } from './ChartWords';

interface ChartCanvasProps {
  /** What a screen reader tells in place of the single texts and numbers of the drawing. */
  description?: string;
  children: ReactNode;
}

/** A drawing that fills the view around it. */
export const ChartCanvas = ({ children, description }: ChartCanvasProps) => (
  <>
    <ChartWords description={description} />
    <Svg aria-hidden height="100%" style={StyleSheet.absoluteFill} width="100%">
      {children}
    </Svg>
  </>
);
