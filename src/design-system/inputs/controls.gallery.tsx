/*
 * Shows the app's choice controls side by side in their main states. ControlsGallery holds one
 * piece of state for each kind of control that can be changed and feeds it back as the selected
 * value, so those samples respond to touch. Others get fixed values or empty handlers and keep
 * showing one state. Each search field keeps its own query in Search.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Sample } from '@/design-system/gallery/Sample';
import { countOf } from '@/lib/plural';

import { CheckBox } from './CheckBox';
import { CheckBoxes } from './CheckBoxes';
import { ContextMenuDropdown } from './ContextMenuDropdown';
import { DateSelector } from './DateSelector';
import { Picker } from './Picker';
import { RangeSlider } from './RangeSlider';
import { SearchInput } from './SearchInput';
import { SegmentedControl } from './SegmentedControl';
import { SliderCustomLabel } from './SliderCustomLabel';
import { Switch } from './Switch';
import { ThumbsFeedback } from './ThumbsFeedback';

/**
 * Key and label are the same text here: '7d' becomes { key: '7d', label: '7d' }.
 */
const DURATIONS = ['7d', '14d', '30d', '90d'].map((key) => ({ key, label: key }));
/**
 * The values stay numbers, to match the number state in months; the labels are built from them.
 */
const MONTHS = [1, 2, 3].map((value) => ({ value, label: countOf(value, 'month') }));
/**
 * Strings, so the state that selects one of them starts as '150' and not as a number.
 */
const POUNDS = ['148', '149', '150', '151', '152'];
const ORDERS = [
  { title: 'Newest first', value: 'date' },
  { title: 'Highest score first', value: 'score' },
];

/**
 * The text only seeds the state: later the query changes by typing or clearing, and a new text
 * would not reach it. The default value also gives the parameter its string type.
 */
function Search({ text = '' }) {
  const [query, setQuery] = useState(text);
  return (
    <SearchInput
      accessibilityLabel="Search"
      clearable
      onChangeText={setQuery}
      onClear={() => setQuery('')}
      placeholder="Search previous logs"
      value={query}
    />
  );
}

export function ControlsGallery() {
  const [duration, setDuration] = useState('14d');
  // Undefined stands for nothing chosen, as the first dropdown starts out. The second is pinned to
  // 2 but shares the setter, so a choice it reports lands in the first.
  const [months, setMonths] = useState<number>();
  const [order, setOrder] = useState('date');
  const [isOn, setIsOn] = useState(true);
  // Without the type argument the state would be a plain string, which selectedThumb does not
  // accept.
  const [thumb, setThumb] = useState<'up' | 'down'>('up');
  const [pounds, setPounds] = useState('150');
  // The tuple type keeps the pair at two numbers; [2, 8] alone would be inferred as number[].
  const [scores, setScores] = useState<readonly [number, number]>([2, 8]);
  // The value bubbles have both markers pressed for good, so they never fade. They rise above a
  // parent without height of its own, and the 32 high spacer keeps them off the slider.
  return (
    <>
      <Sample name="search: empty, filled">
        <Search />
        <Search text="greek yogurt" />
      </Sample>
      <Sample name="a choice of few">
        <SegmentedControl onValueChange={setDuration} options={DURATIONS} selectedValue={duration} />
      </Sample>
      <Sample name="a choice of many; nothing chosen, chosen">
        <ContextMenuDropdown onValueChange={setMonths} options={MONTHS} selectedValue={months} />
        <ContextMenuDropdown onValueChange={setMonths} options={MONTHS} selectedValue={2} />
      </Sample>
      <Sample name="one of several rows">
        <View>
          <CheckBoxes onChange={setOrder} options={ORDERS} selectedValue={order} />
        </View>
      </Sample>
      <Sample name="marks, switches, thumbs" row>
        <CheckBox checked squared />
        <CheckBox squared />
        <CheckBox checked />
        <CheckBox />
        <CheckBox checked iconSize="large" />
        <Switch accessibilityLabel="Reminders" onValueChange={setIsOn} value={isOn} />
        <Switch accessibilityLabel="Sounds" onValueChange={setIsOn} value={!isOn} />
        <Switch accessibilityLabel="Alarms" disabled value={false} />
        <ThumbsFeedback onThumbPress={setThumb} selectedThumb={thumb} />
      </Sample>
      <Sample name="a wheel">
        <Picker
          accessibilityLabel="Pounds"
          itemHeight={60}
          items={POUNDS}
          label="lbs"
          onValueChange={setPounds}
          selectedValue={pounds}
          textSize={40}
        />
      </Sample>
      <Sample name="a range; below it the values of held markers">
        <RangeSlider max={10} min={0} onValuesChange={setScores} values={scores} />
        <View style={{ height: 32 }} />
        <SliderCustomLabel
          oneMarkerLeftPosition={60}
          oneMarkerPressed
          oneMarkerValue={2}
          twoMarkerLeftPosition={240}
          twoMarkerPressed
          twoMarkerValue={10}
        />
      </Sample>
      <Sample name="a day: today, the first one, an earlier one with a picker" row>
        <DateSelector onGoToNextDay={() => {}} onGoToPreviousDay={() => {}} />
        <DateSelector date="2025-01-01" disablePrevious onGoToNextDay={() => {}} />
        <DateSelector
          date="2025-01-06"
          onGoToNextDay={() => {}}
          onGoToPreviousDay={() => {}}
          onSelectDateFromPicker={() => {}}
        />
      </Sample>
    </>
  );
}
