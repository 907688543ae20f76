import { StyleSheet } from 'react-native';

import { TideraText } from '@/design-system/typography/TideraText';

type BackendError = string | { message: string };

/** Names each error on a line of its own. */
export const BackendErrors = ({ backendErrors }: { backendErrors?: BackendError | BackendError[] }) =>
  [backendErrors ?? []].flat().map((error, index) => (
    <TideraText color="negative" fontWeight="500" key={index} style={styles.error}>
      {typeof error === 'string' ? error : error.message}
    </TideraText>
  ));

const styles = StyleSheet.create({ error: { padding: 10, textAlign: 'center' } });
