/*
 * Lays out a label, an optional second label and a value in one row, and can unfold further
 * content beneath it. Whether it is unfolded is state of the single row, so several rows can be
 * open at the same time. The button exists only when there is something to unfold.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { InfoButton } from '@/design-system/buttons/InfoButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface HealthDebuggerItemProps {
  label: string;
  /**
   * An empty string counts as absent: Boolean turns it into false, because React Native does not
   * accept a bare string outside a text element.
   */
  label2?: string;
  value: string;
  /** Shown below after a press on the button beside the value. */
  moreInfo?: ReactNode;
}

/** A fact or a record, in small print: many of them stand below one another. */
export function HealthDebuggerItem({ label, label2, moreInfo, value }: HealthDebuggerItemProps) {
  const styles = createStyles(useTheme());
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <View style={styles.row}>
        <TideraText fontSize={DevicePlatform.isIOS ? 11 : 10}>{label}</TideraText>
        {Boolean(label2) && (
          <TideraText color="secondary" fontSize={8} style={styles.second}>
            {label2}
          </TideraText>
        )}
        <View style={styles.value}>
          <TideraText fontSize={11}>{value}</TideraText>
          {Boolean(moreInfo) && (
            <InfoButton
              buttonId="healthItemInfoButton"
              iconProps={{ size: 14 }}
              onPress={() => setIsOpen(!isOpen)}
            />
          )}
        </View>
      </View>
      {isOpen && moreInfo}
    </>
  );
}

/**
 * Only the second label may shrink, so a long one gives way to the label and the value.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, justifyContent: 'space-between' },
  second: { flexShrink: 1 },
  value: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
}));
