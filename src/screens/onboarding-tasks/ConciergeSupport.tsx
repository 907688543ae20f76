/*
 * Explains in three pages what the support team helps with, what it does not replace, and where
 * its inbox is found. The content is fixed, so it is built once when the module loads, and the
 * component merely joins it to the carousel and to the completion of the ConciergeSupport task.
 * The last page draws its screenshots from a small table of captions and pictures.
 */
import { EducationCarousel } from '@/components/onboarding-tasks/EducationCarousel';
import { EducationPage } from '@/components/onboarding-tasks/EducationPage';
import { OnboardingTaskType } from '@/data/gql/enums';
import inboxRow from '@/images/onboarding/support-team-inbox-button.png';
import teamInbox from '@/images/onboarding/support-team-inbox-message.png';

import { Screenshot } from './_components/Screenshot';
import { useCompleteTask } from './_utils/useCompleteTask';

/**
 * One name for the carousel's analytics and for the completion handler.
 */
const PREFIX = 'Concierge Support';

/**
 * Each ratio is width divided by height: 1024 / 498 is about 2.06, and 1024 / 581 about 1.76. A
 * new picture of another size needs its own ratio. Captions serve as React keys as well, so they
 * must differ, and the step numbers are part of the text and do not follow the order by
 * themselves.
 */
const STEPS = [
  { caption: '1. Tap Inbox in the More tab', picture: inboxRow, ratio: 1024 / 498 },
  { caption: '2. Find the Team Inbox to view messages', picture: teamInbox, ratio: 1024 / 581 },
];

/**
 * Must stand below STEPS, which the last page maps over as soon as this array is evaluated. Being
 * a module constant, it is the same array on each render and needs no useMemo.
 */
const PAGES = [
  {
    key: 'support-overview',
    title: 'Support',
    content: (
      <EducationPage
        badge="assignment"
        heading="How Concierge Support Works"
        rows={[
          [
            'check-circle',
            'Use the Team Inbox for questions about your membership, orders, or app experience',
          ],
          ['calendar-today', "Replies stay in one thread so it's easy to pick back up later"],
        ]}
        text="Your membership includes a team that you can write to. It is the quickest way to an answer on practical questions."
      />
    ),
  },
  {
    key: 'support-expectations',
    title: 'Expectations',
    content: (
      <EducationPage
        badge="auto-awesome"
        heading="What Support Covers"
        quote="Use the Team Inbox for help from the Tidera team. Notes from clinicians and lab results arrive separately, in the member portal."
        text="The Team Inbox is for quick questions and help with your membership. It does not replace clinical advice."
      />
    ),
  },
  {
    key: 'team-inbox',
    title: 'Team Inbox',
    content: (
      <EducationPage
        eyebrow="TEAM INBOX"
        heading="Find The Team Inbox"
        text="Open More at the bottom of the screen and tap Inbox. Messages from your team stand at its top.">
        {STEPS.map(({ caption, picture, ratio }) => (
          <Screenshot caption={caption} key={caption} picture={picture} ratio={ratio} />
        ))}
      </EducationPage>
    ),
  },
];

/** Whom the member can write to, and where. */
export const ConciergeSupport = () => (
  <EducationCarousel
    analyticsPrefix={PREFIX}
    onComplete={useCompleteTask(OnboardingTaskType.ConciergeSupport, PREFIX)}
    pages={PAGES}
  />
);
