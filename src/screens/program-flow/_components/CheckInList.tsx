/*
 * Draws a titled group of check-ins, one row with icon and title for each. It loads nothing
 * itself: the callers bring the configurations and the heading.
 */
import { View } from 'react-native';

import { CheckInTypeIcon } from '@/components/check-ins/CheckInTypeIcon';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { DefaultCheckInConfiguration } from '@/data/check-ins/CheckInConfigEntry';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';

interface CheckInListProps {
  title: string;
  /**
   * Each entry needs a checkIn with an id of its own within the list, as that id is the key of the
   * row.
   */
  configurations: readonly DefaultCheckInConfiguration[];
}

export function CheckInList({ title, configurations }: CheckInListProps) {
  const styles = createStyles(useTheme());
  // An empty list takes the heading with it. Callers can thus render this without checking, even
  // while their data is still on its way.
  if (!configurations.length) return null;
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">{title}</Title3>
      <CardGroup style={styles.card}>
        {configurations.map(({ checkIn }) => (
          <View key={checkIn.id} style={styles.row}>
            <CheckInTypeIcon type={checkIn.type} />
            <Body style={styles.title}>{checkIn.title}</Body>
          </View>
        ))}
      </CardGroup>
    </View>
  );
}

/**
 * Takes the whole theme, because createProgramCardStyles needs it to build the shared card look.
 */
const createStyles = stylesFromTheme((theme) => ({
  section: { gap: theme.spacing.sm },
  card: createProgramCardStyles(theme).card,
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: theme.spacing.m,
    minHeight: 52,
    paddingHorizontal: theme.spacing.m,
    paddingVertical: theme.spacing.s,
  },
  title: { flex: 1 },
}));
