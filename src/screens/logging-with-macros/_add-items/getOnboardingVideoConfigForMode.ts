/*
 * Looks up the title and address of what explains a way to add items. The mode alone decides,
 * except that custom foods in recipe mode lead to a support article.
 */
import { HELP_CENTER_URL, SHORT_LINK_URL } from '@/constants/environment';
import type { CustomTabMode } from '@/data/logging-with-macros/LoggingWithMacrosState';
import type { LogInputMode } from '@/navigation/core/logInputModes';

interface OnboardingVideoConfig {
  title: string;
  /**
   * A full address, built from one of the two base addresses in the environment constants.
   */
  url: string;
  /** A page to read, where the others are films. */
  isSupportArticle?: true;
}

const film = (title: string, path: string): OnboardingVideoConfig => ({
  title,
  url: `${SHORT_LINK_URL}/${path}`,
});

/**
 * The Record type makes a new input mode fail to compile until it has an entry here.
 */
const CONFIGS: Record<LogInputMode, OnboardingVideoConfig> = {
  aiDescribe: film('Learn about meal describe', 'LearnMealDescribe'),
  barcode: film('Learn about barcode scanning', 'LearnBarcode'),
  recent: film('Learn about recents', 'LearnRecents'),
  search: film('Learn about item search', 'LearnSearch'),
  customFoods: film('Learn about custom foods', 'LearnCustomFoods'),
  imageDetect: film('Learn about photo detect', 'LearnPhotoDetect'),
};

/**
 * Kept outside CONFIGS because recipes are a part of 'customFoods' and not an input mode of their
 * own.
 */
const RECIPES: OnboardingVideoConfig = {
  title: 'Learn about recipes',
  url: `${HELP_CENTER_URL}/article/536-recipe-logging`,
  isSupportArticle: true,
};

/** What explains a way to add items. */
export const getOnboardingVideoConfigForMode = (
  mode: LogInputMode,
  { customFoodsMode }: { customFoodsMode?: CustomTabMode } = {},
): OnboardingVideoConfig =>
  mode === 'customFoods' && customFoodsMode === 'recipes' ? RECIPES : CONFIGS[mode];
