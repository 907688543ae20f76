/*
 * Checks the rules of createStack on a small app: a root stack holds tabs, a nested Flow and plain
 * screens. A test lays out what is open with start, acts through the navigation object of some
 * screen, even a covered or closed one, and compares what remains as one line of text. The screens
 * record links these steps, for a screen puts its navigation there when it renders.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { createStack } from './createStack';

type Navigation = NativeStackNavigationProp<ParamListBase>;
/**
 * A partial state as React Navigation accepts it. Without an index, a stack opens with its last
 * route in front.
 */
interface Place {
  name: string;
  state?: { index?: number; routes: Place[] };
}

const phone = createNavigationContainerRef<ParamListBase>();
/** Each screen's own navigation, which a late answer still holds when the screen has closed. */
const screens: Record<string, Navigation> = {};
/**
 * Throws for a name that has not rendered, so a mistaken name fails here and not as a call on
 * undefined. The record lasts through the whole run, so open a screen in a test before asking for
 * it.
 */
const on = (name: string): Navigation => {
  const navigation = screens[name];
  if (!navigation) throw new Error(`${name} was never open`);
  return navigation;
};

/**
 * A null content makes a plain screen; a component makes one that holds a further navigator. Both
 * kinds go through createStack, so its rules apply at each level of stacks.
 */
