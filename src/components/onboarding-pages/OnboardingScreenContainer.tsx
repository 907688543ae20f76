import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';

const BELOW_HEADER = 4;

interface TextAreaProps {
  /** What the page leaves for its texts, in points. */
  containerHeight: number;
  children: ReactNode;
}

/** The texts of an onboarding page, right above its buttons. They scroll only when they must. */
export const OnboardingScreenContainer = ({
  hasOnboardingHeader = false,
  ...props
}: TextAreaProps & {
  /** A transparent header lies over the page. */
  hasOnboardingHeader?: boolean;
}) => (hasOnboardingHeader ? <TextAreaBelowHeader {...props} /> : <TextArea {...props} marginTop={0} />);

// Only a screen of a navigator has a header to measure.
const TextAreaBelowHeader = (props: TextAreaProps) => (
  <TextArea {...props} marginTop={useHeaderHeightPatched() + BELOW_HEADER} />
);

function TextArea({ children, containerHeight, marginTop }: TextAreaProps & { marginTop: number }) {
  const [textHeight, setTextHeight] = useState(0);
  return (
    <ScrollingScreenContainer
      contentContainerStyle={styles.content}
      scrollEnabled={textHeight > containerHeight - marginTop}
      style={{ marginTop }}>
      <View onLayout={({ nativeEvent }) => setTextHeight(nativeEvent.layout.height)} style={styles.texts}>
        {children}
      </View>
    </ScrollingScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'flex-end' },
  texts: {
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: Layout.padding.screenVertical,
  },
});
