/*
 * Shows the set-up building blocks in their main variants for the design gallery. Fixed-height
 * boxes stand in for a phone screen, and the presses do nothing. ScreenWrapperV2 calls
 * useNavigation, so the gallery has to be rendered inside a navigator.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Sample } from '@/design-system/gallery/Sample';
import { Body } from '@/design-system/typography/Body';
import welcome from '@/images/welcome.jpg';

import { HealthProfileOptionGroup } from './HealthProfileOptionGroup';
import { NavigationV2 } from './NavigationV2';
import { ScreenWrapperV2 } from './ScreenWrapperV2';

/**
 * Shared by the samples whose buttons need a handler but have nowhere to go.
 */
const press = () => {};
const OPTIONS = [
  { id: 'energy', label: 'Improve energy' },
  { id: 'sleep', label: 'Sleep better' },
];

function Answers({ compact }: { compact?: boolean }) {
  // Must match an id in OPTIONS for an answer to show as chosen at first. A single id is kept and
  // wrapped in an array for the group, so a new choice replaces the old one.
  const [selected, setSelected] = useState('sleep');
  return (
    <HealthProfileOptionGroup
      compact={compact}
      helperText="Choose what matters most to you."
      onSelect={setSelected}
      options={OPTIONS}
      selectedIds={[selected]}
      title="Health goals"
    />
  );
}

/**
 * The frame fills its parent with flex, so each sample of it needs a box with a set height. The
 * picture sample also clips what reaches past its 300 points.
 */
export const SetUpGallery = () => (
  <>
    <Sample name="answers; compact">
      <Answers />
      <Answers compact />
    </Sample>
    <Sample name="buttons over the end of a screen; nothing to skip, nothing chosen">
      <View style={{ height: 130 }}>
        <Body>{'What scrolls under the buttons fades out. '.repeat(6)}</Body>
        <NavigationV2 onSkip={press} onSubmit={press} />
      </View>
      <View style={{ height: 130 }}>
        <NavigationV2 disabled nextButtonTitle="Save" onSubmit={press} />
      </View>
    </Sample>
    <Sample name="the frame of a screen: with its step; with a picture, without a way back">
      <View style={{ height: 100 }}>
        <ScreenWrapperV2 headerTitle="Health goals" progress={{ current: 2, total: 6 }} />
      </View>
      <View style={{ height: 300, overflow: 'hidden' }}>
        <ScreenWrapperV2 image={welcome} showBackButton={false} />
      </View>
    </Sample>
  </>
);
