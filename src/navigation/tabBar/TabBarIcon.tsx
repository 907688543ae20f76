import { useTheme } from '@/design-system/theme/useTheme';

import type { TabConfig } from './tabConfigs';

export function TabBarIcon({ tabConfig, selected }: { tabConfig: TabConfig; selected: boolean }) {
  const { text } = useTheme().colors;
  if (!tabConfig.icons) return null;
  const [Selected, Unselected] = tabConfig.icons;
  return selected ? <Selected fill={text.interactive} /> : <Unselected fill={text.tertiary} />;
}
