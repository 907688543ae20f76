/*
 * Lays the member's stored settings over the defaults and writes changes back through one user
 * value. Single changes merge with what is there, while presets and the reset pass a whole new
 * value; each is also reported to PostHog.
 */
import { useCallback, useEffect, useMemo } from 'react';

import { refreshUserValue, TELL_WHEN_REFUSED, useUserValue } from '@/data/user/useUserValue';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import {
  DEFAULT_SETTINGS,
  type Preset,
  PRESETS,
  type Setting,
  type TideraGuideResponseSettings,
} from './responseSettings';

const KEY = 'tidera_guide_settings';
const NONE: Partial<TideraGuideResponseSettings> = {};

/** How the member wants the assistant to answer. Each opening of their screen brings what the backend has. */
export function useTideraGuideSettings(isOpen = false) {
  const [stored, store] = useUserValue(KEY, NONE, TELL_WHEN_REFUSED);
  useEffect(() => {
    if (isOpen) void refreshUserValue(KEY);
  }, [isOpen]);
  // The stored part wins: with only a tone stored, the other settings keep their defaults.
  const settings = useMemo(() => ({ ...DEFAULT_SETTINGS, ...stored }), [stored]);

  const updateSetting = useCallback(
    (setting: Setting, value: string) => {
      // Starting from `before` rather than the rendered settings lets two quick changes both
      // survive. A single edit also ends any preset, so the label turns to 'custom'.
      store((before) => ({ ...DEFAULT_SETTINGS, ...before, [setting]: value, activePreset: 'custom' }));
      posthogCapture('Tidera Guide - Settings Updated', { setting, value });
    },
    [store],
  );
  const applyPreset = useCallback(
    (preset: Preset) => {
      store({ ...PRESETS[preset], activePreset: preset });
      posthogCapture('Tidera Guide - Settings Preset Applied', { preset });
    },
    [store],
  );
  const resetSettings = useCallback(() => {
    store(DEFAULT_SETTINGS);
    posthogCapture('Tidera Guide - Settings Reset');
  }, [store]);
  return { settings, updateSetting, applyPreset, resetSettings };
}
