/*
 * Turns a feature flag's payload into a title and a message and compares them with the notice that
 * the member closed last. The closed notice is persisted as a whole, so the comparison is about
 * its text.
 */
import isEqual from 'fast-deep-equal';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { useFeatureFlagPayload } from '@/lib/feature-flags/FeatureFlagsContext';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';

import { StatusBanner } from './StatusBanner';

interface Notice {
  title: string;
  message: string;
}

/**
 * A field that is absent arrives here as false and, like a number or an object, becomes an empty
 * string.
 */
const asText = (value: unknown) => (typeof value === 'string' ? value : '');
/**
 * The payload is untyped, so it is checked field by field. Only the two texts are taken over,
 * which means that a change in any other field of the payload does not make a closed notice new.
 */
const readNotice = (payload: unknown): Notice | null =>
  payload && typeof payload === 'object'
    ? {
        title: asText('title' in payload && payload.title),
        message: asText('message' in payload && payload.message),
      }
    : null;

/** Tells of an outage until the member closes it. Another text shows again. */
export function OutageBanner() {
  const notice = readNotice(useFeatureFlagPayload('mobile_outage_message'));
  // Holds the texts instead of a flag, so a change of either one makes the notice differ. They are
  // compared by content, because `readNotice` builds a new object at each render and identity
  // would never match.
  const [dismissed, setDismissed] = usePersistedOptionalPayload<Notice>(
    'mobileOutageMessageDismissedPayload',
  );
  if (notice && isEqual(notice, dismissed)) return null;
  return (
    <StatusBanner icon="construction">
      <View style={styles.texts}>
        <Callout adjustsFontSizeToFit allowFontScaling={false} fontWeight="600" numberOfLines={1}>
          {notice?.title}
        </Callout>
        <Footnote adjustsFontSizeToFit allowFontScaling={false} numberOfLines={2}>
          {notice?.message}
        </Footnote>
      </View>
      <CloseButton
        buttonId="outageBanner.hideButton"
        onPress={() => {
          if (notice) setDismissed(notice);
        }}
      />
    </StatusBanner>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
