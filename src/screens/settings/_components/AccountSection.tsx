/*
 * Builds the account rows and leaves the filtering by search to SettingsSection. Most rows open
 * another screen; help opens the support chat, and signing out goes through a confirmation first.
 */
import { useNavigation } from '@react-navigation/native';

import { useOpenSetupTaskCount } from '@/data/onboarding-tasks/useOpenSetupTaskCount';
import { useSignOut } from '@/data/session/useSignOut';
import { openHelpScoutBeacon } from '@/data/support-chat/helpScout';
import { useThrottled } from '@/lib/hooks/useThrottled';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { alert } from '@/platform/alert';

import { rowThatOpens } from './sectionRows';
import { type SearchFilterProps, SettingsSection } from './SettingsSection';

/**
 * Signing out happens on 'Yes' alone. The alert is marked as not cancelable, so the member is
 * meant to answer with one of its two buttons.
 */
const confirmSignOut = (signOut: () => unknown) =>
  alert(
    'Sign Out',
    'Are you sure you want to sign out now?',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Yes', onPress: () => void signOut() },
    ],
    { cancelable: false },
  );

export function AccountSection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const signOut = useSignOut();
  const openTasks = useOpenSetupTaskCount();
  // Push adds a screen on each call, so throttling keeps a quick double press from stacking two of
  // them.
  const openPersonalization = useThrottled(() => navigation.push('Personalization'));
  // Until the number of open tasks is known, the row gets 0 as its unread count.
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
