import { LocalNotificationResponseHandler } from '@/components/notifications/LocalNotificationResponseHandler';
import { StandardNotificationsHandler } from '@/components/notifications/StandardNotificationsHandler';
import { useAutoSignOut } from '@/data/session/useAutoSignOut';
import { useSession } from '@/data/session/useSession';
import { navigationRef } from '@/navigation/core/navigationRef';

/** Check-ins are answered on Today. */
function openToday(): void {
  if (navigationRef.isReady() && useSession.getState().loggedIn)
    navigationRef.navigate('MainTabs', { screen: 'NowTab', params: { screen: 'NowRoot' } });
}

/** What runs beside the screens, whoever is there. */
export function RootEffects() {
  useAutoSignOut();
  return (
    <>
      <StandardNotificationsHandler />
      <LocalNotificationResponseHandler onEnergyCheckInNotificationTapped={openToday} />
    </>
  );
}
