import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';

interface FullScreenImageBackgroundProps {
  /** A picture that comes with the app; it goes before a remote one. */
  localSource?: ImageRequireSource;
  sourceUri?: string;
  /** From 0 to 1. */
  darkenOpacity?: number;
  children?: ReactNode;
}

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.8)'] as const;

/** A picture behind a whole screen, darker towards its end, so that white text can be read there. */
export function FullScreenImageBackground({
  localSource,
  sourceUri,
  darkenOpacity = 0,
  children,
}: FullScreenImageBackgroundProps) {
  const source = localSource ?? (sourceUri ? { uri: sourceUri } : undefined);
  return (
    <View style={styles.container}>
      {source !== undefined && (
        <View aria-hidden style={[StyleSheet.absoluteFill, styles.ground]}>
          <Image contentFit="cover" priority="high" source={source} style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, { backgroundColor: 'black', opacity: darkenOpacity }]} />
          <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, height: '100%' },
  // White text can be read before the picture has come, and without it.
  ground: { backgroundColor: 'black' },
});
