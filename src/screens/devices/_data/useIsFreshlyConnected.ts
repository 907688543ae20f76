/*
 * Picks the waiting text for a newly linked Stelo or G7 account and gives null once the wait is
 * over. The moment of linking is read from persisted numbers, the end is derived from it, and a
 * timer brings about the render that removes the text.
 */
import { useEffect, useState } from 'react';

import type { GlucoseSource } from '@/data/sensors/GlucoseSource';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';

const STELO = {
  wait: 45 * MINUTE_MS,
  text: 'It may take up to 30 minutes for your data to appear after connecting your account.',
};
const G7 = { wait: 90 * MINUTE_MS, text: 'Data will be displayed with a 1-hour delay.' };

/** What a member reads whose account has just been linked, until the first reading comes. */
export function useIsFreshlyConnected(source: GlucoseSource | null): string | null {
  const [steloSince] = usePersistedNumber('steloOAuthConnectedAt');
  const [g7Since] = usePersistedNumber('g7OAuthConnectedAt');
  const [now, setNow] = useState(Date.now);
  const kind = source?.isBiosensor ? STELO : source?.isG7 ? G7 : null;
  // A time that was never stored becomes 0, which makes the end 0 as well, so no text is shown.
  const since = (kind === STELO ? steloSince : g7Since) || 0;
  // An account linked at 10:00 waits until 10:45 for Stelo and until 11:30 for G7.
  const end = since && kind ? since + kind.wait : 0;
  // Time passing renders nothing by itself, so a single timer updates now at the end. An end in
  // the past needs no timer.
  useEffect(() => {
    const left = end - Date.now();
    if (left <= 0) return undefined;
    const timer = setTimeout(() => setNow(Date.now()), left);
    return () => clearTimeout(timer);
  }, [end]);
  const isWaiting = source?.data?.isConnected && !((source.data.mostRecentValue ?? 0) > since);
  return kind && isWaiting && now < end ? kind.text : null;
}
