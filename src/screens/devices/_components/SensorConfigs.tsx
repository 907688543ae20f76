/*
 * Lists the selectable sensors as cards. The member's supported configurations, the current sensor
 * and two feature flags go into getSensorOptions, which gives back pairs: one configuration to
 * show and the list it stands for. A press hands that whole list to the parent, and the selection
 * comes back as a prop, so none is kept here. A chevron marks the entries with more than one
 * configuration behind them.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { SensorPicture } from '@/components/sensors/SensorPicture';
import { DevicePlatform } from '@/constants/DevicePlatform';
import type { SensorConfiguration } from '@/data/sensors/matchOnConfigs';
import { getDisplayableSensorModel, isHealthAppSensorConfig } from '@/data/sensors/sensorTexts';
import { useMe } from '@/data/user/useMe';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { getDeviceHealthAppIconSVG } from '@/design-system/icons/getDeviceHealthAppIconSVG';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { getIdForSensorConfig, getSensorOptions, isChosen } from '../_utils/sensorOptions';
import { SensorConnectionOptionCard } from './SensorConnectionOptionCard';

interface SensorConfigsProps {
  /**
   * Receives all configurations behind the pressed card, possibly several, so the parent has to
   * settle which one applies.
   */
  onSelect: (offered: SensorConfiguration[]) => void;
  selectedConfig: SensorConfiguration | null;
  currentSensor: SensorConfiguration | null;
}

/**
 * Kept outside the component so that it is the same array on each render. A literal in its place
 * would be a new dependency each time and defeat the memo below while no configurations are known.
 */
const NONE: SensorConfiguration[] = [];

/** The sensors that the member can wear. */
export function SensorConfigs({ onSelect, selectedConfig, currentSensor }: SensorConfigsProps) {
  const styles = createStyles(useTheme());
  const supported = useMe().me?.allSupportedSensorConfigs ?? NONE;
  const isLibreEnabled = Boolean(useFeatureFlag('mobile_libre_sensor_enabled_20260215'));
  const isHealthAppEnabled = Boolean(useFeatureFlag('mobile_health_app_sensor_enabled_20260602'));
  const healthApp = DevicePlatform.getDeviceHealthAppName();
  const options = useMemo(
    () => getSensorOptions(supported, currentSensor, { isHealthAppEnabled, isLibreEnabled }),
    [currentSensor, isHealthAppEnabled, isLibreEnabled, supported],
  );
  return (
    <View style={styles.list}>
      {options.map(({ shown, offered }) => {
        // Serves as the React key as well as part of the button id, so it has to differ between
        // the options shown.
        const id = getIdForSensorConfig(shown);
        const isHealthApp = isHealthAppSensorConfig(shown);
        const isSelected = isChosen(shown, selectedConfig);
        // A selected sensor with the connection 'mobile' names the phone's health app here, while
        // the health app's own entry and the other connections say 'Selected'. Cards that are not
        // selected ignore this value and read 'Inactive'.
        const state = !isHealthApp && shown.connection === 'mobile' ? healthApp : 'Selected';
        return (
          <SensorConnectionOptionCard
            buttonId={`sensorSync.sensorOption.${id}`}
            isSelected={isSelected}
            key={id}
            onPress={() => onSelect(offered)}>
            {isHealthApp ? getDeviceHealthAppIconSVG({ size: 48 }) : <SensorPicture model={shown.model} />}
            <View style={styles.texts}>
              <Headline numberOfLines={2}>
                {getDisplayableSensorModel(shown, { steloAllTitleCase: true })}
              </Headline>
              <Footnote color={isSelected ? 'interactive' : 'tertiary'}>
                {isSelected ? state : 'Inactive'}
              </Footnote>
            </View>
            {offered.length > 1 && <ChevronIcon color="tertiary" />}
          </SensorConnectionOptionCard>
        );
      })}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  list: { gap: spacing.sm },
  texts: { flex: 1, gap: spacing.xxs },
}));
