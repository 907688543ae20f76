import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Svg } from 'react-native-svg';

/** A drawing that fills the view around it. */
export const ChartCanvas = ({ children }: PropsWithChildren) => (
  <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
    {children}
  </Svg>
);
