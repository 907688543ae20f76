/*
 * Builds the notification rows of the settings and hands them to SettingsSection, which drops
 * those that the search did not find. The two email switches share one stored object, so a change
 * to either is merged into the whole of it, while the news switch has its own persisted value. The
 * row for new features is also wrapped as a stop of the what's-new tour.
 */
import { useNavigation } from '@react-navigation/native';

import { WHATS_NEW_TOUR } from '@/components/tour/tours';
import { useTourGuide } from '@/components/tour/useTourGuide';
import { useWhatsNewNotificationsEnabledPersisted } from '@/data/notifications/useWhatsNewNotificationsEnabledPersisted';
import { TELL_WHEN_REFUSED, useUserValue } from '@/data/user/useUserValue';
import { useThrottled } from '@/lib/hooks/useThrottled';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { rowThatOpens, rowThatSwitches } from './sectionRows';
import { type SearchFilterProps, type SectionRow, SettingsSection } from './SettingsSection';

interface EmailPreference {
  informer?: boolean;
  weekly_report?: boolean;
}

const ALL_EMAILS: Required<EmailPreference> = { informer: true, weekly_report: true };

export function NotificationsSection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const openNotifications = useThrottled(() => navigation.push('NotificationSettings'));
  const [stored, setEmails] = useUserValue<EmailPreference>(
    'email_preference',
    ALL_EMAILS,
    TELL_WHEN_REFUSED,
  );
  const [hearsOfNews, setHearsOfNews] = useWhatsNewNotificationsEnabledPersisted();
  // Stored values win over the defaults, so a key that was not saved yet shows as on.
  const { informer, weekly_report } = { ...ALL_EMAILS, ...stored };
  // Merges into the current value at the time of the update, so switching one email off keeps the
  // other: with nothing stored, { informer: false } becomes informer false and weekly_report true.
  const setEmail = (change: EmailPreference) =>
    setEmails((current) => ({ ...ALL_EMAILS, ...current, ...change }));
  const { TourGuideZone } = useTourGuide(WHATS_NEW_TOUR);
  // Keeps the id in front, since SettingsSection filters by it, and wraps just the drawing.
  const inTour = ([id, draw]: SectionRow): SectionRow => [
    id,
    (place) => <TourGuideZone zone={1}>{draw(place)}</TourGuideZone>,
  ];
  return (
    <SettingsSection
      rows={[
        rowThatOpens('notifications-settings', openNotifications),
        rowThatSwitches('daily-email', informer, (isOn) => setEmail({ informer: isOn })),
        rowThatSwitches('weekly-email', weekly_report, (isOn) => setEmail({ weekly_report: isOn })),
        inTour(rowThatSwitches('new-features', hearsOfNews, setHearsOfNews)),
      ]}
      searchFilter={searchFilter}
      section="notifications"
    />
  );
}
