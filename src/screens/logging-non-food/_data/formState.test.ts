/*
 * Checks the form's rules for photos, times and suggestions without drawing anything. A small
 * helper joins the real actions to the real reducer, so each test calls actions as the screen does
 * and then reads the values.
 */
import {
  createLoggingNonFoodActions,
  getDefaultFormValues,
  type LoggingNonFoodFormState,
  loggingNonFoodReducer,
} from './formState';

/**
 * Months count from 0, so 4 is May. The time is local, but the tests just compare distances from
 * it.
 */
const NOON = new Date(2026, 4, 20, 12).getTime();
const HOUR = 3_600_000;
const photo = { uri: 'file:///a.jpg', timestamp: NOON };

function formOf(values: Partial<LoggingNonFoodFormState['formValues']> = {}) {
  let state: LoggingNonFoodFormState = {
    formValues: { ...getDefaultFormValues({ timestamp: NOON }, null), ...values },
    uiState: { timeModalShown: false, cameraViewShown: true },
  };
  // Takes the place of React's dispatch: each change is reduced at once, so values can be read
  // right after an action.
  const actions = createLoggingNonFoodActions((change) => {
    state = loggingNonFoodReducer(state, change);
  });
  // `values` is a function because `state` is replaced with each change. A plain property would
  // keep the first form.
  return { actions, values: () => state.formValues };
}

test.each([
  ['a new log begins when its photo was taken', {}, NOON - HOUR],
  ['a saved log keeps its time', { id: '1' }, NOON],
])('%s', (_, values, timestamp) => {
  const form = formOf(values);
  form.actions.updatePicture(photo, NOON - HOUR);
  expect(form.values()).toMatchObject({ timestamp, photo });
});

// The log runs from 12:00 to 13:00. A photo from 14:00 moves the start there and the end to 15:00,
// so the length of one hour is kept.
test('a photo taken after the end moves the end along', () => {
  const form = formOf({ endTimestamp: NOON + HOUR });
  form.actions.updatePicture(photo, NOON + 2 * HOUR);
  expect(form.values()).toMatchObject({ timestamp: NOON + 2 * HOUR, endTimestamp: NOON + 3 * HOUR });
});

test('an earlier log brings its photo, but never takes the place of one that was just taken', () => {
  const form = formOf();
  form.actions.selectLogSuggestion('Sauna', '1/sauna');
  expect(form.values()).toMatchObject({ title: 'Sauna', imageKey: '1/sauna' });
  // Without a time as second argument, only the photo matters. The next suggestion then changes
  // the title, but its key is not taken and the earlier one is gone.
  form.actions.updatePicture(photo);
  form.actions.selectLogSuggestion('Run', '1/run');
  expect(form.values()).toMatchObject({ title: 'Run', imageKey: null, photo });
});
