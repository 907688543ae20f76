/*
 * Shows the form for a member's own food in one of three modes, which follow from the data left in
 * the logging store. The mode picks the texts and goes to the initial values and the save hook.
 * The form state is shared by all sections, and its validity decides whether saving is possible.
 * Both ways back, the button and the system's back press, go through the same question about
 * unsaved changes.
 */
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isUserFoodItemType } from '@/data/foodItems/userFoods';
import { NutrientsProvider } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { BackButton } from '@/design-system/buttons/BackButton';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIsKeyboardShown } from '@/lib/hooks/useIsKeyboardShown';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';
import { useBackPress } from '@/navigation/core/useBackPress';
import { alert } from '@/platform/alert';

import { CustomFoodItemFormValidationSchema } from './customFoodFields';
import { GeneralInformation, NutritionInformation, ServingInformation } from './CustomFoodItemFormSections';
import { getFormInitialValues } from './customFoodValues';
import { FormHeader } from './FormHeader';
import { useFormState } from './useFormState';
import { useSaveCustomFood } from './useSaveCustomFood';

const TEXTS = {
  create: {
    title: 'Create new food',
    message:
      'Create a custom food item for your own personal use; it works with barcode scanning and manual search!',
  },
  copy: { title: 'Edit food', message: 'Adjust this food item and save it for your own personal use!' },
  edit: {
    title: 'Edit food',
    message:
      'Make changes to your existing custom food item.\n\n' +
      'Note: Any changes made will only affect new logs created with this item going forward.',
  },
};

/** Makes a food of the member's own, also from one of the food database, or changes one. */
export function CustomFoodItemForm() {
  const styles = createStyles(useTheme());
  const { bottom, top } = useSafeAreaInsets();
  // Read once, without subscribing: a later change in the store must not swap the food under
  // fields that are already being edited.
  const [data] = useState(() => useLoggingWithMacrosState.getState().customFoodsFormData);
  const copyFromProvider = data?.sourceProvider === NutrientsProvider.Nutritionix;
  // The member's own food is tested first, so it is edited even if it also names the provider.
  // Without any data both tests fail and the form creates a food.
  const mode = isUserFoodItemType(data) ? 'edit' : copyFromProvider ? 'copy' : 'create';
  const form = useFormState(CustomFoodItemFormValidationSchema, () =>
    getFormInitialValues({ isCreateMode: mode === 'create', copyFromProvider, incomingData: data }),
  );
  const { isSaving, save } = useSaveCustomFood({ copyFromProvider, data, mode });
  const isKeyboardShown = useIsKeyboardShown();
  // Puts away a keyboard left open by the screen before. The empty dependencies limit this to the
  // first mount, or it would close the keyboard during typing.
  useEffect(() => Keyboard.dismiss(), []);

  const close = useLoggingWithMacrosState((state) => state.hideCustomFoodItemForm);
  // An untouched form closes at once. With changes, closing waits for "Discard"; "Cancel" has no
  // handler, so the form stays as it was.
  const leave = () => {
    // Also during a save, which can still fail.
    if (!form.isDirty) return close();
    alert('Are you sure you want to discard your changes?', undefined, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Discard', onPress: close },
    ]);
  };
  // The result is true even when the form stays open, because the question alone already answers
  // the press.
  useBackPress(() => {
    leave();
    return true;
  });

  // The bottom inset is added just while the keyboard is hidden: an inset of 34 gives 24 + 34 =
  // 58, and 24 once the keyboard covers that edge. Handled taps persist, so a button in the scroll
  // view reacts to the first tap instead of merely closing the keyboard.
  return (
    <KeyboardShift topOffset={top}>
      <FormHeader
        isSaveDisabled={!form.isValid || isSaving}
        leftButton={<BackButton buttonId="CustomFoodItemForm.BackButton" onPress={leave} />}
        onSave={() => void save(form.values)}
        saveButtonId="CustomFoodItemForm.SaveButton"
        title={TEXTS[mode].title}
      />
      <TideraScrollView
        contentContainerStyle={[styles.content, { paddingBottom: 24 + (isKeyboardShown ? 0 : bottom) }]}
        keyboardShouldPersistTaps="handled">
        <View>
          <GeneralInformation form={form} message={TEXTS[mode].message} />
          <ServingInformation form={form} />
          <NutritionInformation form={form} />
        </View>
      </TideraScrollView>
      {isSaving && (
        <ContentBlockingOverlay
          message="Saving food..."
          topInset={NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET}
        />
      )}
    </KeyboardShift>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { paddingHorizontal: 10, paddingTop: spacing.m },
}));
