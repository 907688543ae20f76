/*
 * Draws a lifestyle log as a list card with the log's menu, where a press leads to editing the
 * log.
 */
import { GenericCard } from '@/components/entries/GenericCard';
import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { useEditLogPress } from '@/components/entries/useEditLogPress';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { getEntryTitleLine, timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';

/**
 * useEditLogPress is a hook called while the JSX is built. That holds because the component has no
 * condition or early return before it.
 */
export const LifestyleCard = ({ entry }: { entry: UiEntry }) => (
  <LogContextMenuPressable disableAndroid entry={entry}>
    <GenericCard
      icon={<EntryIcon type={entry.type} />}
      onPress={useEditLogPress(entry, 'vertical_timeline')}
      pressableId={`entryCard.insights.${entry.id}`}
      primaryText={getEntryTitleLine(entry)}
      secondaryText={timeInterval(entry.timestamp)}
    />
  </LogContextMenuPressable>
);
