import { View } from 'react-native';

import { CheckInTypeIcon } from '@/components/check-ins/CheckInTypeIcon';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { ProgramType } from '@/data/gql/enums';
import { useGetDefaultCheckInConfigurationPreview } from '@/data/programs/useGetDefaultCheckInConfigurationPreview';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';

/** The check-ins that the program brings along. */
export function ProgramCheckInsSection({ programType }: { programType?: ProgramType }) {
  const styles = createStyles(useTheme());
  const { configurations } = useGetDefaultCheckInConfigurationPreview(programType);
  if (!configurations.length) return null;
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">Check-ins</Title3>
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
