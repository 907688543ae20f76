/*
 * Asks for the activity level as a full page of an intake flow. The parent holds the choice, and
 * the form's button stays disabled until there is one.
 */
import { StyleSheet } from 'react-native';

import { Layout } from '@/constants/Layout';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';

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
  return (
    <IntakeForm {...button} disabled={!selectedLevel} question="What is your lifestyle like?">
      <TideraScrollView contentContainerStyle={styles.options} flashScrollIndicatorsOnMount={false}>
        <ActivityLevelOptions onSelectLevel={onSelectLevel} selectedLevel={selectedLevel} />
      </TideraScrollView>
    </IntakeForm>
  );
}

/**
 * With flexGrow the content is at least as tall as the scroll view, so a short list sits in the
 * middle and a longer one scrolls.
 */
const styles = StyleSheet.create({
  options: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: Layout.padding.screenHorizontal,
  },
});
