/*
 * Shows the source of the member's glucose and, where several configurations are available, the
 * list for choosing another. The Dexcom and health store modules are placed without a condition
 * here, because each is wrapped for its own kind of connection. A pick in the list goes to
 * openSensorSelection, and the same hook returns the choice that the list then marks.
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { useSwitchSensor } from '@/components/sensors/useSwitchSensor';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { useHasMultipleSensorConfigsAvailable } from '@/data/user/memberFacts';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import { DeviceHealthGlucoseSensorModule } from './_components/DeviceHealthGlucoseSensorModule';
import { DexcomSensorModule } from './_components/DexcomSensorModule';
import { IrbStudySensorQuickFixCallout } from './_components/IrbStudySensorQuickFixCallout';
import { JunctionLibreSensorModule } from './_components/JunctionLibreSensorModule';
import { SensorConfigs } from './_components/SensorConfigs';
import { SensorRow } from './_components/SensorRow';
import { SteloDirectConnectionUpgradeCallout } from './_components/SteloDirectConnectionUpgradeCallout';

/** How the member's glucose reaches Tidera, and the way to change that. */
export function SensorSync() {
  const styles = createStyles(useTheme());
  // Used only by the callout, whose button scrolls to the end because the choice of connection is
  // the last section.
  const view = useRef<ScrollView>(null);
  const currentSensor = useCurrentSensorConfiguration();
  // Having a sensor and having a choice are separate facts. A member with a sensor but no choice
  // still sees its module, just without the list, and the notice appears only when both are
  // missing.
  const hasChoice = useHasMultipleSensorConfigsAvailable();
  // A choice takes precedence over the sensor in use, so the list marks what was picked even while
  // currentSensor is still the old one.
  const { chosen, openSensorSelection } = useSwitchSensor();
  // This and the hooks above must run before the early return, or their number would change
  // between renders once a sensor appears.
  useNewScreenHeaderStyle('Device Sync');

  if (!hasChoice && !currentSensor)
    return (
      <ScrollingScreenContainer defaultPadding touchesEdges="bottom">
        <ScreenNotice
          message="Our support team can tell you which sensors you can wear. You find them under Help."
          title="No sensor configurations available"
        />
      </ScrollingScreenContainer>
    );
  // From here on, a missing sensor means that there is a choice. The "No device" row therefore
  // comes together with the list under "Select connection".
  return (
    <ScrollingScreenContainer contentContainerStyle={styles.screen} ref={view}>
      <View style={styles.content}>
        <SteloDirectConnectionUpgradeCallout />
        <IrbStudySensorQuickFixCallout
          onSelectConnectionPress={() => view.current?.scrollToEnd({ animated: true })}
        />
        {!currentSensor && (
          <View style={styles.noDevice}>
            <SensorRow label="Device last synced" value="No device" />
            <SeparatorWithoutMargin />
          </View>
        )}
        <DexcomSensorModule />
        <JunctionLibreSensorModule />
        <DeviceHealthGlucoseSensorModule />
        {hasChoice && (
          <View style={styles.choice}>
            <Subhead accessibilityRole="header" color="tertiary">
              {currentSensor ? 'Change connection' : 'Select connection'}
            </Subhead>
            <SensorConfigs
              currentSensor={currentSensor}
              onSelect={(offered) => void openSensorSelection(offered)}
              selectedConfig={chosen ?? currentSensor}
            />
          </View>
        )}
      </View>
    </ScrollingScreenContainer>
  );
}

/**
 * The bottom padding belongs to the scrolled content, so the last option can be moved clear of the
 * edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { paddingBottom: spacing.l },
  content: { ...pagePadding, gap: spacing.l },
  noDevice: { gap: spacing.m },
  choice: { gap: spacing.s },
}));
