/*
 * Loads the zone, then the food logs of its entries, and shows one of four things: a loading
 * state, a failure, a notice that there is no zone, or the content. The header is set before that
 * choice and so does not depend on it. Sharing joins the two: the content attaches the ref and
 * draws the logo, while the header's button reads the ref and reports its press and completion to
 * useScreenshotLogo.
 */
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ShareScreenshotButton } from '@/components/sharing/ShareScreenshotButton';
import { useScreenshotLogo } from '@/components/sharing/useScreenshotLogo';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useFoodLogsOnceLoaded } from '@/data/logs/hooks/useFoodLogsOnceLoaded';
import { useLinkedZone } from '@/data/zones/useLinkedZone';
import { HeaderActions } from '@/design-system/headers/HeaderActions';
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { ScrollFadeHeaderOverlay } from '@/design-system/headers/ScrollFadeHeaderOverlay';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { GlucoseResponseComponent } from './GlucoseResponseComponent';
import { GlucoseResponseContextMenuPressable } from './GlucoseResponseContextMenuPressable';

/**
 * One array for all renders, so that the hook below gets the same reference until the zone
 * arrives. A new one each time would look like a change to whatever compares it.
 */
const NO_ENTRIES: UiEntry[] = [];
const recordShare = () => posthogCapture('Glucose response - shared screenshot');

/** Loads the zone with its meals and sets the header. */
export function GlucoseResponseContainer({ zoneId }: { zoneId: string }) {
  const linked = useLinkedZone(zoneId);
  const zone = linked.data;
  // Hooks cannot wait for the zone, so until it is there this one runs with no entries.
  const meals = useFoodLogsOnceLoaded(zone?.entries ?? NO_ENTRIES);
  const content = useRef<View>(null);
  const { onCompletion, onPress, showLogo } = useScreenshotLogo();

  // The options keep their identity until a handler or the zone changes. The content ref is not
  // among the dependencies because its object stays the same.
  const header = useMemo(
    () => ({
      ...transparentHeaderOptions,
      // The menu needs a zone to act on, so it joins the header once one is loaded.
      headerRight: () => (
        <HeaderActions>
          <ShareScreenshotButton
            buttonId="glucoseResponse.share"
            onCompletion={onCompletion}
            onPress={onPress}
            onSuccess={recordShare}
            sharedViewRef={content}
            title="Glucose response"
          />
          {zone && <GlucoseResponseContextMenuPressable zone={zone} />}
        </HeaderActions>
      ),
    }),
    [onCompletion, onPress, zone],
  );
  useNewScreenHeaderStyle('Glucose Response', header);

  // The meals may follow: the line and the score need not wait for them.
  if (linked.isPending) {
    return (
      <View style={styles.loading}>
        <ScrollFadeHeaderOverlay />
        <LoadingIndicator />
      </View>
    );
  }
  // This comes before the check for a missing zone: after a failed load the zone is absent too,
  // and the member would read that its logs may have been deleted.
  if (linked.isLoadingError)
    return (
      <View style={styles.missing}>
        <LoadFailure failure="This glucose response could not be loaded" refetch={linked.refetch} />
      </View>
    );
  if (!zone) return <NoZone />;
  return <GlucoseResponseComponent meals={meals} ref={content} showLogo={showLogo} zone={zone} />;
}

const NoZone = () => (
  <View style={styles.missing}>
    <ScreenNotice message="Its logs may have been deleted. Go back to choose another one." title="No zone" />
  </View>
);

const styles = StyleSheet.create({
  loading: { flex: 1 },
  missing: { flex: 1, justifyContent: 'center' },
});
