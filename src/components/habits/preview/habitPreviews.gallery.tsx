/*
 * Shows both habit previews side by side in the gallery with the same five habits, so that their
 * looks can be compared.
 */
import { Sample } from '@/design-system/gallery/Sample';

import { CompactHabitPreviewView } from './CompactHabitPreviewView';
import type { HabitPreview } from './habitPreview';
import { StandardHabitPreviewView } from './StandardHabitPreviewView';

/**
 * Fiber at 31 of 30 and net carbs at 130 of 100 show amounts beyond the goal; the others stay
 * below theirs.
 */
const HABITS: HabitPreview[] = [
  { metric: 'total_protein', goal: 120, updatedActual: 45 },
  { metric: 'total_fiber', goal: 30, updatedActual: 31 },
  { metric: 'total_saturated_fat', goal: 20, updatedActual: 12 },
  { metric: 'net_carbs', goal: 100, updatedActual: 130 },
  { metric: 'total_calories', goal: 2000, updatedActual: 1234 },
];

export const HabitPreviewsGallery = () => (
  <>
    <Sample name="StandardHabitPreviewView">
      <StandardHabitPreviewView items={HABITS} />
    </Sample>
    <Sample name="CompactHabitPreviewView">
      <CompactHabitPreviewView items={HABITS} />
    </Sample>
  </>
);
