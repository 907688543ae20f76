import { rememberedText } from '@/lib/storage/rememberedValues';

// What the member logged last, and how: the logging button can offer the same again.
export const [getPersistedLastUsedStickyLogType, setPersistedLastUsedStickyLogType] =
  rememberedText('LAST_USED_LOG_TYPE');
export const [getPersistedLastUsedStickyFoodLoggingMethod, setPersistedLastUsedStickyFoodLoggingMethod] =
  rememberedText('LAST_USED_FOOD_LOGGING_METHOD');
