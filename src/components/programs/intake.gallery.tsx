/*
 * Puts the questions about weight and activity level into the gallery as samples that can be tried
 * out. Small wrappers hold the chosen values in local state, and submitting does nothing, so no
 * member data is touched.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { Sample } from '@/design-system/gallery/Sample';

import { ActivityLevelQuestion } from './ActivityLevelQuestion';
import { IntakeForm } from './IntakeForm';

const press = () => {};
/**
 * IntakeForm fills its parent with flex, so each sample needs a fixed height to fill.
 */
const PAGE = { height: 560 };

/**
 * Serves both weight samples. Each instance has its own state, so moving one picker leaves the
 * other alone.
 */
function Weight({ question }: { question: string }) {
  const [weight, setWeight] = useState(162.7);
  return (
    <IntakeForm buttonId="gallery.weight" onSubmit={press} question={question}>
      <PoundsPicker onWeightChange={setWeight} weight={weight} />
    </IntakeForm>
  );
}

function ActivityLevel() {
  const [level, setLevel] = useState('lightly_active');
  return (
    <ActivityLevelQuestion
      buttonId="gallery.activityLevel"
      onSelectLevel={setLevel}
      onSubmit={press}
      selectedLevel={level}
    />
  );
}

export const IntakeGallery = () => (
  <>
    <Sample name="edit the current weight">
      <View style={PAGE}>
        <Weight question="How much do you currently weigh?" />
      </View>
    </Sample>
    <Sample name="edit the ideal weight">
      <View style={PAGE}>
        <Weight question="What is your ideal weight?" />
      </View>
    </Sample>
    <Sample name="edit the activity level">
      <View style={PAGE}>
        <ActivityLevel />
      </View>
    </Sample>
  </>
);
