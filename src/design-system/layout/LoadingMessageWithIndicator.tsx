/*
 * Centres a spinner and a message, side by side, in the space it fills. The outer view is a polite
 * live region, so TalkBack reads a changed message without cutting off what it is saying.
 */
import { type ComponentType, Fragment, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Headline } from '@/design-system/typography/Headline';

import { LoadingIndicator } from './LoadingIndicator';

interface LoadingMessageWithIndicatorProps {
  message?: string;
  /**
   * With `false` the spinner goes and the message stays.
   */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
  /**
   * Wraps the row inside the live region and must render its children, or nothing shows.
   */
  WrapperComponent?: ComponentType<PropsWithChildren>;
}

export const LoadingMessageWithIndicator = ({
  message = 'Loading...',
  isLoading = true,
  style,
  messageStyle,
  WrapperComponent = Fragment,
}: LoadingMessageWithIndicatorProps) => (
  <View accessibilityLiveRegion="polite" style={[styles.outer, style]}>
    <WrapperComponent>
      <View style={styles.inner}>
        {isLoading && <LoadingIndicator style={styles.activityIndicator} />}
        <Headline style={messageStyle}>{message}</Headline>
      </View>
    </WrapperComponent>
  </View>
);

/**
 * The flex values of `activityIndicator` undo the `flex: 1` of LoadingIndicator, which would
 * otherwise stretch within the row.
 */
const styles = StyleSheet.create({
  outer: { flex: 1, justifyContent: 'center' },
  inner: { alignSelf: 'center', flexDirection: 'row' },
  activityIndicator: { flexBasis: 'auto', flexGrow: 0, flexShrink: 0, marginRight: 12 },
});
