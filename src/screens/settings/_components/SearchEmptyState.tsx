/*
 * Tells the member that a search found no setting, and repeats the query as it was typed, spaces
 * included. SettingsRenderer shows it in place of the cards and sections when its list of found
 * settings is empty.
 */
import { StyleSheet, View } from 'react-native';

import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { RowDescription } from '@/design-system/settings/RowDescription';
import { Callout } from '@/design-system/typography/Callout';

export const SearchEmptyState = ({ query }: { query: string }) => (
  <View style={styles.notice}>
    <TideraIcon color="tertiary" name="search" size={48} />
    <Callout style={styles.text}>{`No settings found for "${query}"`}</Callout>
    <RowDescription style={styles.text}>Try searching with different keywords</RowDescription>
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 8, marginVertical: 60, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
});
