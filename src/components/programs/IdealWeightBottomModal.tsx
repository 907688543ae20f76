/*
 * Lets the member pick an ideal weight in pounds and passes it to onSubmit when they save. The
 * pick lives here as a draft, apart from the stored weight, and IntakeSheet gets the remaining
 * props unchanged.
 */
import { useState } from 'react';

import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { EMPTY_WEIGHT_LBS } from '@/data/weight/weightConstants';

import { IntakeSheet, type IntakeSheetProps } from './IntakeSheet';

interface IdealWeightBottomModalProps extends IntakeSheetProps {
  /** Pounds. */
  currentIdealWeight?: number;
  onSubmit: (weight: number) => void;
}

/** Asks for the ideal weight. Each time it opens it begins with the one that is stored. */
export function IdealWeightBottomModal({
  currentIdealWeight,
  onSubmit,
  ...sheet
}: IdealWeightBottomModalProps) {
  const stored = currentIdealWeight ?? EMPTY_WEIGHT_LBS;
  const [weight, setWeight] = useState(stored);
  const [opened, setOpened] = useState({ visible: sheet.visible, stored });
  // Resets the draft during render, so the picker never shows an old one. With 150 stored, picking
  // 145 and dismissing, the next opening starts at 150 again. Recording the new pair first makes
  // the condition false on the rerender, which prevents an endless loop.
  if (opened.visible !== sheet.visible || opened.stored !== stored) {
    setOpened({ visible: sheet.visible, stored });
    if (sheet.visible) setWeight(stored);
  }
  return (
    <IntakeSheet {...sheet} onSave={() => onSubmit(weight)} sheetId="idealWeight" title="Ideal Weight">
      <PoundsPicker onWeightChange={setWeight} weight={weight} />
    </IntakeSheet>
  );
}
