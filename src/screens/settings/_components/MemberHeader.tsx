import { StyleSheet, View } from 'react-native';

import type { Me } from '@/data/user/getMe';
import { Headline } from '@/design-system/typography/Headline';
import { Title2 } from '@/design-system/typography/Title2';

export const MemberHeader = ({ me }: { me: Me }) => (
  <View style={styles.row} testID="name-and-email">
    <Title2 allowFontScaling={false} fontSize={34}>{`${me.firstName} ${me.lastName}`}</Title2>
    <Headline color="secondary" maxFontSizeMultiplier={1.2}>
      {me.email}
    </Headline>
  </View>
);

const styles = StyleSheet.create({ row: { paddingHorizontal: 24 } });
