import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

/** Whether a recipe can be pasted as it is, a line for each ingredient. */
export const useRecipePasteImportEnabled = (): boolean =>
  Boolean(useFeatureFlag('mobile_recipe_paste_import_release_20260831'));
