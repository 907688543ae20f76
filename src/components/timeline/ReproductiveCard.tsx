/*
 * Shows a log of the cycle as a list card, with the cycle day as title and the recorded signs
 * joined in the line below. The phase and the theme decide the colour of the chevron, and a press
 * is recorded before the detail opens.
 */
import { StyleSheet } from 'react-native';

import { GenericCard } from '@/components/entries/GenericCard';
import { useEntryDetailPress } from '@/components/entries/useEntryDetailPress';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { getReproductivePhaseLabel, normalizeReproductivePhaseName } from '@/data/entries/reproductivePhase';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { HealthLogPayload } from '@/data/logs/HealthLogPayload';
import { getReproductivePhaseColors } from '@/design-system/theme/cyclePhaseColors';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { formatNumber } from '@/lib/formatNumber';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** "Ovulation phase • light flow • 97.60°F" */
const getSigns = ({ phase, menstrualFlow, bbt }: HealthLogPayload = {}) =>
  [
    phase && `${getReproductivePhaseLabel(phase)} phase`,
    menstrualFlow?.description && `${menstrualFlow.description.toLowerCase()} flow`,
    typeof bbt?.value === 'number' && `${formatNumber(bbt.value, 2, 2)}°F`,
  ]
    .filter(Boolean)
    .join(' • ');

export function ReproductiveCard({ entry }: { entry: UiEntry }) {
  const theme = useTheme();
  const { id, note, payload, title, type } = entry;
  // A phase that is missing or cannot be normalised borrows the luteal colours, so there is an
  // accent to read. This affects the colour alone: the text line leaves a missing phase out.
  const { accent } =
    getReproductivePhaseColors(theme)[normalizeReproductivePhaseName(payload?.phase) ?? 'luteal'];
  // Taken during render, because a hook may not be called inside the press handler.
  const openDetail = useEntryDetailPress(id, type);
  const press = () => {
    posthogCapture('Reproductive Timeline Card - Pressed');
    openDetail();
  };
  // A cycle day of 14 gives "Cycle Day 14"; a missing day or 0 falls through to title, note and
  // then "Cycle", with empty strings skipped. In the dark theme the chevron style is false, which
  // React Native ignores. A missing payload gives an empty second line.
  return (
    <GenericCard
      icon={<EntryIcon type={type} />}
      onPress={press}
      pressableId={`entryCard.reproductive.${id}`}
      primaryText={payload?.dayOfCycle ? `Cycle Day ${payload.dayOfCycle}` : title || note || 'Cycle'}
      rightChevronStyle={!theme.dark && { color: accent }}
      secondaryText={getSigns(payload)}
      style={createStyles(theme).card}
    />
  );
}

/**
 * The hairline border belongs to the light theme; the dark one gets an empty style.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  card: dark ? {} : { borderColor: colors.border, borderWidth: StyleSheet.hairlineWidth },
}));
