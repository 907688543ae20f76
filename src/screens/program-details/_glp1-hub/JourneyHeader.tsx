/*
 * Shows the program's name, a status line and a Settings button. JourneyHeader waits on the active
 * program for the title alone, and passes the profile's props on to StatusLine, which settles in
 * order on loading, failure, unfinished setup or the current week. So the title and the status can
 * appear at different times. Settings and setup navigate from here, while retrying and changing
 * the stage go back to the parent.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import type { GLP1ProgramProfile } from '@/data/glp1/GLP1ProgramProfile';
import { getGLP1ProgramWeek, getProgramStart } from '@/data/glp1/glp1ProgramWeek';
import { GLP1_TREATMENT_STATE_LABELS } from '@/data/glp1/treatmentStates';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { TEXT_SCALE } from '@/design-system/typography/textScale';
import { Title2 } from '@/design-system/typography/Title2';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

import { IconDisc } from './IconDisc';

interface JourneyHeaderProps {
  activeProgram: ActiveProgram | null;
  isActiveProgramLoading: boolean;
  profile?: GLP1ProgramProfile;
  isProfileLoading: boolean;
  /**
   * The hub sets this only while it has no profile at all.
   */
  isProfileError: boolean;
  onProfileRetry: () => void;
  onStagePress: () => void;
}

/** Names the program, and says where in it the member is. */
export function JourneyHeader({ activeProgram, isActiveProgramLoading, ...status }: JourneyHeaderProps) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const isTextLarge = useIsTextLarge();
  // Built once and placed once: below the status when the text is large, where a shared row would
  // leave the texts less width, otherwise at the end of the row.
  const settings = (
    <TideraButton
      buttonId="glp1JourneyHeader.settings"
      onPress={() => navigate('ProgramFlowModal', { screen: 'ProgramSettings' })}
      size="medium-compact"
      title="Settings"
      type="tinted"
    />
  );
  return (
    <View style={styles.header}>
      <IconDisc name="needle" size={44} />
      <View style={styles.texts}>
        {isActiveProgramLoading ? (
          <Skeleton height={28} radius={4} width={180} />
        ) : (
          <Title2 accessibilityRole="header">GLP-1 Program</Title2>
        )}
        <StatusLine {...status} activeProgram={activeProgram} />
        {isTextLarge && settings}
      </View>
      {!isTextLarge && settings}
    </View>
  );
}

function StatusLine({
  activeProgram,
  profile,
  isProfileLoading,
  isProfileError,
  onProfileRetry,
  onStagePress,
}: Omit<JourneyHeaderProps, 'isActiveProgramLoading'>) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // The order of these checks matters: while loading there may be no profile yet, and going on
  // would show a stage drawn from the default.
  if (isProfileLoading) return <Skeleton height={16} radius={4} width={150} />;
  if (isProfileError)
    return (
      <View style={styles.line}>
        <Footnote color="secondary">Unable to load status</Footnote>
        <TideraButton
          buttonId="glp1JourneyHeader.retry"
          onPress={onProfileRetry}
          size="tiny"
          title="Retry"
          type="tinted"
        />
      </View>
    );
  // 'not_set' stands for two cases, a profile with that state and no profile. The check below asks
  // for the profile too, so the second isn't taken for an unfinished setup and falls through to
  // the week line.
  const state = profile?.treatmentState ?? 'not_set';
  const setUp = {
    recommendedProgramType: GLP1_PROGRAM_TYPE,
    startProgramFlow: GLP1_PROGRAM_TYPE,
  };
  if (profile && state === 'not_set')
    return (
      <InlineTextButton
        buttonId="glp1JourneyHeader.finishSetup"
        label="Finish setting up →"
        onPress={() => navigate('ProgramFlowModal', { screen: 'ProgramSelection', params: setUp })}
        textStyle={TEXT_SCALE.footnoteStrong}
      />
    );
  // Same calculation as in the today summary and the resources list, so the three agree on the
  // week as long as they get the same profile and program.
  const week = getGLP1ProgramWeek(getProgramStart(profile, activeProgram));
  return (
    <OpacityButton
      accessibilityHint="Changes your treatment status"
      buttonId="glp1JourneyHeader.editStage"
      onPress={onStagePress}
      style={styles.line}>
      <Footnote color="secondary" style={styles.stage}>
        {`Week ${week} · ${GLP1_TREATMENT_STATE_LABELS[state]}`}
      </Footnote>
      <TideraCommunityIcon color="tertiary" name="pencil-outline" size={14} />
    </OpacityButton>
  );
}

/**
 * stage may shrink, so a long label wraps and the pencil beside it stays in view.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  texts: { alignItems: 'flex-start', flex: 1, gap: spacing.xxs },
  line: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  stage: { flexShrink: 1 },
}));
