import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Caption2Strong } from '@/design-system/typography/Caption2Strong';

import { TabBarIcon } from './TabBarIcon';
import type { TabConfig } from './tabConfigs';

interface BottomTabBarItemProps {
  label: string;
  isSelected: boolean;
  tabConfig: TabConfig;
}

export const BottomTabBarItem = memo(({ label, isSelected, tabConfig }: BottomTabBarItemProps) => (
  <View style={styles.item}>
    <TabBarIcon selected={isSelected} tabConfig={tabConfig} />
    <Caption2Strong allowFontScaling={false} color={isSelected ? 'interactive' : 'tertiary'}>
      {label}
    </Caption2Strong>
  </View>
));

const styles = StyleSheet.create({ item: { alignItems: 'center', gap: 4 } });
