/*
 * Puts a heading and a text button on one row and leaves the action to the caller through
 * `onPress`.
 */
import { View } from 'react-native';

import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

interface SectionTitleProps {
  /**
   * Also forms part of the button's id, so two sections with the same title would share that id.
   */
  title: string;
  link: string;
  onPress: () => void;
}

/** Heads a part of the library's home, with the way to all of it. */
export function SectionTitle({ link, onPress, title }: SectionTitleProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <Headline accessibilityRole="header" color="tertiary">
        {title}
      </Headline>
      <InlineTextButton buttonId={`library.section.${title}`} label={link} onPress={onPress} />
    </View>
  );
}

/**
 * Wrapping lets the link drop to a second line when a long title or large text leaves no room
 * beside it.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    columnGap: spacing.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingBottom: spacing.s,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.l,
  },
}));
