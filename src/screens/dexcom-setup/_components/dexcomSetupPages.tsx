/*
 * Describes the set-up as a list of pages, each with an id, an optional background and a function
 * that renders it. A page gets its ways out as callbacks and holds no index of its own. The video
 * pages come from one helper, and the others are written out. Order matters, because skip takes a
 * count of pages: adding or removing an entry changes where the existing counts lead.
 */
import type { ReactNode } from 'react';

import { SHORT_LINK_URL } from '@/constants/environment';
import { ALL_IMAGES } from '@/data/sensors/dexcomSetupImages';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { configuration } from '@/platform/configuration';
import { openUrl } from '@/platform/openUrl';

import { OnboardingDexcomG6ConnectAccounts } from './OnboardingDexcomG6ConnectAccounts';
import {
  OnboardingDexcomG6Ending,
  OnboardingDexcomG6GettingStarted,
  OnboardingDexcomG6HasYourDexcomArrived,
  OnboardingDexcomG6HaveYouInstalledDexcom,
} from './OnboardingDexcomG6TextPages';
import { OnboardingDexcomG6VideoPage } from './OnboardingDexcomG6VideoPage';

interface Ways {
  onNext: () => void;
  skip: (pages: number) => void;
  close: () => void;
}

interface DexcomSetupPage {
  id: string;
  background?: string;
  render: (ways: Ways) => ReactNode;
}

/**
 * Records the tap first and does not wait for the link to open.
 */
function downloadApp(): void {
  posthogCapture('Dexcom setup - download app tapped');
  void openUrl(`${SHORT_LINK_URL}/G6App`);
}

/**
 * The id and the name of the video are given apart because they can differ: 'applying_the_cgm'
 * goes with 'applying-the-cgm', which becomes 'onboarding-dexcom-applying-the-cgm' as the videoId.
 * What is in secondButton is spread last, and its empty default adds no props.
 */
const film = (id: string, film: string, title: string, secondButton = {}): DexcomSetupPage => ({
  id,
  render: ({ onNext }) => (
    <OnboardingDexcomG6VideoPage
      onNext={onNext}
      title={title}
      videoId={`onboarding-dexcom-${film}`}
      videoUrl={`${configuration.VIDEO_URL ?? ''}/onboarding-dexcom-${film}.m3u8`}
      {...secondButton}
    />
  ),
});

/** The set-up of a Dexcom G6, in its order. */
export const DEXCOM_SETUP_PAGES: readonly DexcomSetupPage[] = [
  {
    id: 'get_started',
    background: ALL_IMAGES.get_started,
    render: ({ onNext }) => <OnboardingDexcomG6GettingStarted onNext={onNext} />,
  },
  {
    id: 'have_you_installed_dexcom',
    background: ALL_IMAGES.dexcom_app,
    // Two pages on from here is 'has_your_dexcom_order_arrived', so a member who has the app
    // misses the 'app_setup' video.
    render: ({ onNext, skip }) => (
      <OnboardingDexcomG6HaveYouInstalledDexcom onAppIsInstalled={() => skip(2)} onNext={onNext} />
    ),
  },
  film('app_setup', 'app_setup', 'Set up your Dexcom Account', {
    onSecondaryButtonTap: downloadApp,
    secondaryButtonTitle: 'Download App',
  }),
  {
    id: 'has_your_dexcom_order_arrived',
    background: ALL_IMAGES.dexcom_app,
    // Six pages on is 'connect_accounts': the five numbered steps are left out. A sixth step would
    // need a 7 here.
    render: ({ onNext, skip }) => (
      <OnboardingDexcomG6HasYourDexcomArrived onDismiss={() => skip(6)} onNext={onNext} />
    ),
  },
  film('get_to_know_cgm_box', 'get-to-know-cgm-box', 'Step 1 of 5 - Get to know your CGM box'),
  film(
    'pairing_with_your_transmitter',
    'pairing-with-your-transmitter',
    'Step 2 of 5 - Pairing with your transmitter',
  ),
  film('applying_the_cgm', 'applying-the-cgm', 'Step 3 of 5 - Applying the CGM'),
  film('activation_and_warmup', 'activation-and-warmup', 'Step 4 of 5 - Activation and warmup'),
  film(
    'placing_performance_covers',
    'placing-performance-covers',
    'Step 5 of 5 - Placing performance covers',
  ),
  { id: 'connect_accounts', render: ({ onNext }) => <OnboardingDexcomG6ConnectAccounts onNext={onNext} /> },
  { id: 'finish', render: ({ close }) => <OnboardingDexcomG6Ending onFinish={close} /> },
];
