import { useEffect, useRef } from 'react';

import { announce } from '@/platform/announce';

interface Reply {
  isVisible: boolean;
  isBusy: boolean;
  hasFailed: boolean;
}

/** Tells who hears the chat that a reply is complete: it has grown elsewhere than where they asked for it. */
export function useReplyAnnouncement({ hasFailed, isBusy, isVisible }: Reply) {
  const wasBusy = useRef(isBusy);
  useEffect(() => {
    if (wasBusy.current && !isBusy && !hasFailed && isVisible) announce('Quorvi has answered');
    wasBusy.current = isBusy;
  }, [hasFailed, isBusy, isVisible]);
}
