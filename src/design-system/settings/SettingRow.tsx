/*
 * Lays out a setting's text on the left and its accessories on the right, with a divider below.
 * `onPress` decides the rest: with it the row is wrapped in a pressable and may show a chevron,
 * without it the same row is drawn bare.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NotificationBadge } from '@/design-system/badges/NotificationBadge';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { Divider } from '@/design-system/layout/Divider';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { Callout } from '@/design-system/typography/Callout';

import { RowDescription } from './RowDescription';
import { SettingRowFrame } from './SettingRowFrame';

interface SettingRowProps {
  label?: string;
  description?: string;
  /** Without it the row opens nothing. */
  onPress?: () => void;
  /**
   * Stands between the unread badge and the chevron.
   */
  rightContent?: ReactNode;
  showChevron?: boolean;
  showSeparator?: boolean;
  unreadCount?: number;
  testID?: string;
  /** The row acts at once, and opens nothing. */
  labelAsTextButton?: boolean;
  /** Stands in place of label and description. */
  customContent?: ReactNode;
}

/** A setting that opens or starts something. */
export function SettingRow({
  label = '',
  description,
  onPress,
  rightContent,
  showChevron = true,
  showSeparator = true,
  unreadCount = 0,
  testID,
  labelAsTextButton: looksLikeButton = false,
  customContent,
}: SettingRowProps) {
  // A row without a test id is reported by its label, so "Sign Out" gives "setting-row-Sign Out".
  // Two such rows with the same label share one id.
  const elementId = testID ?? `setting-row-${label}`;
  const showsChevron = showChevron && onPress !== undefined;
  // The count is compared with 0 because a bare 0 would be rendered as text outside a text
  // element. With nothing to show this is false, and the frame draws no accessories.
  const accessories = (unreadCount > 0 || rightContent || showsChevron) && (
    <View style={styles.accessories}>
      {unreadCount > 0 && <NotificationBadge count={unreadCount} size="large" />}
      {rightContent}
      {showsChevron && <ChevronIcon size="medium" />}
    </View>
  );
  // Custom content replaces the description too, not just the label. Null or undefined falls back
  // to both.
  const row = (
    <SettingRowFrame accessories={accessories}>
      {customContent ?? (
        <>
          <Callout color={looksLikeButton ? 'interactive' : 'primary'}>{label}</Callout>
          {description && <RowDescription>{description}</RowDescription>}
        </>
      )}
    </SettingRowFrame>
  );
  return (
    <>
      {onPress ? (
        <PressableWithHighlight onPress={onPress} pressableId={elementId} testID={testID}>
          {row}
        </PressableWithHighlight>
      ) : (
        row
      )}
      {showSeparator && <Divider leftIndent={16} />}
    </>
  );
}

const styles = StyleSheet.create({ accessories: { alignItems: 'center', flexDirection: 'row', gap: 8 } });
