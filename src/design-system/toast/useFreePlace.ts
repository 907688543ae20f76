import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutRectangle, useWindowDimensions } from 'react-native';

import { useLowerEdge } from '@/navigation/core/lowerEdge';
import { type Measurable, measureInWindow } from '@/platform/measureInWindow';

import { findFreePlace, type Obstacle } from './findFreePlace';

/** What is under a toast changes while it stands: buttons come with the same answer, screens close, members scroll. */
const LOOK_AGAIN_MS = 200;

const measure = (view: Measurable | null, tell: (box: LayoutRectangle) => void) =>
  measureInWindow(view, (x, y, width, height) => {
    if (width && height) tell({ x, y, width, height });
  });

interface Options {
  /** Changes with each toast; undefined while there is none. */
  shown: unknown;
  /** Where the toast stands when nothing is in its way; a change is looked at anew. */
  home: number;
  /** The free part of the window's height. */
  margins: { top: number; bottom: number };
}

/** How far a toast goes from its home, below 0 upwards, so that it covers nothing that can be pressed or filled in. */
export function useFreePlace(toast: RefObject<Measurable | null>, { shown, home, margins }: Options) {
  const edge = useLowerEdge();
  const { height, width } = useWindowDimensions();
  const [way, setWay] = useState(0);
  const latest = useRef({ way, top: 0, bottom: 0 });
  useLayoutEffect(() => {
    latest.current = { way, top: margins.top, bottom: height - margins.bottom };
  });

  useEffect(() => {
    if (!shown) return;
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      let own: LayoutRectangle | undefined;
      const others: Obstacle[] = [];
      measure(toast.current, (box) => {
        own = { ...box, y: box.y - latest.current.way };
      });
      for (const { view, isInFront, isMinor } of edge)
        if (isInFront())
          measure(view.current, (box) => {
            if (!isMinor || box.width < width / 2) others.push({ ...box, isMinor });
          });
      // A browser tells a moment later.
      timer = setTimeout(() => own && setWay(findFreePlace(own, others, latest.current)), 0);
    };
    look();
    const looking = setInterval(look, LOOK_AGAIN_MS);
    return () => {
      clearInterval(looking);
      clearTimeout(timer);
    };
  }, [edge, height, home, shown, toast, width]);
  return way;
}
