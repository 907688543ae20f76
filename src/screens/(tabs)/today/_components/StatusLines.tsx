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
  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <Eyebrow color="secondary">{text}</Eyebrow>
        {status && (
          <>
            <Eyebrow color="tertiary">·</Eyebrow>
            <Eyebrow color="interactive">{status}</Eyebrow>
          </>
        )}
      </View>
      {detail && (
        <Caption1Strong color="tertiary" numberOfLines={2}>
          {detail}
        </Caption1Strong>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  lines: { alignItems: 'center', flexShrink: 1, paddingVertical: spacing.s },
  line: { flexDirection: 'row', gap: spacing.xs },
}));
