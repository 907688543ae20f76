import { useEffect, useRef, useState } from 'react';

/** Follows a text that is being typed, at once and then once in that time. An empty one counts immediately. */
export function useThrottledText(text: string, ms: number): string {
  const [followed, setFollowed] = useState(text);
  const last = useRef(-Infinity);
  useEffect(() => {
    const follow = () => {
      last.current = performance.now();
      setFollowed(text);
    };
    const wait = text ? last.current + ms - performance.now() : 0;
    if (wait <= 0) return follow();
    const timer = setTimeout(follow, wait);
    return () => clearTimeout(timer);
  }, [ms, text]);
  return text && followed;
}
