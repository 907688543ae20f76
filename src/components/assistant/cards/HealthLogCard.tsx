import { View } from 'react-native';

import type { HealthLogCardData } from '@/data/assistant/parseToolDataFromMessage';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Footnote } from '@/design-system/typography/Footnote';

const BADGES = {
  created: { text: 'Created', color: '#16a34a' },
  updated: { text: 'Updated', color: '#2563eb' },
  deleted: { text: 'Deleted', color: '#dc2626' },
};
const TINT = '20';

/** A log that the assistant has written, changed or deleted. */
export function HealthLogCard({ card, onPress }: { card: HealthLogCardData; onPress?: () => void }) {
  const styles = createStyles(useTheme());
  const { action, logType, title, timestamp, details } = card;
  const badge = BADGES[action];
  const open = action === 'deleted' ? undefined : onPress;
  const content = (
    <>
      <View style={styles.row}>
        <View style={styles.disc}>
          <TideraIcon
            color="secondary"
            name={logType === 'food' ? 'restaurant' : 'fitness-center'}
            size="small"
          />
        </View>
        <View style={styles.texts}>
          <Callout fontWeight="600" numberOfLines={1}>
            {title}
          </Callout>
          {Boolean(timestamp) && (
            <Footnote color="tertiary" numberOfLines={1}>
              {timestamp}
            </Footnote>
          )}
        </View>
        <View style={[styles.badge, { backgroundColor: badge.color + TINT }]}>
          <Caption1Strong color={badge.color}>{badge.text}</Caption1Strong>
        </View>
        {open && <TideraIcon color="tertiary" name="chevron-right" />}
      </View>
      {details && (
        <Footnote color="secondary" style={styles.details}>
          {details}
        </Footnote>
      )}
    </>
  );
  if (!open) return <View style={styles.card}>{content}</View>;
  return (
    <OpacityButton buttonId={`quorvi.log.${card.logId}`} onPress={open} style={styles.card}>
      {content}
    </OpacityButton>
  );
}

const DISC = 36;

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: {
    backgroundColor: colors.background.glassInverse,
    borderColor: colors.glassBorder.edge,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    gap: spacing.s,
    padding: spacing.sm,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: DISC / 2,
    height: DISC,
    justifyContent: 'center',
    width: DISC,
  },
  texts: { flex: 1 },
  badge: { borderRadius: 999, paddingHorizontal: spacing.s, paddingVertical: spacing.xxs },
  details: { marginLeft: DISC + spacing.sm },
}));
