import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface OnboardingButtonContainerProps extends Pick<ViewProps, 'onLayout'> {
  children: ReactNode;
}

/** Holds the buttons at the end of an onboarding page. */
export const OnboardingButtonContainer = (props: OnboardingButtonContainerProps) => (
  <View {...props} style={styles.container} />
);

const styles = StyleSheet.create({ container: { margin: 16, marginBottom: 30 } });