function stackOf(contents: Record<string, ComponentType | null>) {
  const Stack = createStack<ParamListBase>();
  return () => (
    <Stack.Navigator>
      {Object.entries(contents).map(([name, Content]) => (
        <Stack.Screen key={name} name={name}>
          {({ navigation }) => {
            screens[name] = navigation;
            return Content && <Content />;
          }}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

const Tab = createBottomTabNavigator<ParamListBase>();
const Today = stackOf({ Day: null, Meal: null });
const More = stackOf({ Menu: null });
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen component={Today} name="Today" />
    <Tab.Screen component={More} name="More" />
  </Tab.Navigator>
);
const Flow = stackOf({ First: null, Second: null });
/**
 * Flow lies directly in this stack, so it closes with its first step. Today and More lie in tabs,
 * which stay.
 */
const App = stackOf({ Tabs, Flow, Habits: null, Note: null, LoggingNonFood: null });

const tabs = (...routes: Place[]): Place => ({ name: 'Tabs', state: { routes } });
const today: Place = tabs({ name: 'Today' });
/**
 * Naming More alone brings that tab to the front.
 */
const more: Place = tabs({ name: 'More' });
const meal: Place = tabs({ name: 'Today', state: { routes: [{ name: 'Day' }, { name: 'Meal' }] } });
const flow = (...names: string[]): Place => ({
  name: 'Flow',
  state: { routes: names.map((name) => ({ name })) },
});
const habits: Place = { name: 'Habits' };
const note: Place = { name: 'Note' };

/** All that is open, from the bottom to the front: "Today(Day) Flow(First Second) Note". Only the tab in front counts. */
const write = ({ index = 0, routes }: { index?: number; routes: Place[] }): string =>
  routes
    .map(({ name, state }) => {
      // Screens other than Tabs are written by name, with their inner stack in brackets. Tabs
      // gives way to its front tab: Today holding Day and Meal becomes "Today(Day Meal)".
      if (name !== 'Tabs') return state ? `${name}(${write(state)})` : name;
      const tab = state?.routes[state.index ?? 0];
      return tab ? write({ index, routes: [tab] }) : name;
    })
    .join(' ');

/**
 * The container reads initialState when it mounts, so call this once, before any action.
 */
function start(...routes: Place[]) {
  render(
    <NavigationContainer initialState={{ routes }} ref={phone}>
      <App />
    </NavigationContainer>,
  );
}
function whatIsOpen() {
  const state = phone.getRootState();
  return state && write(state);
}

// Columns: the name of the case, the open routes from bottom to front, the action, and what is
// left. With First alone in Flow under Note, the inner stack has nothing to go back to, so it
// passes the action up in Flow's name and the root removes Flow from beneath Note. With Second
// over First, going back from First changes nothing.
test.each<[string, Place[], () => void, string]>([
  ['a screen in front', [today, habits, note], () => on('Note').goBack(), 'Today(Day) Habits'],
  ['a covered screen', [today, habits, note], () => on('Habits').goBack(), 'Today(Day) Note'],
  ['a covered screen of a tab', [meal, note], () => on('Meal').goBack(), 'Today(Day) Note'],
  [
    'a screen and the one below',
    [today, habits, flow('First'), note],
    () => on('Flow').pop(2),
    'Today(Day) Note',
  ],
  ['a window, from its first step', [today, flow('First')], () => on('First').goBack(), 'Today(Day)'],
  [
    'a covered window, from its first step',
    [today, flow('First'), note],
    () => on('First').goBack(),
    'Today(Day) Note',
  ],
  [
    'a covered window, from a later step',
    [today, flow('First', 'Second'), note],
    () => on('Second').getParent()?.goBack(),
    'Today(Day) Note',
  ],
  [
    'no window whose first step lies under another',
    [today, flow('First', 'Second')],
    () => on('First').goBack(),
    'Today(Day) Flow(First Second)',
  ],
  [
    'nothing over a window in which a late answer opens the next step',
    [today, flow('First'), note],
    () => on('First').navigate('Second'),
    'Today(Day) Flow(First Second) Note',
  ],
  ['no tab', [more, note], () => on('Menu').goBack(), 'More(Menu) Note'],
  [
    'what is in front, with the phone’s way back',
    [today, habits, note],
    () => phone.goBack(),
    'Today(Day) Habits',
  ],
  [
    'a covered screen that is replaced',
    [today, habits, note],
    () => on('Habits').replace('Flow'),
    'Today(Day) Flow(First) Note',
  ],
])('closes %s', (_what, routes, close, left) => {
  start(...routes);
  act(close);
  expect(whatIsOpen()).toBe(left);
});

test('an answer that comes after its screen has closed closes nothing more', () => {
  start(today, flow('First'), habits);
  act(() => on('Habits').goBack());
  act(() => on('First').goBack());
  // Note gives a wrongly aimed action something to close; with Today alone at the bottom, a stray
  // goBack might go unnoticed.
  act(() => on('Day').navigate('Note'));
  // Three closed screens make three calls each, and the line after the loop checks the outcome of
  // all nine.
  for (const name of ['Habits', 'First', 'Flow']) {
    act(() => on(name).goBack());
    act(() => on(name).pop(2));
    act(() => on(name).replace('Flow'));
  }
  expect(whatIsOpen()).toBe('Today(Day) Note');
});

test('a step that has held its window back can let it go', () => {
  start(today, flow('First', 'Second'));
  // The first attempt is prevented, the listener is removed, and the same action is sent again
  // from within Flow. Its source is Flow's own key, which is not among Flow's steps, so the inner
  // stack must return null to pass it up. Returning its state unchanged would count as handled,
  // and the window would stay.
  const stop = on('Second').addListener('beforeRemove', (event) => {
    event.preventDefault();
    stop();
    on('Second').dispatch(event.data.action);
  });
  act(() => on('Second').getParent()?.goBack());
  expect(whatIsOpen()).toBe('Today(Day)');
});

test('a link to an open log takes it out, with what lies over it, and opens another', () => {
  start(today, { name: 'LoggingNonFood' }, note);
  // A function, because the state is replaced on navigating: it reads the second route anew before
  // and after.
  const log = () => phone.getRootState()?.routes[1];
  const first = log();
  // The log is at index 1, so the routes are cut to Today and the log, which drops Note, and then
  // the log is replaced.
  act(() => phone.navigate('LoggingNonFood', { type: 'NOTE' }));
  expect(whatIsOpen()).toBe('Today(Day) LoggingNonFood');
  expect(log()).toMatchObject({ params: { type: 'NOTE' } });
  // A new key proves a new screen; the parameters alone would also match if the open log had
  // merely been handed them.
  expect(log()?.key).not.toBe(first?.key);
});
