/*
 * Lays out the logging form and saves it. Values come from the form state, the children change
 * them through the shared actions, and the new values flow back down as props. Saving goes in two
 * steps: the photo is turned into an image key first, then the log is sent with that key and the
 * screen is asked to go back. One flag covers both steps and the time after them, and it blocks
 * the save button.
 */
import { useRoute } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EditLogTimestampModal } from '@/components/entries/EditLogTimestampModal';
import { useAddOrEditLog } from '@/components/entries/useAddOrEditLog';
import { Layout } from '@/constants/Layout';
import {
  EXCLUDE_GLUCOSE_EXPLAINER,
  EXLCUDE_ENTRY_EXPLAINER,
  STRENUOUS_EXERCISE_EXPLAINER,
} from '@/content/staticGuideCards';
import type { LogTimes } from '@/data/entries/logTimes';
import { getImageKeyForLogMutation } from '@/data/logging-with-macros/getImageKeyForLogMutation';
import { useMe } from '@/data/user/useMe';
import { useZoneForEntry } from '@/data/zones/useZoneForEntry';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { RouteOf } from '@/navigation/core/routes';
import { useInputGuard } from '@/navigation/core/useInputGuard';
import { alert } from '@/platform/alert';

import { useLoggingNonFoodActions, useLoggingNonFoodFormState } from '../_data/LoggingNonFoodFormProvider';
import { FlagRow } from './FlagRow';
import { LoggingNonFoodBottomSection } from './LoggingNonFoodBottomSection';
import { LoggingNonFoodCameraModal } from './LoggingNonFoodCameraModal';
import { LoggingNonFoodHeader } from './LoggingNonFoodHeader';
import { LoggingNonFoodLogTitleInput } from './LoggingNonFoodLogTitleInput';
import { LoggingNonFoodPastLogSuggestions } from './LoggingNonFoodPastLogSuggestions';

/** Only a saved log within a zone that another log began can be kept from making that zone longer. */
function useExclusionFromZone() {
  // This is the time in the form, not the saved one, so moving the log to another time looks up
  // the zone again.
  const { id, isExcludedFromZone, timestamp } = useLoggingNonFoodFormState().formValues;
  // A hook cannot be skipped, so an unsaved log passes 0. Whatever comes back for it,
  // `canBeExcluded` stays false without an id.
  const { isLoading, value: zone } = useZoneForEntry(id ? timestamp : 0);
  // A zone whose range starts at 12:00 was begun by the log of 12:00, so that log cannot be
  // excluded, while one at 12:30 in the same zone can. Once the zone is known and the answer is
  // no, a stored exclusion is saved as false.
  const canBeExcluded = !!id && !!zone && zone.range[0] !== timestamp;
  // A save does not wait for the zone: until it is known, the log keeps what it had.
  return { canBeExcluded, isExcluded: isExcludedFromZone && (canBeExcluded || isLoading) };
}

