/*
 * Lays out a question screen: an optional title and the fields scroll, while the submit button
 * sits below the scroll view and stays in place. The scroll view and the button share one
 * KeyboardShift. Saving, and when to disable the button, are up to the caller.
 */
import type { ReactNode, Ref } from 'react';
import { type ScrollView, View } from 'react-native';

import { NavigationV2 } from '@/components/onboarding-tasks/NavigationV2';
import { OnboardingScrollView } from '@/components/onboarding-tasks/OnboardingScrollView';
import { ScreenWrapperV2, type ScreenWrapperV2Props } from '@/components/onboarding-tasks/ScreenWrapperV2';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';

import { QuestionTitle } from './QuestionTitle';

interface QuestionScreenProps extends Pick<ScreenWrapperV2Props, 'headerTitle' | 'onBack' | 'progress'> {
  /**
   * Without a title the subtitle is not shown either, as both are drawn by QuestionTitle.
   */
  title?: string;
  subtitle?: string;
  submitTitle: string;
  disabled: boolean;
  onSubmit: () => void;
  scrollRef?: Ref<ScrollView>;
  children: ReactNode;
}

const fill = { flex: 1 };
const content = { paddingHorizontal: 24, paddingTop: 16 };

/** Questions that scroll, over the button that saves their answers. */
export function QuestionScreen({
  title,
  subtitle,
  submitTitle,
  disabled,
  onSubmit,
  scrollRef,
  children,
  ...header
}: QuestionScreenProps) {
  // With taps set to "handled", a control among the children reacts to the first tap while the
  // keyboard is open, instead of that tap only closing the keyboard.
  return (
    <ScreenWrapperV2 {...header}>
      <KeyboardShift topOffset={0}>
        <View style={fill}>
          <OnboardingScrollView
            contentContainerStyle={content}
            keyboardShouldPersistTaps="handled"
            ref={scrollRef}>
            {!!title && <QuestionTitle subtitle={subtitle} title={title} />}
            {children}
          </OnboardingScrollView>
          <NavigationV2 disabled={disabled} nextButtonTitle={submitTitle} onSubmit={onSubmit} />
        </View>
      </KeyboardShift>
    </ScreenWrapperV2>
  );
}
