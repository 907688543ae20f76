/*
 * Describes the nutritionist session and, when the route brings a booking address, opens it in the
 * browser. The presence of that address decides the texts, the button and what the button does.
 * The screen never sets the task's status itself; it asks for the tasks again on leaving, so that
 * a booking made in the meantime can show.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

import {
  EducationCarousel,
  type EducationCarouselPage,
} from '@/components/onboarding-tasks/EducationCarousel';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { openWebUrlInBrowser } from '@/components/web-page/openWebUrlInBrowser';
import { OnboardingTaskType } from '@/data/gql/enums';
import { refetchOnboardingTasks } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useTheme } from '@/design-system/theme/useTheme';
import { logger } from '@/lib/instrumentation/logger';
import type { RouteOf } from '@/navigation/core/routes';

/**
 * Begins both the carousel's analytics and the event sent when the button is pressed.
 */
const PREFIX = 'Nutritionist Session';

/**
 * The first page is the same in both cases. In the second, canBook picks the wording of two rows
 * and the text, and the tip appears just when booking is not open yet.
 */
const buildPages = (canBook: boolean): EducationCarouselPage[] => [
  {
    key: 'nutritionist-intro',
    title: 'Your Nutritionist Session',
    content: (
      <EducationPage
        badge="restaurant"
        heading="1:1 Functional Nutritionist Session"
        rows={[
          ['assignment', 'Review your lab results, glucose patterns, and health data together'],
          ['auto-awesome', 'Get personalized nutrition and lifestyle recommendations'],
          ['check-circle', 'Walk away with an actionable plan tailored to your goals'],
        ]}
        text="Your membership includes a session with a functional nutritionist, who turns your baseline into practical next steps of your own."
      />
    ),
  },
  {
    key: 'how-to-book',
    title: 'How to Book',
    content: (
      <EducationPage
        badge="calendar-today"
        heading="Book Your Appointment"
        rows={[
          [
            'track-changes',
            canBook
              ? 'Bring your baseline insights to the session so your nutritionist can personalize the plan'
              : 'Complete your baseline first so your nutritionist has data to work with',
          ],
          [
            'calendar-today',
            canBook
              ? 'Choose a time that works for you on the next screen'
              : "We'll unlock booking here once your baseline is ready",
          ],
          ['emoji-events', 'This step completes automatically once your appointment is booked'],
        ]}
        text={
          canBook
            ? "Tap the button below to schedule your nutritionist session. Pick a time that works for you and we'll take care of the rest."
            : "Once your baseline is complete, you'll be able to schedule your nutritionist session from this step."
        }
        tip={canBook ? undefined : 'Come back here after baseline to book your session in a few taps.'}
      />
    ),
  },
];

/** Tells of the session with a nutritionist, and leads to its booking once that is open. */
export function NutritionistSessionEducation() {
  const theme = useTheme();
  const { goBack } = useNavigation();
  // The parameters may be missing altogether, hence the optional chaining. A missing or empty
  // address means that booking is not open.
  const bookingUrl = useRoute<RouteOf<'NutritionistSessionEducation'>>().params?.bookingUrl;
  // Also becomes part of the event name: with an address it is 'Nutritionist Session - Book
  // Session', without one 'Nutritionist Session - Got It'. Rewording the button therefore renames
  // the event.
  const buttonTitle = bookingUrl ? 'Book Session' : 'Got It';
  // Serves both buttons. Without an address it skips the browser and just refreshes and goes back.
  const end = async () => {
    trackOnboardingEvent(`${PREFIX} - ${buttonTitle}`, { taskType: OnboardingTaskType.NutritionistSession });
    try {
      // Awaited so that a failure to open lands in the catch, and so that the refresh below starts
      // after this call has settled.
      if (bookingUrl) await openWebUrlInBrowser(bookingUrl, theme);
    } catch (error) {
      // The error is logged and goes no further, so the member still gets back to the tasks.
      logger.error('[NutritionistSessionEducation] Failed to open booking browser', { error });
    }
    // Started without waiting, so that a slow answer does not hold the member on this screen.
    void refetchOnboardingTasks();
    goBack();
  };
  // The memo depends on the address, but the pages receive just a boolean, since they never show
  // the address itself.
  return (
    <EducationCarousel
      analyticsPrefix={PREFIX}
      completeButtonTitle={buttonTitle}
      onComplete={() => void end()}
      pages={useMemo(() => buildPages(Boolean(bookingUrl)), [bookingUrl])}
    />
  );
}
