import type { LogSaveValues } from '@/data/entries/LogSaveValues';
import { type LogTimes, moveStartOfLog } from '@/data/entries/logTimes';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { toWholeMinute } from '@/lib/dateHelper/toWholeMinute';
import type { LoggingRoutes } from '@/navigation/core/routes';

type Saved = 'endTimestamp' | 'id' | 'isStrenuous' | 'note' | 'timestamp' | 'type';

/** What the save hands on. */
interface LoggingNonFoodFormValues extends Pick<LogSaveValues, Saved> {
  title: string;
  /** Of a photo that is already stored. */
  imageKey: string | null;
  /** A photo that was chosen during this visit. It is stored with the log. */
  photo?: LogImageInfo;
  isExcludedFromZone: boolean;
  isExcludedFromGlucoseStats: boolean;
}

/** What the screen shows meanwhile. */
interface LoggingNonFoodUiState {
  timeModalShown: boolean;
  cameraViewShown: boolean;
}

export interface LoggingNonFoodFormState {
  formValues: LoggingNonFoodFormValues;
  uiState: LoggingNonFoodUiState;
}

export type LoggingNonFoodParams = NonNullable<LoggingRoutes['LoggingNonFood']>;

/** A log that is edited counts alone; what else the route says is for a new one. */
export function getDefaultFormValues(
  { note = '', timestamp, title = '', type = 'EXERCISE' }: LoggingNonFoodParams,
  entry: UiEntry | null,
): LoggingNonFoodFormValues {
  if (!entry)
    return {
      type,
      title,
      note,
      timestamp: timestamp ?? toWholeMinute(Date.now()),
      imageKey: null,
      isExcludedFromZone: false,
      isExcludedFromGlucoseStats: false,
    };
  const { endTimestamp, id, imageKey, isExcludedFromGlucoseStats, isExcludedFromZone, payload } = entry;
  return {
    id,
    type: entry.type,
    title: entry.title || entry.note || '',
    timestamp: entry.timestamp,
    endTimestamp,
    imageKey,
    isStrenuous: payload?.isStrenuous,
    isExcludedFromZone,
    isExcludedFromGlucoseStats,
  };
}

type Change = (state: LoggingNonFoodFormState) => LoggingNonFoodFormState;
export const loggingNonFoodReducer = (state: LoggingNonFoodFormState, change: Change) => change(state);

/** All that can happen to the form. */
export function createLoggingNonFoodActions(dispatch: (change: Change) => void) {
  const setValues = (values: Partial<LoggingNonFoodFormValues>) =>
    dispatch((state) => ({ ...state, formValues: { ...state.formValues, ...values } }));
  const setUi = (ui: Partial<LoggingNonFoodUiState>) =>
    dispatch((state) => ({ ...state, uiState: { ...state.uiState, ...ui } }));
  return {
    updateType: (type: string) => setValues({ type }),
    updateTitle: (title: string) => setValues({ title }),
    updateTimes: (times: LogTimes) => setValues(times),
    updateStrenuous: (isStrenuous: boolean) => setValues({ isStrenuous }),
    updateExcludedFromZone: (isExcludedFromZone: boolean) => setValues({ isExcludedFromZone }),
    updateExcludedFromGlucoseStats: (isExcludedFromGlucoseStats: boolean) =>
      setValues({ isExcludedFromGlucoseStats }),

    /** The time at which a photo was taken is that of a new log. */
    updatePicture: (photo: LogImageInfo, takenAt?: number) =>
      dispatch(({ formValues, uiState }) => ({
        formValues: {
          ...formValues,
          ...(!formValues.id && takenAt && moveStartOfLog(formValues.type, formValues, takenAt)),
          imageKey: null,
          photo,
        },
        uiState: { ...uiState, cameraViewShown: false },
      })),
    removePicture: () => setValues({ imageKey: null, photo: undefined }),
    /** Takes the words of an earlier log, and its photo unless the member has just chosen one. */
    selectLogSuggestion: (title: string, imageKey: string | null) =>
      dispatch((state) => ({
        ...state,
        formValues: {
          ...state.formValues,
          title,
          imageKey: state.formValues.photo ? null : imageKey,
        },
      })),

    displayTimeSelector: () => setUi({ timeModalShown: true }),
    hideTimeSelector: () => setUi({ timeModalShown: false }),
    displayCameraView: () => setUi({ cameraViewShown: true }),
    hideCameraView: () => setUi({ cameraViewShown: false }),
  };
}
export type LoggingNonFoodActions = ReturnType<typeof createLoggingNonFoodActions>;
