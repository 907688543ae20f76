/*
 * Renders a Title3 with the header role for screen readers; a caller's style can replace the
 * bottom margin of 22.
 */
import { StyleSheet } from 'react-native';

import type { TideraTextProps } from '@/design-system/typography/ScaleText';
import { Title3 } from '@/design-system/typography/Title3';

/** The title of an onboarding page. */
export const OnboardingHeader = ({ style, ...props }: TideraTextProps) => (
  <Title3 accessibilityRole="header" {...props} style={[styles.title, style]} />
);

const styles = StyleSheet.create({ title: { marginBottom: 22 } });
