/*
 * Shows the supplements held in the check-in store, the enabled ones first, and lets the member
 * edit them or confirm. Editing opens the configuration screen for one supplement, and what
 * changes in the store there shows here again. Confirming hands over to the save hook, which syncs
 * the store, marks the task as completed and closes it. The lists are worked out from the store on
 * each render, so this screen keeps no copy that could fall behind.
 */
import { useNavigation } from '@react-navigation/native';

import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import type { CheckInConfigEntry } from '@/data/check-ins/CheckInConfigEntry';
import { useCheckInConfigInit } from '@/data/check-ins/useCheckInConfigInit';
import { useCheckInConfigStore } from '@/data/check-ins/useCheckInConfigStore';
import { CheckInType } from '@/data/gql/enums';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { StoreNotReady } from './_components/StoreNotReady';
import { SupplementReviewItem } from './_components/SupplementReviewItem';
import { useSaveSupplements } from './_utils/useSaveSupplements';

/**
 * Joined with blank lines, so that one text element shows three paragraphs.
 */
const INTRO = [
  "Here are the supplement check-ins you've selected.",
  "These will show on the Today tab in the Check-ins widget and can be checked off once you've taken them.",
  "You'll receive daily reminders to track each one as long as you've enabled a notification for the supplement check-in.",
].join('\n\n');
/**
 * Takes the place of the introduction when the enabled list is empty. The submit button stays
 * usable then, so switching everything off can be confirmed as well.
 */
const NONE_ENABLED =
  'No supplements are currently enabled. Tap Edit on any supplement below to enable and configure it.';

/**
 * The label used in the reported events: the kind where there is one, else the name.
 */
const nameOf = ({ name, subType }: CheckInConfigEntry) => subType ?? name;

/** All that was chosen, before it is saved. */
export function SupplementCheckInsReviewV2() {
  const navigation = useNavigation<ScreenNavigation>();
  const store = useCheckInConfigInit();
  // Selecting just the configs redraws the screen when they change, for instance after an edit.
  const configs = useCheckInConfigStore((state) => state.configs);
  const { isSaving, save } = useSaveSupplements('SupplementCheckInsReviewV2');
  // Placed after the hooks, which must not be skipped on some renders.
  if (!store.isInitialized) return <StoreNotReady store={store} title="Review Supplements" />;

  // The store's entries have a type, and those of another type are left out of the lists and of
  // the counts reported below.
  const supplements = configs.filter(({ type }) => type === CheckInType.Supplement);
  const enabled = supplements.filter((config) => config.enabled);
  const disabled = supplements.filter((config) => !config.enabled);
  // Opens the configuration as a list of one: with index 0 and a single id there is no next
  // supplement, so submitting there leads straight back here.
  const edit = (config: CheckInConfigEntry) => {
    posthogCapture('Supplement Onboarding - Edit Supplement Pressed', { supplement: nameOf(config) });
    navigation.push('SupplementCheckInConfigV2', {
      configId: config.id,
      selectedIds: [config.id],
      currentIndex: 0,
      isEditing: true,
    });
  };
  const confirm = () => {
    // Built once before saving, so that the press and the later success report the same
    // supplements even if the store changes in between.
    const facts = { supplementCount: enabled.length, supplements: enabled.map(nameOf) };
    posthogCapture('Supplement Onboarding - Confirm Pressed', facts);
    // The callback runs after a successful sync that left nothing unsaved. On a failure the hook
    // shows an alert and the success event is not sent.
    void save(() => posthogCapture('Supplement Onboarding - Supplements Saved', facts));
  };
  // Shared by both lists. The key is the config id, and a supplement appears in one list or the
  // other, depending on whether it is enabled.
  const item = (config: CheckInConfigEntry) => (
    <SupplementReviewItem config={config} key={config.id} onEditPress={() => edit(config)} />
  );
  return (
    <TaskScreen
      isSubmitDisabled={isSaving}
      submitTitle={isSaving ? 'Saving...' : 'Confirm'}
      onSubmit={confirm}
      title="Review Supplements">
      <Body color="secondary">{enabled.length ? INTRO : NONE_ENABLED}</Body>
      {enabled.map(item)}
      {disabled.length > 0 && <Callout color="tertiary">Not enabled</Callout>}
      {disabled.map(item)}
      <Footnote color="tertiary">
        You can adjust your supplement check-in schedule and notifications at any time from your program
        settings.
      </Footnote>
    </TaskScreen>
  );
}
