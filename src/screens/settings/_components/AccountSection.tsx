import { useNavigation } from '@react-navigation/native';

import { useOpenSetupTaskCount } from '@/data/onboarding-tasks/useOpenSetupTaskCount';
import { sendUnsentEntries } from '@/data/offline-data/unsentEntries';
import { useSignOut } from '@/data/session/useSignOut';
import { openHelpScoutBeacon } from '@/data/support-chat/helpScout';
import { useThrottled } from '@/lib/hooks/useThrottled';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { alert } from '@/platform/alert';

import { rowThatOpens } from './sectionRows';
import { type SearchFilterProps, SettingsSection } from './SettingsSection';

/** Signing out removes what is only on this phone, so the member decides about entries that cannot be sent now. */
async function signOutWithoutLoss(signOut: () => unknown): Promise<void> {
  const isAllSent = await sendUnsentEntries().catch((error: unknown) => {
    sendErrorReport(error, 'signOutWithoutLoss');
    return true; // nobody is kept in by a database that cannot be read
  });
  if (isAllSent) return void signOut();
  alert(
    'Not everything is sent yet',
    'Some of your entries are only on this phone and will be lost if you sign out now. Connect to the internet to keep them.',
    [
      { text: 'Stay signed in', style: 'cancel' },
      { text: 'Sign out anyway', style: 'destructive', onPress: () => void signOut() },
    ],
    { cancelable: false },
  );
}

const confirmSignOut = (signOut: () => unknown) =>
  alert(
    'Sign Out',
    'Are you sure you want to sign out now?',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Yes', onPress: () => void signOutWithoutLoss(signOut) },
    ],
    { cancelable: false },
  );

export function AccountSection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const signOut = useSignOut();
  const openTasks = useOpenSetupTaskCount();
  const openPersonalization = useThrottled(() => navigation.push('Personalization'));
  return (
    <SettingsSection
      rows={[
        rowThatOpens('personal-information', openPersonalization),
        rowThatOpens('setup-tasks', () => navigation.navigate('OnboardingTasksV2'), {
          unreadCount: openTasks ?? 0,
        }),
        rowThatOpens('about', () => navigation.navigate('settings/about')),
        rowThatOpens('help', () => void openHelpScoutBeacon()),
        rowThatOpens('sign-out', () => confirmSignOut(signOut), {
          labelAsTextButton: true,
          showChevron: false,
        }),
      ]}
      searchFilter={searchFilter}
      section="account"
    />
  );
}
