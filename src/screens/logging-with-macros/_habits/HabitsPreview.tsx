/*
 * Hands the habit values worked out by the hook to one of two views, which differ only in how they
 * show them.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { CompactHabitPreviewView } from '@/components/habits/preview/CompactHabitPreviewView';
import { StandardHabitPreviewView } from '@/components/habits/preview/StandardHabitPreviewView';
import type { Macros } from '@/lib/macros/Macros';

import { useHabitsPreview } from './useHabitsPreview';

interface HabitsPreviewProps {
  variant?: 'standard' | 'compact';
  /**
   * Macros of an item that is being looked at. Without them the preview holds the meal alone.
   */
  previewMacros?: Macros;
  style?: StyleProp<ViewStyle>;
}

/** What the meal does to the day's habits. */
export function HabitsPreview({ variant = 'standard', previewMacros, style }: HabitsPreviewProps) {
  const items = useHabitsPreview(previewMacros);
  const PreviewView = variant === 'compact' ? CompactHabitPreviewView : StandardHabitPreviewView;
  return <PreviewView items={items} style={style} />;
}
