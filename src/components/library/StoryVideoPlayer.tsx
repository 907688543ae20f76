/*
 * Wraps the shared video player for use in a story: the caller's style goes on the outer view, and
 * each change to the playing state is recorded with the story's slug.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { VideoPlayer } from '@/components/video/VideoPlayer';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface StoryVideoPlayerProps {
  url: string;
  thumbnailUrl: string;
  slug: string;
  style?: StyleProp<ViewStyle>;
}

/** The film of a story. */
export const StoryVideoPlayer = ({ slug, style, thumbnailUrl, url }: StoryVideoPlayerProps) => (
  <View style={style}>
    <VideoPlayer
      autohideControls
      onStateChangedToPlay={() => posthogCapture('library/story-show - Video played', { slug })}
      thumbnailUrl={thumbnailUrl}
      url={url}
    />
  </View>
);
