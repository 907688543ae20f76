/*
 * Builds the rows for the sensor and for AI assistants, and puts a notice above them while the
 * Dexcom setup is unfinished. The setup state is asked for again whenever the screen gains focus,
 * so the notice can go once the member comes back from finishing it.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';

import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { useDexcomG6SetupCompleted } from '@/data/sensors/useDexcomG6SetupCompleted';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { rowThatOpens } from './sectionRows';
import { type SearchFilterProps, SettingsSection } from './SettingsSection';

/**
 * Kept apart so that its styles and navigation are set up just when the notice is shown. The
 * separator belongs to it and disappears with it.
 */
function UnfinishedSetup() {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  return (
    <>
      <View style={styles.notice}>
        <Callout color="warning" style={styles.text}>
          Your Dexcom sensor setup is not complete.
        </Callout>
        <TideraButton
          buttonId="Settings.continueDexcomConnect"
          onPress={() => navigate('OnboardingDexcomG6')}
          size="small"
          title="Continue"
          type="tinted"
        />
      </View>
      <SeparatorWithoutMargin />
    </>
  );
}

export function DevicesSection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation<ScreenNavigation>();
  // Null means no sensor is configured, which changes the row's label from 'Sensor Status' to
  // 'Setup Sensor'; both lead to the same screen.
  const hasSensor = useCurrentSensorConfiguration() !== null;
  const { getDexcomSetupCompleted, isDexcomSetupCompleted } = useDexcomG6SetupCompleted(false);
  // useFocusEffect runs again when its callback changes, so without useCallback the check would
  // repeat on each render while the screen is focused.
  useFocusEffect(
    useCallback(() => {
      void getDexcomSetupCompleted();
    }, [getDexcomSetupCompleted]),
  );
  return (
    <SettingsSection
      notice={!isDexcomSetupCompleted && <UnfinishedSetup />}
      rows={[
        rowThatOpens('sensor-status', () => navigation.push('SensorModule'), {
          label: hasSensor ? 'Sensor Status' : 'Setup Sensor',
        }),
        rowThatOpens('ai-assistants', () => navigation.push('AiAssistants')),
      ]}
      searchFilter={searchFilter}
      section="devices"
    />
  );
}

/**
 * The text takes the width that the button leaves free, so a long sentence wraps instead of
 * pushing the button out.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  notice: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, padding: spacing.m },
  text: { flex: 1 },
}));
