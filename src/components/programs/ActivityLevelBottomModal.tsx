/*
 * Wraps the activity level list in a sheet and keeps the choice as a draft, which reaches the
 * caller when the member saves.
 */
import { useState } from 'react';

import { ActivityLevelOptions } from './ActivityLevelOptions';
import { IntakeSheet, type IntakeSheetProps } from './IntakeSheet';

interface ActivityLevelBottomModalProps extends IntakeSheetProps {
  currentActivityLevel?: string;
  onSubmit: (level: string) => void;
}

/** Asks how much the member moves. Each time it opens it begins with what is stored. */
export function ActivityLevelBottomModal({
  currentActivityLevel: stored,
  onSubmit,
  ...sheet
}: ActivityLevelBottomModalProps) {
  const [level, setLevel] = useState(stored);
  const [opened, setOpened] = useState({ visible: sheet.visible, stored });
  // Adjusting state during render restarts the component before the old draft can be painted.
  // Recording the new pair first ends the loop on the next pass. A stored value that changes while
  // the sheet is open also replaces the draft.
  if (opened.visible !== sheet.visible || opened.stored !== stored) {
    setOpened({ visible: sheet.visible, stored });
    if (sheet.visible) setLevel(stored);
  }
  return (
    <IntakeSheet
      {...sheet}
      disabled={!level}
      onSave={() => level && onSubmit(level)}
      sheetId="activityLevel"
      title="Activity Level">
      <ActivityLevelOptions onSelectLevel={setLevel} selectedLevel={level} />
    </IntakeSheet>
  );
}
