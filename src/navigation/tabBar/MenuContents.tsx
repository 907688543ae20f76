/*
 * Lays out the cards from getMenuCards as nested views: cards, then rows, then tiles. Pressing a
 * tile passes its whole entry to the function from useStartMenuEntry. Takes no props, so with memo
 * a render of the parent alone doesn't render it again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { MenuButton } from './MenuButton';
import { getMenuCards } from './menuCards';
import { useStartMenuEntry } from './useStartMenuEntry';

/** Every way to start a log. */
export const MenuContents = memo(() => {
  const withWater = Boolean(useFeatureFlag('mobile_water_intake_logging_release_20260715'));
  const start = useStartMenuEntry();
  // Cards and rows take the id of their first entry as key, so ids must be unique. The last card
  // keeps its key when water comes or goes, as water stands last.
  return (
    <View style={styles.menu}>
      <FootnoteStrong accessibilityRole="header" color="secondary">
        Add food or other logs
      </FootnoteStrong>
      {getMenuCards(withWater).map((rows) => (
        <View key={rows[0]?.[0]?.id} style={styles.rows}>
          {rows.map((row) => (
            <View key={row[0]?.id} style={styles.row}>
              {row.map((entry) => (
                <View key={entry.id} style={styles.tile}>
                  <MenuButton
                    {...entry}
                    buttonId={`LoggingPopupMenu.${entry.id}`}
                    onPress={() => start(entry)}
                  />
                </View>
              ))}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});

const GAP = 8;

/**
 * With flex: 1 the tiles of a row share its width equally, whether it holds two or four.
 */
const styles = StyleSheet.create({
  menu: { width: Layout.screen.width * 0.95, gap: GAP, padding: 16 },
  rows: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  tile: { flex: 1 },
});