export function LoggingNonFoodContent() {
  const styles = createStyles(useTheme());
  const { top } = useSafeAreaInsets();
  const { source, sourceId } = useRoute<RouteOf<'LoggingNonFood'>>().params ?? {};
  const { formValues, uiState } = useLoggingNonFoodFormState();
  const actions = useLoggingNonFoodActions();
  const { canBeExcluded, isExcluded: isExcludedFromZone } = useExclusionFromZone();
  const { isPending, isSuccess, mutate } = useAddOrEditLog({ shouldGoBackOnSuccess: true });
  const userId = useMe().me?.id ?? '';
  const queuePhoto = useMutation({ mutationFn: getImageKeyForLogMutation });
  // The key the form opened with. `useState` takes its argument on the first draw alone, so this
  // stays put when the member removes the photo or picks a suggestion that brings another key.
  const [storedImageKey] = useState(formValues.imageKey);
  // While the saved screen closes, a second press would save the log again.
  const isSaving = queuePhoto.isPending || isPending || isSuccess;
  useInputGuard(formValues, isSaving);
  // The photo itself is split off because the log is sent with an image key only. The input guard
  // above still gets it as part of the form values.
  const { photo, ...values } = formValues;
  const { endTimestamp, id, isExcludedFromGlucoseStats, isStrenuous, timestamp, title, type } = values;

  // The order matters: the log needs the key that the photo step returns. If that step fails,
  // `mutate` is not reached and no log is written, and the button works again because nothing is
  // pending.
  const save = async () => {
    // Trimming is just for the check. A title of three spaces is refused, but ' Run ' is sent with
    // its spaces.
    if (!title.trim()) return alert('Please enter a title for this log before saving');
    try {
      const selectedImage = photo ?? null;
      const imageKey = await queuePhoto.mutateAsync({ userId, logImageKey: values.imageKey, selectedImage });
      // Compares with the key at opening, not with the current form value. If the form opened with
      // '1/a' and the photo step returns '1/a', the photo is kept; a return of '1/b' makes this
      // false.
      const keepsPhoto = imageKey === storedImageKey;
      // The spread has to come first. `values` holds its own `imageKey` and `isExcludedFromZone`,
      // and the ones worked out here must win over them.
      mutate({ ...values, imageKey, keepsPhoto, isExcludedFromZone, source, sourceId });
    } catch {
      // The member has been told that the photo cannot be used.
    }
  };
  // The time modal does not hide itself through the form state, so taking over the times also has
  // to close it.
  const updateTimes = (times: LogTimes) => {
    actions.updateTimes(times);
    actions.hideTimeSelector();
  };
  // The exercise and lifestyle flags depend on the type, and a type other than these two shows
  // neither. The zone flag depends on the zone alone. Not drawing a row does not clear its value,
  // which `save` still sends with the rest. The time modal stays mounted and is switched by a
  // prop, while the camera is mounted just when it is shown.
  return (
    <KeyboardShift style={[styles.screen, { paddingTop: top }]}>
      <LoggingNonFoodHeader id={id} timestamp={timestamp} type={type} />
      <LoggingNonFoodLogTitleInput
        imageKey={values.imageKey}
        photoUri={photo?.uri}
        title={title}
        type={type}
      />
      <LoggingNonFoodPastLogSuggestions title={title} type={type} />
      <SeparatorWithoutMargin />
      <View style={styles.flags}>
        {canBeExcluded && (
          <FlagRow
            guide={EXLCUDE_ENTRY_EXPLAINER}
            isChecked={isExcludedFromZone}
            label="Don't extend zone"
            onChange={actions.updateExcludedFromZone}
          />
        )}
        {type === 'EXERCISE' && (
          <FlagRow
            guide={STRENUOUS_EXERCISE_EXPLAINER}
            isChecked={!!isStrenuous}
            label="Strenuous?"
            onChange={actions.updateStrenuous}
          />
        )}
        {type === 'LIFESTYLE' && (
          <FlagRow
            guide={EXCLUDE_GLUCOSE_EXPLAINER}
            isChecked={isExcludedFromGlucoseStats}
            label="Ignore glucose?"
            onChange={actions.updateExcludedFromGlucoseStats}
          />
        )}
      </View>
      <LoggingNonFoodBottomSection
        addOrEditLog={() => void save()}
        endTimestamp={endTimestamp}
        loading={isSaving}
        timestamp={timestamp}
        type={type}
      />
      <EditLogTimestampModal
        endTimestamp={endTimestamp}
        hide={actions.hideTimeSelector}
        isLoading={false}
        isVisible={uiState.timeModalShown}
        onUpdate={updateTimes}
        timestamp={timestamp}
        type={type}
      />
      {uiState.cameraViewShown && (
        <LoggingNonFoodCameraModal hasPhoto={!!(photo ?? values.imageKey)} type={type} />
      )}
    </KeyboardShift>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary },
  flags: { paddingHorizontal: Layout.padding.screenHorizontal, paddingTop: spacing.xs },
}));
