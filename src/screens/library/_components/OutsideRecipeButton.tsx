/*
 * A press hands the recipe's address to `openUrl` and, once that has succeeded, records the event
 * with the slug and the address. A failure ends inside `open` as an error report and a toast,
 * because the press handler discards the promise and nobody else would see the rejection.
 */
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Toast } from '@/design-system/toast/Toast';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { openUrl } from '@/platform/openUrl';

async function open(slug: string, url: string): Promise<void> {
  try {
    await openUrl(url);
    // Comes after the awaited call on purpose: an address that fails to open jumps to the `catch`
    // and is not captured.
    posthogCapture('Healthier Choices - Recipe Details - Open external link button tapped', {
      slug,
      external_url: url,
    });
  } catch (error) {
    sendErrorReport(error, 'RecipeDetailsRenderer');
    Toast.show({
      type: 'error',
      text1: 'Error Opening Url',
      text2: `The url '${url}' couldn't be opened.`,
    });
  }
}

/** Leads to a recipe on the site of a partner. */
export const OutsideRecipeButton = ({ slug, url }: { slug: string; url: string }) => (
  <TideraButton
    buttonId="recipeDetails.openOutside"
    containerStyle={{ marginBottom: 16, marginHorizontal: 20 }}
    onPress={() => void open(slug, url)}
    renderLeftComponent={({ style }) => <TideraIcon name="open-in-browser" style={style} />}
    size="medium"
    title="Open the recipe’s own page"
    type="tinted"
  />
);
