/*
 * Offers the connection methods that the caller put into the route params, one card for each, and
 * ticks the one that matches the member's current sensor. The describe functions choose the
 * wording from connection, model and manufacturer. A press starts the switch and goes back to the
 * screen before.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { useSwitchSensor } from '@/components/sensors/useSwitchSensor';
import { DevicePlatform } from '@/constants/DevicePlatform';
import { matchOnConfigs, type SensorConfiguration } from '@/data/sensors/matchOnConfigs';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { capitalizeWords } from '@/lib/stringUtils';
import type { RouteOf } from '@/navigation/core/routes';

import { SensorConnectionOptionCard } from './_components/SensorConnectionOptionCard';
import { getIdForSensorConfig } from './_utils/sensorOptions';

/**
 * Only the title is certain to be there, and the card leaves out a missing body or note. An
 * asterisk in the body refers to the note that begins with one, so the two have to be changed
 * together.
 */
interface Description {
  title: string;
  body?: string;
  note?: string;
}

/**
 * With any source, readings may come from any app that writes to the health store, so neither a
 * manufacturer nor a fixed delay is named.
 */
function describeHealthApp(manufacturer: string, isAnySource: boolean): Description {
  const title = DevicePlatform.getDeviceHealthAppName();
  return isAnySource
    ? {
        title,
        body: `Import glucose records from your phone's health app. Readings must already be available in ${title}.`,
        note: 'Timing and frequency depend on the app or device writing them.',
      }
    : {
        title,
        body: `Connect your sensor to ${title} and Tidera will stay in sync*.`,
        note: `*Limited by ${capitalizeWords(manufacturer)} with a 3-hour delay.`,
      };
}

function describe({ connection, manufacturer, model }: SensorConfiguration): Description {
  if (connection === 'mobile') return describeHealthApp(manufacturer, model === 'health_app');
  // A connection without wording of its own shows just its name as a title, so a new kind still
  // gets a card.
  if (connection !== 'dexcom_oauth') return { title: capitalizeWords(connection) };
  // Only dexcom_oauth gets this far. "G7 " brings its own space, which gives "your Dexcom G7
  // account" for that model and "your Dexcom account" for others, without a double space.
  return {
    title: 'Dexcom account',
    body: `Link your Dexcom ${model === 'g7' ? 'G7 ' : ''}account to keep Tidera updated*.`,
    note: `*Limited by ${capitalizeWords(manufacturer)} with a 1-hour delay.`,
  };
}

/** By which road the readings of one sensor shall come. */
export function SensorConnectionSelection() {
  const styles = createStyles(useTheme());
  const { params } = useRoute<RouteOf<'SensorConnectionSelection'>>();
  const { goBack } = useNavigation();
  const current = useCurrentSensorConfiguration();
  const { switchToSensor } = useSwitchSensor();
  useNewScreenHeaderStyle('Select Connection Method');
  // toSorted returns a new array, so the route params stay as they were. By connection,
  // "dexcom_oauth" comes before "mobile", whatever order the caller used.
  const configs = params.configs.toSorted((one, other) => one.connection.localeCompare(other.connection));
  return (
    <ScrollingScreenContainer defaultPadding>
      <View style={styles.list}>
        {configs.map((config) => {
          const { title, body, note } = describe(config);
          const isSelected = matchOnConfigs(current, config);
          // Serves as the React key and as part of the button's id, so two offered configurations
          // must not share it.
          const id = getIdForSensorConfig(config);
          return (
            <SensorConnectionOptionCard
              buttonId={`sensorSync.connectionOption.${id}`}
              isSelected={isSelected}
              key={id}
              onPress={() => {
                // The switch is not awaited and the screen closes at once, so its outcome cannot
                // be shown here.
                void switchToSensor(config);
                goBack();
              }}>
              <View style={styles.texts}>
                <Headline>{title}</Headline>
                {body && <Callout>{body}</Callout>}
                {note && <Footnote color="tertiary">{note}</Footnote>}
              </View>
              {isSelected && <TideraIcon color="interactiveTint" name="check" size="small" />}
            </SensorConnectionOptionCard>
          );
        })}
      </View>
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  list: { gap: spacing.sm },
  texts: { flex: 1, gap: spacing.xs },
}));
