/*
 * Sets onboarding copy in Body with a line height of 28, which a caller's style can still replace.
 */
import { StyleSheet } from 'react-native';

import { Body } from '@/design-system/typography/Body';
import type { TideraTextProps } from '@/design-system/typography/ScaleText';

/** The text of an onboarding page. */
export const OnboardingBody = ({ style, ...props }: TideraTextProps) => (
  <Body {...props} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { lineHeight: 28 } });
