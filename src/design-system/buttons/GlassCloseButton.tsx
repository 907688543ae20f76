/*
 * The glass circle with a close glyph; its label can be replaced.
 */
import { GlassCircleButton, type GlassCircleButtonProps } from './GlassCircleButton';

export const GlassCloseButton = (props: Omit<GlassCircleButtonProps, 'icon'>) => (
  <GlassCircleButton accessibilityLabel="Close" {...props} icon="close" />
);
