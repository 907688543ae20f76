/*
 * Draws the sample sections on one scrolling page, with buttons for theme, text size and a single
 * section. The address can set the same three things: theme and text size are applied in an
 * effect, while the section becomes the starting choice. From then on the buttons change them. The
 * toast instance sits outside the scroll view, so it does not move with the page.
 */
import { useLinkingURL } from 'expo-linking';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useSetColorScheme } from '@/design-system/theme/useSetColorScheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useToggleTheme } from '@/design-system/theme/useToggleTheme';
import { TideraToastInstance } from '@/design-system/toast/TideraToastInstance';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { Title2 } from '@/design-system/typography/Title2';
import { setTextSize, useTextSize } from '@/platform/textSize';

import { SECTIONS } from './sections';

/**
 * The button switches between this and 1; from any other size, such as 1.3 from the address, it
 * goes back to 1 first.
 */
const LARGE_TEXT = 1.5;

/** What the address asks for: "/gallery?theme=light&text=1.5&section=Cards". */
function useAskedFor() {
  const setColorScheme = useSetColorScheme();
  // Without an address or a query this is an empty set of parameters, and each lookup below gives
  // null.
  const asked = new URLSearchParams(useLinkingURL()?.split('?')[1]);
  const theme = asked.get('theme');
  // A missing text gives 0 and an unreadable one NaN; both are falsy, so the size stays as it is.
  const textSize = Number(asked.get('text'));
  // Runs again only when a dependency changes, so a theme or size picked later with the buttons is
  // not set back on the next render.
  useEffect(() => {
    // Any other word in the address is ignored and leaves the current scheme alone.
    if (theme === 'dark' || theme === 'light') setColorScheme(theme);
    // The setter may be undefined, hence the optional call here and the condition around the text
    // size button.
    if (textSize) setTextSize?.(textSize);
  }, [setColorScheme, textSize, theme]);
  return asked.get('section');
}

/** Shows every shared piece in all its states, for whoever builds a screen from them. */
export function GalleryScreen() {
  const theme = useTheme();
  const styles = createStyles(theme);
  const insets = useSafeAreaInsets();
  const { currentScheme, toggle } = useToggleTheme();
  const textSize = useTextSize();
  const asked = useAskedFor();
  // The address counts only for the first render; after that the choice belongs to the buttons,
  // and pressing the chosen one again clears it to null.
  const [chosen, setChosen] = useState(asked);
  // No choice shows all sections. A name must match its key exactly, capitals included: "cards"
  // would leave the page without samples.
  const shown = Object.entries(SECTIONS).filter(([name]) => !chosen || name === chosen);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.page, { paddingTop: insets.top + theme.spacing.l }]}>
        <LargeTitle accessibilityRole="header" style={styles.title}>
          Gallery
        </LargeTitle>
        <View style={styles.row}>
          <TideraButton
            buttonId="gallery.theme"
            onPress={toggle}
            size="small"
            title={currentScheme === 'dark' ? 'Light theme' : 'Dark theme'}
            type="grey"
          />
          {setTextSize && (
            <TideraButton
              buttonId="gallery.textSize"
              onPress={() => setTextSize?.(textSize === 1 ? LARGE_TEXT : 1)}
              size="small"
              title={textSize === 1 ? 'Large texts' : 'Usual texts'}
              type="grey"
            />
          )}
        </View>
        <View style={styles.row}>
          {Object.keys(SECTIONS).map((name) => (
            <TideraButton
              buttonId={`gallery.section.${name}`}
              key={name}
              onPress={() => setChosen(name === chosen ? null : name)}
              selected={name === chosen}
              size="small"
              title={name}
              type={name === chosen ? 'tinted' : 'grey'}
            />
          ))}
        </View>
        {shown.map(([name, Samples]) => (
          <View key={name} style={styles.section} testID={`gallery.${name}`}>
            <Title2 accessibilityRole="header">{name}</Title2>
            <Samples />
          </View>
        ))}
      </ScrollView>
      <TideraToastInstance
        bottomOffset={insets.bottom + theme.spacing.sm}
        topOffset={insets.top + theme.spacing.sm}
      />
    </View>
  );
}

/**
 * The page has no side padding of its own; title, rows and sections each bring theirs.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  page: { gap: spacing.l, paddingBottom: spacing.xxxl },
  title: { paddingHorizontal: spacing.m },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, paddingHorizontal: spacing.m },
  section: { gap: spacing.l, padding: spacing.m },
}));
