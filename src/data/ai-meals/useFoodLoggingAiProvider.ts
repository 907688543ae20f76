import { NutrientsProvider } from '@/data/gql/enums';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { usePersistedString } from '@/lib/persisted-state/usePersistedString';

const useChosenProvider = () => usePersistedString('foodLoggingAiProvider', NutrientsProvider.Nutritionix);

/** Whether this member may choose who finds the nutrients of an analysed meal. */
export const useEnableTogglingAiProviders = (): boolean => Boolean(useFeatureFlag('alpha_user'));

export const useSetFoodLoggingAiProvider = (): ((provider: NutrientsProvider) => void) =>
  useChosenProvider()[1];

/** Who finds the nutrients of an analysed meal. */
export function useFoodLoggingAiProvider(): NutrientsProvider {
  const isFrontier = useFeatureFlag('mobile_ai_food_logging_openai_frontier_20260527');
  const mayChoose = useEnableTogglingAiProviders();
  const [chosen] = useChosenProvider();
  const isOpenAi = isFrontier || (mayChoose && chosen === NutrientsProvider.OpenAi);
  return isOpenAi ? NutrientsProvider.OpenAi : NutrientsProvider.Nutritionix;
}
