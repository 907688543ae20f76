/*
 * Runs the work that belongs to the app as a whole and not to one screen. `RootEffects` calls the
 * hooks that need no place in the tree and renders the components that handle notifications,
 * support chat, analytics and offline data. A tap on a check-in notification comes back through
 * `openCheckIns`, which prepares Today through shared stores and then navigates there.
 */
import { CommonActions } from '@react-navigation/native';

import { LocalNotificationResponseHandler } from '@/components/notifications/LocalNotificationResponseHandler';
import { StandardNotificationsHandler } from '@/components/notifications/StandardNotificationsHandler';
import { NPSModal } from '@/components/nps/NPSModal';
import { OfflineDataManager } from '@/components/offline-data/OfflineDataManager';
import { SupportChat } from '@/components/support-chat/SupportChat';
import { PostHogAnalytics } from '@/data/analytics/PostHogAnalytics';
import { forceExpandCheckIns } from '@/data/check-ins/useCheckInWidgetRequest';
import { useFoodDatabaseUser } from '@/data/foodItems/useFoodDatabaseUser';
import { useManagedMemory } from '@/data/images/useManagedMemory';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { useAutoSignOut } from '@/data/session/useAutoSignOut';
import { useSession } from '@/data/session/useSession';
import { OnlyForStartUpState } from '@/data/start-up/OnlyForStartUpState';
import { useHelpscoutBeacon } from '@/data/support-chat/useHelpscoutBeacon';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';
import { tracer } from '@/lib/instrumentation/tracer';
import { navigationRef } from '@/navigation/core/navigationRef';
import { useShakeToReport } from '@/screens/shake-report/useShakeToReport';

import { openFromOutside } from './openFromOutside';

/** Check-ins are answered on Today. */
function openCheckIns(): void {
  // The check-ins and the day are set before navigating and outside the condition, so the request
  // stands even when the app cannot navigate yet.
  forceExpandCheckIns();
  useDaySliderStore.getState().setDateToNavigate(getTodaysDateFormatted());
  // Before the container is ready there is nothing to dispatch to, and `MainTabs` is for those who
  // are signed in. The stores are read with `getState` because this runs from a tap and not during
  // a render.
  if (navigationRef.isReady() && useSession.getState().loggedIn)
    navigationRef.dispatch(
      openFromOutside(
        CommonActions.navigate('MainTabs', { screen: 'NowTab', params: { screen: 'NowRoot' } }),
      ),
    );
}

/** What runs beside the screens, whoever is there. */
export function RootEffects({ isNavigationReady }: { isNavigationReady: boolean }) {
  useAutoSignOut();
  useFoodDatabaseUser();
  useHelpscoutBeacon();
  useManagedMemory();
  useShakeToReport(navigationRef);
  useDoOnAppForegrounded(tracer.drawAgain);
  // The survey waits for two things, that the app is drawn and that start-up is `Complete`, so it
  // does not mount over a start that is still going on.
  const isDrawn = useIsDrawn();
  return (
    <>
      <PostHogAnalytics isNavigationReady={isNavigationReady} />
      <StandardNotificationsHandler />
      <LocalNotificationResponseHandler onEnergyCheckInNotificationTapped={openCheckIns} />
      <SupportChat />
      <OfflineDataManager />
      {isDrawn && (
        <OnlyForStartUpState states="Complete">
          <NPSModal />
        </OnlyForStartUpState>
      )}
    </>
  );
}
