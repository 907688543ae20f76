import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { SCHEME_PREFIX } from '@/navigation/core/links';

/** Opens a link to a learn content within the app. It gives false when the link is another's to open. */
export function useHandleInternalLink(): (url: string) => boolean {
  const navigation = useNavigation();
  return useCallback(
    (url) => {
      if (!url.startsWith(SCHEME_PREFIX)) return false;
      const [room, slug = ''] = url.slice(SCHEME_PREFIX.length).split('/');
      if (room !== 'learn') return false;
      navigation.navigate('LearnContent', { slug });
      return true;
    },
    [navigation],
  );
}
