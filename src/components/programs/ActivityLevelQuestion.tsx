import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { ActivityLevelOptions } from './ActivityLevelOptions';
import { type IntakeButton, IntakeForm } from './IntakeForm';

interface ActivityLevelQuestionProps extends IntakeButton {
  selectedLevel?: string;
  onSelectLevel: (id: string) => void;
}

export function ActivityLevelQuestion({
  selectedLevel,
  onSelectLevel,
  ...button
}: ActivityLevelQuestionProps) {
  const styles = createStyles(useTheme());
  return (
    <IntakeForm {...button} disabled={!selectedLevel} question="What is your lifestyle like?">
      <TideraScrollView contentContainerStyle={styles.options} flashScrollIndicatorsOnMount={false}>
        <ActivityLevelOptions onSelectLevel={onSelectLevel} selectedLevel={selectedLevel} />
      </TideraScrollView>
    </IntakeForm>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  options: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: spacing.m },
}));
