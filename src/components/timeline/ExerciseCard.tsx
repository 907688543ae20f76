/*
 * Shows an exercise log as a list card, inside a pressable that gives it the log's menu. The
 * exclusion flag goes to two helpers, one for the opacity and one for the third line, so both
 * signs of an exclusion change together.
 */
import {
  appendExcludedFromZoneLabel,
  getExcludedFromZoneOpacity,
} from '@/components/entries/excludedFromZone';
import { GenericCard } from '@/components/entries/GenericCard';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { getEntryTitleLine, timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useTheme } from '@/design-system/theme/useTheme';

export function ExerciseCard({ entry }: { entry: UiEntry }) {
  const { colors } = useTheme();
  const { id, isExcludedFromZone, payload, timestamp, type } = entry;
  // useEntryDetailPress is a hook called while the JSX is built, so no early return may be placed
  // above it. A missing isStrenuous and a false one look alike here: both pass null to the label
  // helper.
  return (
    <LogContextMenuPressable disableAndroid entry={entry}>
      <GenericCard
        icon={<EntryIcon iconName={payload?.icon} type={type} />}
        onPress={useEntryDetailPress(id, type)}
        pressableId={`entryCard.exercise.${id}`}
        primaryText={getEntryTitleLine(entry)}
        secondaryText={timeInterval(timestamp)}
        style={{
          backgroundColor: colors.background.accent,
          opacity: getExcludedFromZoneOpacity(isExcludedFromZone),
        }}
        tertiaryText={appendExcludedFromZoneLabel(
          payload?.isStrenuous ? 'Strenuous' : null,
          isExcludedFromZone,
        )}
      />
    </LogContextMenuPressable>
  );
}
