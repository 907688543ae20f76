/*
 * Draws a title bar with an optional back button and three icon buttons, each of which pushes a
 * library screen and reports the press. The buttons come from one table, so their route, id and
 * event name cannot drift apart. It pads itself by the top safe area inset, so a screen that uses
 * it should not add that again.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/design-system/buttons/BackButton';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title2 } from '@/design-system/typography/Title2';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';
import type { ScreenNavigation } from '@/navigation/core/routes';

/**
 * The target 'search' yields the route 'library/search', the id 'library.header.search' and the
 * event 'library search button pressed from header'. Changing a target therefore changes all
 * three. as const keeps the targets literal, which lets the compiler check the built route names.
 */
const BUTTONS = [
  { name: 'magnify', target: 'search', label: 'Search' },
  { name: 'bookmark-multiple-outline', target: 'bookmarks', label: 'Bookmarks' },
  { name: 'history', target: 'history', label: 'History' },
] as const;

/** Heads the screens of the library, and leads to its search, bookmarks and history. */
export function LibraryHeader({
  showBackButton = false,
  title = 'Library',
}: {
  title?: string;
  /**
   * Off by default; the screen has to decide whether there is anywhere to go back to.
   */
  showBackButton?: boolean;
}) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation<ScreenNavigation>();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      {showBackButton && <BackButton buttonId="library.header.back" onPress={navigation.goBack} />}
      <Title2 accessibilityRole="header" maxFontSizeMultiplier={1.1} numberOfLines={1} style={styles.title}>
        {title}
      </Title2>
      {BUTTONS.map(({ label, name, target }) => (
        <IconOpacityButton
          accessibilityLabel={label}
          buttonId={`library.header.${target}`}
          containerStyle={styles.button}
          IconComponentFunction={MaterialCommunityIcons}
          key={name}
          name={name}
          onPress={() => {
            // push adds a new screen even if one of the same name is already in the stack, so
            // going back returns to where the button was pressed.
            navigation.push(`library/${target}`);
            posthogCapture(`library ${target} button pressed from header`);
          }}
        />
      ))}
    </View>
  );
}

/**
 * The title takes all the width that is left, which moves the icons to the far edge and cuts a
 * long title to its one line.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET,
    paddingHorizontal: spacing.m,
  },
  title: { flex: 1 },
  button: { padding: 6 },
}));
