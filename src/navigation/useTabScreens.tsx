import { useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { optionsForScreen } from '@/design-system/headers/navigatorOptions';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';

import type { Tab as TabNavigator } from './Tab';
import { tabConfigs } from './tabBar/tabConfigs';
import { tabStacks } from './tabStacks';

const MY_DATA_WAITS_MS = 5000;

/** Turns true after that time. */
function useIsLater(ms: number): boolean {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLater(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return isLater;
}

const EmptyScreen = () => <View style={styles.screen} />;

/**
 * The screens of the tabs. More and My Data are drawn behind Today, so that they are there when the member comes. They
 * are drawn in pieces, between which the app answers.
 */
export function useTabScreens(Tab: typeof TabNavigator) {
  const isTodayDrawn = useDeferredValue(useIsDrawn());
  const isMyDataDue = useDeferredValue(useIsLater(MY_DATA_WAITS_MS));
  return (
    <>
      <Tab.Screen
        component={tabStacks.NowTab}
        name="NowTab"
        options={optionsForScreen(tabConfigs.now.title, true, 'Now-tab')}
      />
      <Tab.Screen
        component={EmptyScreen}
        name="UseLoggingInstead"
        options={{
          ...optionsForScreen(undefined, false, 'Logging-tab'),
          tabBarAccessibilityLabel: 'Add food or other logs',
        }}
      />
      <Tab.Screen
        component={tabStacks.TrendsTab}
        name="TrendsTab"
        options={optionsForScreen(tabConfigs.trends.title, isMyDataDue, 'Trends-tab')}
      />
      <Tab.Screen
        component={tabStacks.MoreTab}
        name="MoreTab"
        options={optionsForScreen(tabConfigs.more.title, isTodayDrawn, 'More-tab')}
      />
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
