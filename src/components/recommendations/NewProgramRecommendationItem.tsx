/*
 * Presents a program, a set of habits or both, and leads into the program picker with the
 * recommendation filled in. The card's action translates the metadata into the picker's
 * parameters: program type, coach and the habits that the app can offer. The details below the
 * label show the same metadata as a program title, a line of habits and the coach's name, each
 * left out when it is missing.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';
import { getProgramIcon, graphQLGoalTypeToProgramType } from '@/data/programs/programTypes';
import { useProgramDefinition } from '@/data/programs/useProgramDefinitions';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { BaseRecommendationItem } from './BaseRecommendationItem';
import { RecommendedHabitsDetails } from './HabitRecommendationDetails';
import type { RecommendationItemProps } from './RecommendationItemProps';

/** What the program picker needs to know of who recommends it. */
function readCoach({ createdBy }: NonNullable<UserRecommendation['metadata']>) {
  // A name that is missing or made of spaces only yields no coach at all, even if there is a
  // title. A blank title becomes undefined, so the picker receives either real text or nothing.
  const name = createdBy?.name?.trim();
  return name ? { name, title: createdBy?.title?.trim() || undefined } : undefined;
}

/** A program, or a set of habits, to start. */
export function NewProgramRecommendationItem(props: RecommendationItemProps) {
  const { id, metadata, type: recommendationType } = props.recommendation;
  const { navigate } = useNavigation();
  const { habits, programName } = metadata ?? {};
  // A program name or at least one habit is enough. A program type alone is not, since the
  // picker's parameters below are built from the name and the habits.
  const isConfigurable = !!programName || !!habits?.length;

  // Reached by the button, the menu and a press on the card, and in each case only once setup is
  // done.
  const configure = () => {
    posthogCapture('Recommendations - Configure Pressed', {
      recommendationId: id,
      recommendationType,
      programName,
    });
    // Habits with a metric that has no available target are filtered out, and null values become
    // undefined for the route's parameters. No habits at all stays undefined, whereas a list in
    // which none is available arrives empty.
    navigate('ProgramFlowModal', {
      screen: 'ProgramSelection',
      params: {
        recommendedProgramType: graphQLGoalTypeToProgramType(programName),
        recommendedBy: metadata ? readCoach(metadata) : undefined,
        recommendedHabits: habits
          ?.filter(({ metricType }) => isAvailableTarget(metricType))
          .map(({ metricType, metricTypeToReplace, recommendedTargetValue }) => ({
            metricType,
            recommendedTargetValue: recommendedTargetValue ?? undefined,
            metricTypeToReplace: metricTypeToReplace ?? undefined,
          })),
      },
    });
  };
  return (
    <BaseRecommendationItem
      {...props}
      details={<NewProgramRecommendationDetails metadata={metadata} />}
      eventProperties={{ programName }}
      icon="flag"
      label="New Program"
      mainAction={
        isConfigurable
          ? {
              buttonId: `recommendation.configure.${id}`,
              onPress: configure,
              systemIcon: 'gearshape',
              title: 'Configure',
              menuTitle: 'Configure Program',
            }
          : undefined
      }
      opensOnPress
      needsSetup
    />
  );
}

/**
 * Separate from the card's item so that the lookup of the definition and the styles stay with the
 * text that needs them.
 */
function NewProgramRecommendationDetails({ metadata }: Pick<UserRecommendation, 'metadata'>) {
  const styles = createStyles(useTheme());
  const { createdBy, habits, programName, programType } = metadata ?? {};
  // Keeps a program title off a card that names neither program nor habits, whatever type the
  // conversion of a missing name gives.
  const isNamed = Boolean(programType || programName || habits?.length);
  // An explicit type wins; the name is converted only when there is none.
  const type = programType ?? graphQLGoalTypeToProgramType(programName);
  // Called on each render, as hooks must be, even when the title will not be shown. While there is
  // no definition the title row is left out and the rest still appears.
  const { data: definition } = useProgramDefinition(type);
  // The coach's line needs a name that is not blank. Filtering the joined parts drops a missing
  // title, so the line does not end in a comma.
  return (
    <>
      {isNamed && definition && (
        <View style={styles.program}>
          <TideraCommunityIcon name={getProgramIcon(type)} size={14} style={styles.icon} />
          <Footnote color="secondary" fontWeight="600">
            {definition.title}
          </Footnote>
        </View>
      )}
      <RecommendedHabitsDetails metadata={metadata} />
      {!!createdBy?.name?.trim() && (
        <Footnote color="tertiary">
          From {[createdBy.name, createdBy.title].filter(Boolean).join(', ')}
        </Footnote>
      )}
    </>
  );
}

/**
 * The icon takes the secondary text color to match the title beside it.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  program: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  icon: { color: colors.text.secondary },
}));
