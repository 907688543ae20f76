/*
 * Sets the announcement over an empty dark page and leaves the screen when it is dismissed.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { XaiPoweredByTideraFlyUp } from '@/components/assistant/partner-announcement/XaiPoweredByTideraFlyUp';
import { TideraContentView } from '@/design-system/cards/TideraContentView';

/** Plays the announcement that a cohort of members sees once. */
export function XaiPoweredByTideraDemo() {
  const { goBack } = useNavigation();
  return (
    <TideraContentView style={styles.ground}>
      <View style={styles.ground} />
      <XaiPoweredByTideraFlyUp onDismiss={goBack} />
    </TideraContentView>
  );
}

/**
 * The colour is fixed, not taken from the theme, so the styles can be made once outside the
 * component.
 */
const styles = StyleSheet.create({ ground: { backgroundColor: '#111816', flex: 1 } });
