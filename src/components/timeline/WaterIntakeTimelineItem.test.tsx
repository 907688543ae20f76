/*
 * Renders the water card in a real navigator with a stand-alone details screen, presses it and
 * reads which date arrives there.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { sampleEntry } from '@test/sampleEntry';

import { WaterIntakeTimelineItem } from './WaterIntakeTimelineItem';

const Stack = createNativeStackNavigator();
/**
 * A date and time without an offset is read as local time, so half past eleven at night stays on 3
 * November in whatever time zone the test runs.
 */
const YESTERDAY = new Date('2025-11-03T23:30').getTime();
const glass = sampleEntry({ type: 'WATER_INTAKE', timestamp: YESTERDAY });
const Card = () => <WaterIntakeTimelineItem entry={glass} />;
/**
 * Prints its route parameters as JSON, so the test can compare them as text.
 */
const Details = ({ route }: { route: { params?: object } }) => <Text>{JSON.stringify(route.params)}</Text>;

test('a glass opens the water of the day on which it was drunk', async () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen component={Card} name="Today" />
        <Stack.Screen component={Details} name="WaterDetails" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText(/^Water at/));
  expect(await screen.findByText(/date/)).toHaveTextContent('{"date":"2025-11-03"}');
});
