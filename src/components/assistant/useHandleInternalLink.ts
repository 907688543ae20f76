import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { SCHEME_PREFIX } from '@/navigation/core/links';
import type { ScreenNavigation } from '@/navigation/core/routes';

/** Opens a link to a learn content within the app. It gives false when the link is another's to open. */
export function useHandleInternalLink(): (url: string) => boolean {
  const navigation = useNavigation<Partial<ScreenNavigation> & Pick<ScreenNavigation, 'navigate'>>();
  return useCallback(
    (url) => {
      if (!url.startsWith(SCHEME_PREFIX)) return false;
      const [room, slug = ''] = url.slice(SCHEME_PREFIX.length).split('/');
      if (room !== 'learn') return false;
      // One content can lead to the next. Outside the screens there is nothing to lay it on.
      if (navigation.push) navigation.push('LearnContent', { slug });
      else navigation.navigate('LearnContent', { slug });
      return true;
    },
    [navigation],
  );
}
