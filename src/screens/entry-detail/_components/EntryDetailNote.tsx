/*
 * Shows the text of a note in quotation marks, under a heading and a separator.
 */
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

/**
 * The default keeps the word "undefined" out of the quotation marks. An empty or missing note
 * shows as the bare pair of marks.
 */
export function EntryDetailNote({ note = '' }: { note?: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.body}>
      <Subhead accessibilityRole="header">YOUR NOTE</Subhead>
      <SeparatorWithoutMargin />
      <Body>{`“${note}”`}</Body>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  body: { gap: spacing.sm, paddingHorizontal: Layout.padding.screenHorizontal, paddingTop: spacing.m },
}));
