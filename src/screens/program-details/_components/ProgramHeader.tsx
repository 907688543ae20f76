/*
 * Lays out the icon, title and settings button of a program, with its description below. The prop
 * has three states that the whole layout follows: a program, null for a member without one, and
 * undefined while it is not known.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { ProgramType } from '@/data/gql/enums';
import { getProgramIcon } from '@/data/programs/programTypes';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title1 } from '@/design-system/typography/Title1';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

import { AboutProgramSection } from './AboutProgramSection';

/** Names the program; until it is known a placeholder stands there. A member without one follows the open program. */
export function ProgramHeader({ program }: { program?: ActiveProgram | null }) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const isTextLarge = useIsTextLarge();
  // Null and undefined must stay apart here. Null gives the ExploreMetabolism icon and
  // description, with an empty space for the title. Undefined leaves the type undefined, so the
  // description is left out and a skeleton fills the title's place.
  const programType = program === null ? ProgramType.ExploreMetabolism : program?.programType;
  return (
    <View style={styles.header}>
      <View style={[styles.row, isTextLarge && styles.wrapped]}>
        <TideraCommunityIcon color="interactiveTint" name={getProgramIcon(programType)} size={28} />
        {program ? (
          <Title1 accessibilityRole="header" style={[styles.title, isTextLarge && styles.wide]}>
            {program.definition.title}
          </Title1>
        ) : (
          <View style={styles.title}>
            {program === undefined && <Skeleton height={28} radius={4} width={180} />}
          </View>
        )}
        <TideraButton
          buttonId="programDetails.editProgramButton"
          onPress={() => navigate('ProgramFlowModal', { screen: 'ProgramSettings' })}
          size="medium-compact"
          title="Settings"
          type="tinted"
        />
      </View>
      {programType && <AboutProgramSection programType={programType} />}
    </View>
  );
}

/**
 * "wrapped" and "wide" work as a pair for large text. "title" alone has flex 1 and so a basis of
 * 0, which would let the row squeeze the title instead of wrapping. "wide" comes later in the
 * style array and overrides that basis. The empty title view is flexible too, so it keeps the
 * button at the right edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { gap: spacing.l },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  wrapped: { flexWrap: 'wrap' },
  title: { flex: 1 },
  // Leaves no room for the button, which so goes below.
  wide: { flexBasis: '75%' },
}));
