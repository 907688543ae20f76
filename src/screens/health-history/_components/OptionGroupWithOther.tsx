/*
 * Adds an Other button and a text field to a group of options. The text belongs to the caller,
 * while the opened state lives here; the field shows when either of them calls for it. Closing the
 * field clears the text, so a hidden answer is not kept.
 */
import { type RefObject, useRef, useState } from 'react';
import { type ScrollView, type TextInput, View } from 'react-native';

import { useScrollOnKeyboardShow } from '@/components/health-profile/useScrollOnKeyboardShow';
import {
  HealthProfileOptionGroup,
  type HealthProfileOptionGroupProps,
} from '@/components/onboarding-tasks/HealthProfileOptionGroup';
import { OptionButton } from '@/components/onboarding-tasks/OptionButton';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';

interface OptionGroupWithOtherProps extends HealthProfileOptionGroupProps {
  otherValue: string;
  onOtherValueChange: (text: string) => void;
  scrollRef: RefObject<ScrollView | null>;
}

/** Answers to choose from, and a field for one in the member's own words. */
export function OptionGroupWithOther({
  otherValue,
  onOtherValueChange,
  scrollRef,
  ...group
}: OptionGroupWithOtherProps) {
  const [isOpened, setIsOpened] = useState(false);
  // Stored text opens the field without a tap: isOpened starts as false, but an otherValue of 'Run
  // a race' makes isOpen true.
  const isOpen = isOpened || otherValue !== '';
  const view = useRef<View>(null);
  const field = useRef<TextInput>(null);
  const keepInView = useScrollOnKeyboardShow(scrollRef);
  const toggleField = () => {
    setIsOpened(!isOpen);
    // Without clearing, the text would hold isOpen at true and the button could not close the
    // field. On opening, focus waits a frame because the field is not mounted until the next
    // render.
    if (isOpen) onOtherValueChange('');
    else requestAnimationFrame(() => field.current?.focus());
  };
  return (
    <HealthProfileOptionGroup {...group}>
      <OptionButton
        buttonId="healthProfileOption.__other__"
        isSelected={isOpen}
        label="Other"
        onPress={toggleField}
      />
      {isOpen && (
        <View ref={view}>
          <TideraTextInput
            accessibilityLabel="Other"
            inputId="healthProfileOption.otherInput"
            onChangeText={(text) => {
              // An emptied field stays open.
              setIsOpened(true);
              onOtherValueChange(text);
            }}
            onFocus={() => keepInView(view.current)}
            placeholder="Please specify"
            ref={field}
            returnKeyType="done"
            value={otherValue}
          />
        </View>
      )}
    </HealthProfileOptionGroup>
  );
}
