/*
 * Switches the member's sensor and tells them what to do next. The choice is written to a shared
 * store before the backend is asked, so that the interface can follow it at once. Each later step
 * first checks that this choice is still the latest, and an outdated one ends silently. After
 * success the member and startup data are reloaded, and an effect waits for the glucose manager to
 * catch up before it may open the Dexcom connection.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import {
  requestGlucosePermissions,
  shouldPromptForGlucosePermissions,
} from '@/data/health/healthPermissions';
import { useHealth } from '@/data/health/useHealth';
import { isSameSensor, type SensorConfiguration } from '@/data/sensors/matchOnConfigs';
import {
  getDisplayableSensorModelAndSensorWording as nameOf,
  getSensorConnectButtonTitle,
} from '@/data/sensors/sensorTexts';
import { getKnownSensor, switchSensor, useSensorChoice } from '@/data/sensors/switchSensor';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { useSensorGlucoseManager } from '@/data/sensors/useSensorGlucoseManager';
import { StartupDataManager } from '@/data/start-up/StartupDataManager';
import { useStartupDataStore } from '@/data/start-up/useStartupDataStore';
import { showHelpScoutContactForm } from '@/data/support-chat/helpScout';
import { useMe } from '@/data/user/useMe';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface Options {
  showSuccessToast?: boolean;
  /** Leads on to the Dexcom account when it is not linked yet. */
  showDexcomConnectScreenAutomatically?: boolean;
}

/**
 * Without a sensor before, the message speaks of a first choice instead of a switch. The toast
 * stays until it is dismissed, so that there is time to tap it for the contact form.
 */
function offerHelp(before: SensorConfiguration | null, chosen: SensorConfiguration): void {
  const wish = before
    ? `I tried to switch my current ${nameOf(before)} to a ${nameOf(chosen)}`
    : `I tried to set my initial sensor to a ${nameOf(chosen)}`;
  Toast.show({
    type: 'error',
    text1: 'Failed to switch sensor',
    text2: 'Tap to reach out to us for help',
    autoHide: false,
    onPress: () => void showHelpScoutContactForm('Error switching sensor', `Hey, ${wish} but it failed.`),
  });
}

/**
 * Reads the link state straight from the startup store, so it must run after that store has been
 * reloaded. When the account is linked, the toast has only its first line.
 */
function tellHowToGoOn(sensor: SensorConfiguration): void {
  const next =
    sensor.connection === 'mobile'
      ? 'Follow the instructions above'
      : `Tap the ${getSensorConnectButtonTitle(sensor)} button above`;
  // The account may be linked already. Then there is no such button.
  const isLinked = sensor.connection !== 'mobile' && useStartupDataStore.getState().sensorStatus?.isConnected;
  Toast.show({
    text1: `Successfully selected ${nameOf(sensor)}`,
    text2: isLinked ? undefined : `${next} to connect to your ${nameOf(sensor)}.`,
    visibilityTime: 4000,
  });
}

/** Without it the phone has nothing to read. The member can still give it on the sensor's card. */
async function askForGlucose(): Promise<void> {
  // Errors are reported and not passed on. The sensor has been switched by then, and a throw would
  // send switchToSensor into its failure path.
  try {
    if (!(await shouldPromptForGlucosePermissions())) return;
    const { success } = await requestGlucosePermissions();
    if (success) await useHealth.getState().setHealthPermissionsGiven(true);
  } catch (error) {
    sendErrorReport(error, 'useSwitchSensor.askForGlucose');
  }
}

/** Lets the member choose the sensor that they wear. */
export function useSwitchSensor({
  showSuccessToast = true,
  showDexcomConnectScreenAutomatically: leadsOn = true,
}: Options = {}) {
  const navigation = useNavigation();
  const { refetchMe } = useMe();
  const current = useCurrentSensorConfiguration();
  const source = useSensorGlucoseManager();
  const chosen = useSensorChoice((choice) => choice.chosen);
  /** What the backend has taken, until it is known whether its account is linked. */
  const [taken, setTaken] = useState<SensorConfiguration | null>(null);

  useEffect(() => {
    // After a switch the manager may still serve the old sensor or be loading, and its state would
    // mislead. With a Dexcom choice, nothing is connected until the current sensor matches the one
    // taken and loading has ended.
    if (!taken || !source || source.showLoading || !isSameSensor(taken, current)) return;
    // Cleared before connecting, so that later changes of the manager do not start the connection
    // again.
    setTaken(null);
    if (leadsOn && taken.manufacturer === 'dexcom' && source.state === 'notConnected') source.connect();
  }, [taken, current, leadsOn, source]);

  /** Resolves to whether the member now has that sensor. Of several choices only the last one is told of. */
  async function switchToSensor(sensor: SensorConfiguration): Promise<boolean> {
    const known = getKnownSensor();
    const before = useSensorChoice.getState().chosen;
    // The same sensor is already on its way, as after a double tap. The first call goes on, and
    // this one sends nothing.
    if (before && isSameSensor(sensor, before)) return false;
    // The member has this sensor already, so at most its account needs connecting. While another
    // choice is pending this shortcut is skipped: going back to the known sensor must then be sent
    // too, or the pending one would win.
    if (!before && isSameSensor(sensor, known)) {
      if (source?.state === 'notConnected') source.connect();
      return true;
    }
    const { manufacturer, model, connection } = sensor;
    const facts = { currentSensor: known, sensor: { manufacturer, model, connection } };
    posthogCapture('Device Manager - switched to sensor', facts);
    Toast.hide(); // it may say that the last choice has failed
    useSensorChoice.setState({ chosen: sensor });
    // Compares the object itself and not its contents. If A is pending and B is chosen, the store
    // holds B, so each check in the call for A gives false and that call ends without a toast.
    const isWanted = () => useSensorChoice.getState().chosen === sensor;
    try {
      const isTaken = await switchSensor(sensor);
      if (!isWanted()) return false;
      // Thrown so that a refusal takes the same path as a failed request: event, log entry and
      // offer of help.
      if (!isTaken) throw new Error('The backend has refused the sensor');
      logger.debug('Successfully switched sensor', facts);
      // Awaited before the member is told how to go on, since that text depends on the fresh link
      // state. Another choice may be made meanwhile, hence the check that follows.
      await Promise.all([refetchMe(), StartupDataManager.reloadStartupData()]);
      if (!isWanted()) return false;
      if (connection === 'mobile') await askForGlucose();
      setTaken(sensor);
      if (showSuccessToast) tellHowToGoOn(sensor);
      return true;
    } catch (error) {
      if (!isWanted()) return false;
      posthogCapture('Device Manager - switch sensor failed', facts);
      logger.error('Failed to switch sensor', { ...facts, error });
      void refetchMe();
      offerHelp(known, sensor);
      return false;
    } finally {
      // Only the latest choice may clear the store. An older call that ends late would otherwise
      // wipe the newer one while it is still running.
      if (isWanted()) useSensorChoice.setState({ chosen: null });
    }
  }

  /** Several configurations of one sensor differ in their connection, so the member chooses once more. */
  async function openSensorSelection(configs: SensorConfiguration[]): Promise<boolean> {
    // A single configuration is switched to directly. With two or more, or an empty list, the
    // selection screen opens, and true then means only that it was opened.
    const [only, ...others] = configs;
    if (only && others.length === 0) return switchToSensor(only);
    navigation.navigate('SensorConnectionSelection', { configs });
    return true;
  }
  // The loading flag comes from the shared store, so each component that uses this hook sees a
  // switch started by another.
  return { switchToSensor, chosen, loadingSwitchSensor: chosen !== null, openSensorSelection };
}
