import { StyleSheet } from 'react-native';

import { TideraText } from '@/design-system/typography/TideraText';
import { messageForMember } from '@/lib/network/messageForMember';

const NO_REASON = 'Something went wrong. Please try again.';

type BackendError = string | { message: string };

/** Names each error on a line of its own, in words that the member can read. */
export const BackendErrors = ({ backendErrors }: { backendErrors?: BackendError | BackendError[] }) =>
  [backendErrors ?? []].flat().map((error, index) => (
    <TideraText color="negative" fontWeight="500" key={index} style={styles.error}>
      {typeof error === 'string' ? error : (messageForMember(error) ?? NO_REASON)}
    </TideraText>
  ));

const styles = StyleSheet.create({ error: { padding: 10, textAlign: 'center' } });
