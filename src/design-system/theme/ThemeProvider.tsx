/*
 * Reads the stored scheme, picks one of two constant themes and hands it down with the setter
 * through `ThemeContext`. A call of that setter renders this component again, which recolours the
 * safe area, the status bar and the page together. Gesture and safe area providers wrap it all, so
 * children may rely on both.
 */
import { type PropsWithChildren, useLayoutEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { APP_FONT_FAMILY } from '@/constants/app';
import { usePersistedString } from '@/lib/persisted-state/usePersistedString';
import { colourPage } from '@/platform/colourPage';
import { firstWindowMetrics } from '@/platform/firstWindowMetrics';
import { loadFonts } from '@/platform/fonts';

import { AppStatusBar } from './AppStatusBar';
import { ThemeContext } from './ThemeContext';
import { ThemeDark } from './ThemeDark';
import { ThemeLight } from './ThemeLight';

/** Holds the member's choice of theme, which outlives a restart. */
export function ThemeProvider({ children }: PropsWithChildren) {
  const [colorScheme, setColorScheme] = usePersistedString('@appTheme', 'dark');
  // Only the exact text 'dark' gives the dark theme. Nothing stored falls back to 'dark', but any
  // other text gives light.
  const theme = colorScheme === 'dark' ? ThemeDark : ThemeLight;
  // Keeps the context value the same between renders, so readers update only when the choice
  // changes.
  const choice = useMemo(
    () => ({ colorScheme, theme, setColorScheme }),
    [colorScheme, theme, setColorScheme],
  );

  useLayoutEffect(() => loadFonts(APP_FONT_FAMILY), []);
  // Runs before the paint, and again only on a switch, as both themes are module constants.
  useLayoutEffect(() => colourPage(theme.dark, theme.colors), [theme]);

  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider
        initialMetrics={firstWindowMetrics}
        style={{ backgroundColor: theme.colors.background.primary }}>
        <ThemeContext value={choice}>
          <AppStatusBar theme={theme} />
          {children}
        </ThemeContext>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
