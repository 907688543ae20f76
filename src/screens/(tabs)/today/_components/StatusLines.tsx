/*
 * Sets a centred text, with an optional status running on after a dot and an optional detail of at
 * most two lines beneath.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Eyebrow } from '@/design-system/typography/Eyebrow';

interface StatusLinesProps {
  text: string;
  /** How that stands, beside it. */
  status?: string;
  /** Below it. */
  detail?: string;
}

/** The words of a status strip. */
export function StatusLines({ text, status, detail }: StatusLinesProps) {
  const styles = createStyles(useTheme());
  // The status is nested in the same text element, so both wrap as one paragraph. Its spaces
  // become non-breaking, so "2 days left" moves to the next line as a whole instead of being
  // split.
  return (
    <View style={styles.lines}>
      <Eyebrow color="secondary" style={styles.text}>
        {text}
        {status && (
          <>
            <Eyebrow color="tertiary"> · </Eyebrow>
            <Eyebrow color="interactive">{status.replaceAll(' ', '\u00A0')}</Eyebrow>
          </>
        )}
      </Eyebrow>
      {detail && (
        <Caption1Strong color="tertiary" numberOfLines={2} style={styles.text}>
          {detail}
        </Caption1Strong>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  lines: { alignItems: 'center', flexShrink: 1, paddingVertical: spacing.s },
  text: { textAlign: 'center' },
}));
