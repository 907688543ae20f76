import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useShowWhatsNew } from '@/components/library/useShowWhatsNew';
import { refreshWhatsNewStories } from '@/components/library/whatsNewStories';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { runWhenIdle } from '@/lib/runWhenIdle';

/** Announces the latest news of the app over the day, once. */
export function WhatsNew() {
  const { navigate } = useNavigation();
  const post = useShowWhatsNew();
  useEffect(() => runWhenIdle(() => void refreshWhatsNewStories()), []);
  useEffect(() => {
    if (!post) return;
    posthogCapture('[whats_new_notification] displayed', { post_slug: post.slug });
    navigate('WhatsNewModal', { post });
  }, [navigate, post]);
  return null;
}
