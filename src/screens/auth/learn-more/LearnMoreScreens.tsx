/*
 * Defines the five pages a visitor can walk through before signing in. The first four come from
 * one factory and differ only in words, picture and number; their button navigates to the next
 * page. The fifth ends the walk by sending LOG_IN to the start-up machine, and it also offers the
 * blog.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';

import { openBlogInBrowser } from '@/components/blog/openBlogInBrowser';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import balcony from '@/images/learn-more/balcony.jpg';
import dietitian from '@/images/learn-more/dietitian.jpg';
import jogging from '@/images/learn-more/jogging.jpg';
import meal from '@/images/learn-more/meal.jpg';
import pool from '@/images/learn-more/pool.jpg';
import { NEW_LINKING_PREFIX } from '@/navigation/core/links';

import { LearnMorePage } from './LearnMorePage';

/**
 * Taken from the page's own props, so a change there is checked here too. The button's props are
 * missing because the factory supplies them.
 */
type Words = Pick<ComponentProps<typeof LearnMorePage>, 'picture' | 'step' | 'text' | 'title'>;

/**
 * Has to be called at module level, as below: calling it during a render would make a new
 * component type each time, and React would mount the page anew. Number 2, for example, gives the
 * button id "LearnMore2.next" and leads to LearnMore3.
 */
const pageBefore = (number: 1 | 2 | 3 | 4, words: Words) =>
  function LearnMoreScreen() {
    const { navigate } = useNavigation();
    // The cast is needed because the sum is typed as a plain number. It holds as long as the
    // parameter stays within 1 to 4, since 4 leads to LearnMore5, the last page.
    const next = `LearnMore${number + 1}` as 'LearnMore2' | 'LearnMore3' | 'LearnMore4' | 'LearnMore5';
    return (
      <LearnMorePage
        {...words}
        buttonId={`LearnMore${number}.next`}
        buttonTitle="Next"
        onPress={() => navigate(next)}
      />
    );
  };

/**
 * An introduction without a step, so the steps run one behind the page numbers: page 2 shows "Step
 * 1".
 */
export const LearnMoreScreen1 = pageBefore(1, {
  picture: dietitian,
  title: 'How it works',
  text: 'Understand your health state in realtime, over time with expert guidance. Experience measurable health improvements.',
});

export const LearnMoreScreen2 = pageBefore(2, {
  picture: balcony,
  step: 'Step 1',
  title: 'Measure your true health',
  text: 'Get a full assessment of your current health through lab testing, blood sugar tracking, and our detailed, personalized intake.',
});

export const LearnMoreScreen3 = pageBefore(3, {
  picture: jogging,
  step: 'Step 2',
  title: 'Learn what matters',
  text: 'Receive specific guidance from clinicians on the markers you should focus on, and the lifestyle changes that will help you move them.',
});

export const LearnMoreScreen4 = pageBefore(4, {
  picture: meal,
  step: 'Step 3',
  title: 'Improve your health, repeat',
  text: 'Use the Tidera app to follow your personalized plan, then re-test to see real, measurable changes- often within weeks.',
});

/**
 * Written out instead of built by the factory, because its button sends an event and it has a link
 * among its texts.
 */
export function LearnMoreScreen5() {
  const actor = StartupMachineContext.useActorRef();
  // The link is passed as children and does not get the page's text style, so it sets white
  // itself.
  const { white } = useTheme().colors;
  return (
    <LearnMorePage
      buttonId="LearnMore5.login"
      buttonTitle="Sign In"
      onPress={() => actor.send({ type: 'LOG_IN' })}
      picture={pool}
      text="Tidera is available to members only. If you already have a membership, sign in to continue."
      title="Tidera requires a membership">
      <OpacityButton
        accessibilityRole="link"
        activeOpacity={0.7}
        onPress={() => void openBlogInBrowser(`${NEW_LINKING_PREFIX}/blog`)}>
        <Callout style={{ color: white, textAlign: 'center', textDecorationLine: 'underline' }}>
          For in-depth articles, guides, and member stories, visit our blog.
        </Callout>
      </OpacityButton>
    </LearnMorePage>
  );
}
