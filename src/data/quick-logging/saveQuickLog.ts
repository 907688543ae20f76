/*
 * Saves a quick meal, told in words or shown in a photo, on the phone and leaves the backend to a
 * later sync. The two exported functions check their input, then hand the shared save a recorder
 * for events and a function that prepares the detection request. Save runs that preparation,
 * writes the log as pending and tells the member how it went. A failure after the photo was stored
 * takes the photo back, and the error reaches the caller in any case.
 */
import { getBase64ImageFromImageInfo } from '@/data/ai-meals/getBase64ImageFromImageInfo';
import { database } from '@/data/dbConfig/database';
import { formatValuesForBackend } from '@/data/entries/formatValuesForBackend';
import {
  analyticsForAddQuickLogEvent,
  posthogCaptureMacroTrackingEvent,
} from '@/data/foodItems/mealAnalytics';
import { NutrientsProvider } from '@/data/gql/enums';
import { handleImageForLog } from '@/data/images/handleImageForLog';
import { getImageByImageKey } from '@/data/images/imageQueries';
import { deleteImage } from '@/data/images/ImagesWriter';
import type { LogImageInfo } from '@/data/images/LogImageInfo';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';
import type { AsyncAiDetectionRequest } from '@/data/logs/LogWriteProps';
import { syncDaysAfterWrite } from '@/data/sync-starts/syncDaysAfterWrite';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { showNotice } from '@/lib/notices';
import type { LogSource } from '@/navigation/core/LogSource';
import { alert } from '@/platform/alert';

export type QuickLogSource = LogSource | 'not_yet_determined';

interface QuickLog {
  logTimestamp: number;
  source: QuickLogSource;
  provider?: NutrientsProvider;
}

/** Says that something is missing. Nothing is saved, and nothing that was entered is lost. */
function refuse(advice: string, reason: string): never {
  // The return type never lets the compiler treat the checked input as present after the call. In
  // the async callers the throw becomes a rejected promise.
  alert('Error', advice);
  throw new Error(reason);
}

/** No log names the photo, so it must not be uploaded: the member will save the meal again. */
async function takeBackPhoto(imageKey: string): Promise<void> {
  try {
    const image = await getImageByImageKey(imageKey);
    if (image) await deleteImage(image);
  } catch (error) {
    // Reported but not thrown, so that a failed clean-up does not hide the error for which the
    // save is failing.
    sendErrorReport(error, 'takeBackPhoto');
  }
}

/**
 * Writes a meal on the phone, where it shows at once. The next sync sends it to the backend, whose AI finds out
 * what was eaten.
 */
async function save(
  record: (event: string) => void,
  { logTimestamp, source }: QuickLog,
  prepare: (resetsBefore: number) => Promise<AsyncAiDetectionRequest>,
): Promise<void> {
  // A photo takes its time, and the member may have signed out by then.
  const resetsBefore = database.resets;
  // Declared outside the try so that the catch can see it. If the preparation itself fails it is
  // still empty, and no photo is taken back.
  let request: AsyncAiDetectionRequest = {};
  try {
    request = await prepare(resetsBefore);
    const values = formatValuesForBackend({
      type: 'FOOD_WITH_MACROS',
      timestamp: logTimestamp,
      imageKey: request.image?.imageKey ?? null,
      source: 'quick_logging_add_log_button',
    });
    // The count from before the preparation goes along, so that a reset in between can be noticed
    // at the write.
    await createLogAndMarkItAsPending(values, request, resetsBefore);
  } catch (error) {
    // Done before the error goes on, so the photo is dealt with by the time the caller hears of
    // it.
    if (request.image) await takeBackPhoto(request.image.imageKey);
    record('Save Log Failed');
    const message = error instanceof Error ? error.message : 'Unknown error';
    logger.error('Error creating food log with macros', { message });
    showNotice({
      type: 'error',
      text1: 'Error saving meal',
      text2: 'There was an error saving your meal. Please try again.',
    });
    // The member has been told already; the rejection lets the caller keep what was entered.
    throw error;
  }
  // From here on the log exists. These steps stand outside the try, because an error in them must
  // not remove the photo of a saved meal.
  record('Save Log Succeeded');
  analyticsForAddQuickLogEvent(request, source);
  syncDaysAfterWrite([logTimestamp]);
  showNotice({
    text1: 'Meal saved',
    text2:
      'Your meal has been saved successfully. AI is busy detecting the food items for you to review later!',
    position: 'top',
    visibilityTime: 5000,
    delay: request.image ? 500 : undefined,
  });
}

export async function saveDescribeQuickLog({
  mealDescription,
  ...log
}: QuickLog & { mealDescription?: string }): Promise<void> {
  // Spaces alone count as nothing, but the description goes on untrimmed. The check comes before
  // the first event, so a refusal is not recorded as a begun save.
  if (!mealDescription?.trim())
    refuse('Please provide a description of your meal before saving.', 'No meal description provided');
  const { provider = NutrientsProvider.OpenAi, source } = log;
  const record = (event: string) =>
    posthogCaptureMacroTrackingEvent(`Quick Meal Log - Describe - ${event}`, { source });
  record('Save Log Initialized');
  // The provider travels inside the request; save reads just the time and the source from the log.
  await save(record, log, async () => ({ description: mealDescription, provider }));
}

export async function saveImageDetectQuickLog({
  selectedImage,
  userId,
  ...log
}: QuickLog & { userId: string; selectedImage: LogImageInfo | null }): Promise<void> {
  if (!selectedImage) refuse('Please select an image before saving your meal.', 'No image selected');
  const { provider = NutrientsProvider.OpenAi, source } = log;
  const record = (event: string) =>
    posthogCaptureMacroTrackingEvent(`Quick Meal Log - Photo - ${event}`, { source });
  record('Save Log Initialized');
  record('Save Log Initiated');
  await save(record, log, async (resetsBefore) => {
    // Read before the photo is stored: if the file cannot be prepared, there is nothing yet to
    // take back.
    const imageBase64 = await getBase64ImageFromImageInfo(selectedImage);
    const { filename, uri } = selectedImage;
    // The key comes from storing the photo, and save puts it on the log, so this has to precede
    // the write.
    const imageKey = await handleImageForLog({ userId, photoUri: uri, filename, resetsBefore });
    // Without its photo nobody could tell what the meal was.
    if (!imageKey) throw new Error('The photo could not be stored');
    return { image: { imageBase64, imageKey }, provider };
  });
}
