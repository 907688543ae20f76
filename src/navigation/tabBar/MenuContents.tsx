import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

import { MenuButton } from './MenuButton';
import { getMenuCards } from './menuCards';

/** Every way to start a log. */
export const MenuContents = memo(() => {
  const withWater = Boolean(useFeatureFlag('mobile_water_intake_logging_release_20260715'));
  const navigateToLogging = useNavigateToLogging();
  return (
    <View style={styles.menu}>
      <FootnoteStrong color="secondary">Add food or other logs</FootnoteStrong>
      {getMenuCards(withWater).map((rows) => (
        <View key={rows[0]?.[0]?.id} style={styles.rows}>
          {rows.map((row) => (
            <View key={row[0]?.id} style={styles.row}>
              {row.map(({ title, id, event, type, isQuickLog, foodLogAddItemsMode, ...glyph }) => (
                <View key={id} style={styles.tile}>
                  <MenuButton
                    {...glyph}
                    buttonId={`LoggingPopupMenu.${id}`}
                    onPress={() =>
                      navigateToLogging({
                        type,
                        isQuickLog,
                        foodLogAddItemsMode,
                        source: 'popup_menu',
                        event: { name: `Logging Popup Menu - ${event} Button Tapped` },
                      })
                    }
                    title={title}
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

const styles = StyleSheet.create({
  menu: { width: Layout.screen.width * 0.95, gap: GAP, padding: 16 },
  rows: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  tile: { flex: 1 },
});
