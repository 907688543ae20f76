/*
 * The glass circle with a back arrow; its label can be replaced.
 */
import { GlassCircleButton, type GlassCircleButtonProps } from './GlassCircleButton';

export const GlassBackButton = (props: Omit<GlassCircleButtonProps, 'icon'>) => (
  <GlassCircleButton accessibilityLabel="Back" {...props} icon="arrow-back" />
);
