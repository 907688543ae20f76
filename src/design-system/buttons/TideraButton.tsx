/*
 * Joins the theme's colours, the size's paddings and the press animation into the props of
 * ButtonBase. The colours come first, since the icons are rendered with the text colour, and the
 * size follows the icons, since its paddings depend on which of them exist. The glass look swaps
 * the opacity feedback for an overlay and a slight growth. The component is memoised, so callers
 * should keep handlers, render functions and config objects stable between renders.
 */
import { memo, type ReactNode, useMemo } from 'react';

import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { useTheme } from '@/design-system/theme/useTheme';

import { ButtonBase, type ButtonBaseProps } from './ButtonBase';
import { type ButtonConfig, type ButtonType, getButtonColors } from './buttonColors';
import { type ButtonSize, getButtonSize } from './buttonSizes';
import { SelectionBorder } from './SelectionBorder';

type RenderIcon = (props: { style: { color: string } }) => ReactNode;

type Passed =
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'accessibilityState'
  | 'allowFontScaling'
  | 'buttonId'
  | 'children'
  | 'containerStyle'
  | 'disabled'
  | 'disallowInterruption'
  | 'hitSlop'
  | 'maxFontSizeMultiplier'
  | 'onLongPress'
  | 'onPress'
  | 'style'
  | 'testID'
  | 'textStyle'
  | 'title';

export interface TideraButtonProps extends Pick<ButtonBaseProps, Passed> {
  type?: ButtonType;
  size?: ButtonSize;
  borderRadius?: number;
  /** Colours in place of the type's own. */
  buttonConfig?: ButtonConfig;
  /** In the dark theme: a frame of glass, and a button that grows while it is held. */
  glass?: boolean;
  selected?: boolean;
  renderLeftComponent?: RenderIcon;
  renderRightComponent?: RenderIcon;
  TextComponent?: ButtonBaseProps['TextComponent'];
}

/**
 * One shared object as the default: a fresh one on each render would change the useMemo dependency
 * and work out the colours again.
 */
const NO_CONFIG: ButtonConfig = {};

/** The app's main button. */
export const TideraButton = memo(function TideraButton({
  type = 'filled',
  size = 'large',
  borderRadius = 100,
  buttonConfig = NO_CONFIG,
  disabled = false,
  glass = true,
  selected = false,
  renderLeftComponent,
  renderRightComponent,
  TextComponent,
  accessibilityState,
  containerStyle,
  textStyle,
  ...props
}: TideraButtonProps) {
  const theme = useTheme();
  const colors = useMemo(
    () => getButtonColors(theme, type, buttonConfig, disabled),
    [buttonConfig, disabled, theme, type],
  );
  // Called in every look, because hooks may not depend on a condition; its overlay and scale are
  // used only when isGlass.
  const press = usePressAnimation({ scale: 1.03, borderGlow: true, borderRadius });
  const icon = { style: { color: colors.textColor } };
  const left = renderLeftComponent?.(icon);
  const right = renderRightComponent?.(icon);
  // Judged by what was rendered, so a render function that returns null counts as no icon.
  const { Title, container, title } = getButtonSize(size, {
    hasTitle: Boolean(props.title),
    hasLeftIcon: Boolean(left),
    hasRightIcon: Boolean(right),
  });
  const isGlass = glass && theme.dark;

  // selected joins the accessibility state only when true, so a value the caller put there is not
  // overwritten with false.
  return (
    <ButtonBase
      {...props}
      {...colors}
      accessibilityState={{ ...accessibilityState, ...(selected && { selected }) }}
      borderRadius={borderRadius}
      containerStyle={[container, containerStyle]}
      disabled={disabled}
      glassOverlay={
        isGlass && (
          <>
            <press.HighlightOverlay />
            {selected && <SelectionBorder borderRadius={borderRadius} />}
          </>
        )
      }
      heldStyle={isGlass && press.scaleStyle}
      IconLeftComponent={left}
      IconRightComponent={right}
      onPressIn={press.onPressIn}
      onPressOut={press.onPressOut}
      suppressOpacityFeedback={isGlass}
      TextComponent={TextComponent ?? Title}
      textStyle={[title, textStyle]}
    />
  );
});
