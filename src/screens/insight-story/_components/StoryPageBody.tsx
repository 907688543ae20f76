/*
 * Draws the text of one story page, with its links underlined and pressable. splitAtLinks cuts the
 * text into segments: those without a url become plain strings inside one Body, the others nested
 * texts. A press on a link goes first to the insight URL handler and is then captured in PostHog.
 */
import { View } from 'react-native';

import { useHandleInsightActionUrl } from '@/components/insights/useHandleInsightActionUrl';
import type { InsightStory } from '@/data/insights/UserFeed';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { splitAtLinks } from '../_utils/splitAtLinks';

/** The text of a page. Without a link in it, a touch turns the page. */
export function StoryPageBody({ insight, text }: { insight: InsightStory; text: string }) {
  const handleInsightActionUrl = useHandleInsightActionUrl();
  const segments = splitAtLinks(text);
  // One link is enough to make the whole block take touches. With none, pointerEvents 'none' lets
  // them fall through to what lies beneath.
  const hasLinks = segments.some(({ url }) => url !== undefined);
  const follow = (url: string) => {
    handleInsightActionUrl({ url });
    posthogCapture('Now - Insight Storyviewer - embedded article link pressed', {
      url: `(${url})`,
      id: insight.identifier,
    });
  };
  return (
    <View pointerEvents={hasLinks ? 'auto' : 'none'}>
      <Body>
        {segments.map(({ text: words, url }, index) =>
          url === undefined ? (
            words
          ) : (
            <TideraText key={index} onPress={() => follow(url)} style={{ textDecorationLine: 'underline' }}>
              {words}
            </TideraText>
          ),
        )}
      </Body>
    </View>
  );
}
