/*
 * Refreshes the stories once the app is idle, and only when the store says they are up to date
 * mounts the part that opens the modal with the post to show.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useShowWhatsNew } from '@/components/library/useShowWhatsNew';
import { refreshWhatsNewStories, useWhatsNewStore } from '@/components/library/whatsNewStories';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { runWhenIdle } from '@/lib/runWhenIdle';

function Announcement() {
  const { navigate } = useNavigation();
  const post = useShowWhatsNew();
  useEffect(() => {
    // Without a post nothing opens. The effect depends on the post, so a render with the same one
    // does not navigate again.
    if (!post) return;
    posthogCapture('[whats_new_notification] displayed', { post_slug: post.slug });
    navigate('WhatsNewModal', { post });
  }, [navigate, post]);
  return null;
}

/** Announces the latest news of the app over the day, once it is known what there is. */
export function WhatsNew() {
  const isUpToDate = useWhatsNewStore((state) => state.isUpToDate);
  // What runWhenIdle returns becomes the cleanup of this effect.
  useEffect(() => runWhenIdle(() => void refreshWhatsNewStories()), []);
  return isUpToDate && <Announcement />;
}
