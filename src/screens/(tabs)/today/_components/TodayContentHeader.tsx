import { StyleSheet, View } from 'react-native';

import { AppHeaderDate } from './AppHeaderDate';

interface TodayContentHeaderProps {
  /** "yyyy-MM-dd" */
  selectedDate: string;
  onTapDate: () => void;
}

export const TodayContentHeader = (props: TodayContentHeaderProps) => (
  <View style={styles.row}>
    <AppHeaderDate {...props} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
});
