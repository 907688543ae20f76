/*
 * Sends what is known about the person and the phone as events whose $set or $set_once holds the
 * properties. Each set goes through useRecorded, which compares by content and captures only while
 * isOn is true. A set that is still unknown is passed as false and waits.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { PixelRatio } from 'react-native';

import { useMemberGlucoseStatusValues } from '@/data/sensors/useMemberGlucoseStatus';
import { useMe } from '@/data/user/useMe';
import { useVanityMetrics } from '@/data/user/useVanityMetrics';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { buildNumber } from '@/platform/appVersion';
import { deviceModel } from '@/platform/device';

/**
 * Built once when the module loads, so a font scale changed later is not seen until the app starts
 * anew.
 */
const DEVICE_INFO = {
  $set: {
    deviceId: deviceModel,
    fontScale: PixelRatio.getFontScale(),
    appBuildNumber: buildNumber,
    appOS: 'android',
  },
};

/** Records the properties once they are known, and again when their content has changed. */
function useRecorded(isOn: boolean, event: string, properties: object | false) {
  const held = useRef(properties);
  // Gives back the old object when the content is equal. The callers build a new object at each
  // render, and without this the effect would send the same event every time.
  held.current = replaceEqualDeep(held.current, properties);
  const newest = held.current;
  useEffect(() => {
    // Switching isOn off and on again also records once more, even with equal content.
    if (isOn && newest) posthogCapture(event, { ...newest });
  }, [event, isOn, newest]);
}

/** Tells the analytics service about the person whose events it gets. */
export function usePersonProperties(isOn: boolean): void {
  const { joinDate } = useVanityMetrics();
  const glucoseStatus = useMemberGlucoseStatusValues();
  const sensor = useMe().me?.sensorConfig;
  const userCreatedOn = joinDate && new Date(joinDate).getTime();

  // A missing join date, or one that cannot be read and gives NaN, turns into false, and nothing
  // is sent.
  useRecorded(isOn, 'Capture User Creation Date', Boolean(userCreatedOn) && { $set_once: { userCreatedOn } });
  useRecorded(isOn, 'Cohort - Set Tidera program and CGM status', { $set: glucoseStatus });
  useRecorded(isOn, 'Capture device info', DEVICE_INFO);
  useRecorded(
    isOn,
    'Capture sensor configuration',
    Boolean(sensor) && { $set: { sensorModel: sensor?.model, sensorManufacturer: sensor?.manufacturer } },
  );
}
