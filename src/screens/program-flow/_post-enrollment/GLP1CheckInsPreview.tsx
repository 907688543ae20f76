/*
 * Lists the default check-ins of the GLP-1 program as cards with icon and title, for viewing only:
 * each card is disabled and has no press handler. The entries come from the program's preview and
 * not from the member's own configuration, so times or changes of hers don't show here.
 */
import { View } from 'react-native';

import { CheckInTypeIcon } from '@/components/check-ins/CheckInTypeIcon';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useGetDefaultCheckInConfigurationPreview } from '@/data/programs/useGetDefaultCheckInConfigurationPreview';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

/** The check-ins that the program brings along. */
export function GLP1CheckInsPreview() {
  const styles = createStyles(useTheme());
  const { configurations } = useGetDefaultCheckInConfigurationPreview(GLP1_PROGRAM_TYPE);
  // An empty preview renders nothing, which also keeps the test id out of the tree until there are
  // cards.
  if (!configurations.length) return null;
  return (
    <View style={styles.cards} testID="glp1PostEnrollment.checkInsPreview">
      {configurations.map(({ checkIn }) => (
        <PressableCard
          cardId={`glp1PostEnrollment.checkIn.${checkIn.id}`}
          defaultPadding
          disabled
          key={checkIn.id}>
          <View style={styles.row}>
            <CheckInTypeIcon type={checkIn.type} />
            <Callout style={styles.title}>{checkIn.title}</Callout>
          </View>
        </PressableCard>
      ))}
    </View>
  );
}

/**
 * The title takes the width that the icon leaves, so a long one wraps within the card.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  cards: { gap: spacing.s },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  title: { flex: 1 },
}));
