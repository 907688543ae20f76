/*
 * Lists the kinds of health data as buttons, each with a badge for its state, and opens the
 * debugger of the kind that is pressed. A feature flag decides which list is used. The states are
 * worked out for the whole list at once, and a loading indicator takes the place of the list until
 * they are there.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useReproductiveHealthImportIsEnabled } from '@/data/health/useReproductiveHealthImportIsEnabled';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { useTheme } from '@/design-system/theme/useTheme';

import { getHealthDebuggerItems } from './_data/healthDebuggerItems';
import { type HealthStatus, useStatusForDataTypes } from './_data/useStatusForDataTypes';

/**
 * Needs an icon for each health status, since the badge looks it up by the state.
 */
const ICONS = { loading: 'downloading', ok: 'check', warn: 'warning' } as const;

function StatusBadge({ state }: { state: HealthStatus }) {
  const { colors } = useTheme();
  // Only "ok" gets the plain look. Both other states share the warning colours and differ by icon
  // alone.
  const isOk = state === 'ok';
  return (
    <View style={[styles.badge, !isOk && { backgroundColor: colors.background.warning }]}>
      <TideraIcon
        name={ICONS[state]}
        size={16}
        style={{ color: isOk ? colors.white : colors.text.warning }}
      />
    </View>
  );
}

/** Shows for each kind of health data whether the app has asked for it and finds records of it. */
export function HealthDebugger() {
  const { goBack, navigate } = useNavigation();
  // Memoized so that the header hook gets the same options object on each render, until goBack
  // changes.
  const header = useMemo(
    () => ({ headerLeft: () => <CloseButton buttonId="healthDebugger.closeButton" onPress={goBack} /> }),
    [goBack],
  );
  useNewScreenHeaderStyle('Health Debugger', header);
  const withReproductiveHealth = useReproductiveHealthImportIsEnabled();
  // Keeps one array per flag value, so the status hook below does not get a new list on each
  // render.
  const items = useMemo(() => getHealthDebuggerItems(withReproductiveHealth), [withReproductiveHealth]);
  // States are looked up by position, so the buttons must be drawn in the order of this same
  // array. Sorting or filtering it only for display would put badges on the wrong kinds.
  const { getState, isLoading } = useStatusForDataTypes(items);

  // Stands below the hooks, which have to run in the same order whether or not the states are
  // loaded.
  if (isLoading) return <LoadingIndicator />;
  return (
    <ScrollingScreenContainer defaultPadding>
      <View style={styles.buttons}>
        {items.map(({ label, route }, index) => (
          <TideraButton
            buttonId={`healthDebugger.${route}Button`}
            key={route}
            maxFontSizeMultiplier={1.2}
            onPress={() => navigate('HealthDebugger', { screen: route })}
            renderLeftComponent={() => <StatusBadge state={getState(index)} />}
            size="medium"
            title={label}
          />
        ))}
      </View>
    </ScrollingScreenContainer>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    marginRight: 6,
    width: 24,
  },
  buttons: { gap: 12 },
});
