import { MyChallenges } from '@/components/challenges/MyChallenges';
import { CheckInsSection } from '@/components/check-ins/CheckInsSection';
import { ProgramProgressSection } from '@/components/programs/ProgramProgressSection';
import { useAreChallengesShown } from '@/data/challenges/useChallenges';
import { isExploreProgram } from '@/data/programs/programTypes';
import { type ActiveProgram, useActiveProgram } from '@/data/programs/useActiveProgram';
import { useGetProgressForActiveGoalQuery } from '@/data/programs/useGetProgressForActiveGoalQuery';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { BaselineCard } from './_components/BaselineCard';
import { NoProgram } from './_components/NoProgram';
import { ProgramHeader } from './_components/ProgramHeader';
import { ShareFeedbackSection } from './_components/ShareFeedbackSection';

/** The program that the member follows, and how she does in it. */
export function ProgramDetailsScreen() {
  useNewScreenHeaderStyle('My Program');
  const styles = createStyles(useTheme());
  const { data: program, isLoading, error, refetch } = useActiveProgram();
  return (
    <TideraScrollView flashScrollIndicatorsOnMount={false}>
      <TideraContentView style={styles.content}>
        <BaselineCard />
        {program || isLoading ? (
          <>
            <ProgramHeader program={program} />
            {program && <ProgramBody program={program} />}
          </>
        ) : (
          <NoProgram onRetry={error ? () => void refetch() : undefined} />
        )}
      </TideraContentView>
    </TideraScrollView>
  );
}

function ProgramBody({ program }: { program: ActiveProgram }) {
  return (
    <>
      <MyChallenges />
      {!isExploreProgram(program.programType) && <OverallProgress />}
      <CheckInsSection selectedDate={getTodaysDateFormatted()} />
      <ShareFeedbackSection programTitle={program.definition.title} />
    </>
  );
}

function OverallProgress() {
  const { data, isLoading } = useGetProgressForActiveGoalQuery();
  const areChallengesShown = useAreChallengesShown();
  // Without an answer there is nothing to wait for, and the days of a challenge come before those of the program.
  if ((!data && !isLoading) || areChallengesShown) return null;
  return (
    <>
      <SeparatorWithoutMargin />
      <ProgramProgressSection isProgressDataLoading={isLoading} progressData={data} />
    </>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m, padding: spacing.m },
}));
