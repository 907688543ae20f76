/*
 * Shows a tooltip once the chat has at least two messages, unless it was dismissed before, and
 * reports to analytics that it was shown. A press on it dismisses it and then opens the settings,
 * so following the hint also counts as having seen it.
 */
import { useEffect, useRef } from 'react';

import { useSettingsCalloutDismissed } from '@/data/assistant/useSettingsCalloutDismissed';
import { Tooltip } from '@/design-system/menus/Tooltip';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const LEAST_MESSAGES = 2;

/** Tells once, after the first answer, that the assistant's way to answer can be changed. */
export function SettingsCallout({
  messageCount,
  onOpenSettings,
}: {
  messageCount: number;
  onOpenSettings: () => void;
}) {
  const { isDismissed, dismissCallout } = useSettingsCalloutDismissed();
  const isVisible = messageCount >= LEAST_MESSAGES && !isDismissed;
  // A ref, since setting it needs no redraw. It lasts while the component is mounted: a callout
  // that hides and shows again in that time is reported once.
  const wasReported = useRef(false);
  useEffect(() => {
    if (!isVisible || wasReported.current) return;
    wasReported.current = true;
    posthogCapture('Tidera Guide - Settings Callout Shown');
  }, [isVisible]);
  if (!isVisible) return null;
  const open = () => {
    dismissCallout();
    onOpenSettings();
  };
  return (
    <Tooltip
      message="Adjust how Quorvi responds to you: tone, detail level, and more."
      onDismiss={dismissCallout}
      onPress={open}
      style={{ bottom: '100%', left: 12, marginBottom: 8, position: 'absolute', width: 240, zIndex: 1 }}
      testID="settings-callout"
      title="Customize your experience"
    />
  );
}
