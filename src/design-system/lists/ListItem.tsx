import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { Control, type ControlProps } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';

type Passed =
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'accessibilityState'
  | 'disabled'
  | 'onLongPress'
  | 'onPress'
  | 'style'
  | 'testID';

interface ListItemProps extends PropsWithChildren<Pick<ControlProps, Passed>> {
  buttonId?: string;
  LeftComponent?: ReactNode;
  leftComponentStyle?: StyleProp<ViewStyle>;
  /** In place of the chevron; null leaves the place out. */
  RightComponent?: ReactNode;
  hideChevron?: boolean;
  defaultPadding?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A row with something on its left, a chevron on its right, and a highlight while it is held. */
export function ListItem({
  buttonId,
  LeftComponent,
  leftComponentStyle,
  RightComponent,
  hideChevron = false,
  defaultPadding = false,
  contentStyle,
  style,
  children,
  ...props
}: ListItemProps) {
  const { HighlightOverlay, onActiveStateChange } = usePressAnimation({ scale: 1 });
  // A row that opens nothing keeps the chevron's place, so that texts end in one line.
  const chevron = !hideChevron && (
    <ChevronIcon color="tertiaryIcon" style={!props.onPress && styles.transparent} />
  );
  const content = (
    <View style={[styles.row, defaultPadding && styles.padding, contentStyle]}>
      {Boolean(LeftComponent) && <View style={leftComponentStyle}>{LeftComponent}</View>}
      {children}
      {RightComponent === undefined ? chevron : RightComponent}
    </View>
  );
  if (!props.onPress) return <View style={style}>{content}</View>;
  return (
    <Control
      {...props}
      elementId={buttonId}
      onActiveStateChange={onActiveStateChange}
      style={[styles.control, style]}>
      <View>
        {content}
        <HighlightOverlay />
      </View>
    </Control>
  );
}

const styles = StyleSheet.create({
  control: { overflow: 'hidden' },
  padding: { paddingBottom: 16, paddingLeft: 24, paddingRight: 8, paddingTop: 16 },
  row: { alignItems: 'center', flexDirection: 'row' },
  transparent: { opacity: 0 },
});
