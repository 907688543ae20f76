import { StyleSheet, View } from 'react-native';

import type { StreakType } from '@/data/dayStats/dayScoreStreaks';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';

const HEIGHT = 13;

interface StreakCelebrationProps {
  streakType: StreakType;
  streakCount: number;
  /** Of a challenge; otherwise of good scores. */
  isOfChallenge?: boolean;
}

/** Under the last day of a streak, how long it was. Under any other day an empty row. */
export function StreakCelebration({
  streakType,
  streakCount,
  isOfChallenge = false,
}: StreakCelebrationProps) {
  return (
    <View style={styles.row}>
      {streakType === 'end' && streakCount > 0 && (
        <>
          <TideraIcon color={isOfChallenge ? 'interactiveTint' : 'primary'} name="star" size={HEIGHT} />
          <Caption2Strong
            allowFontScaling={false}
            color={isOfChallenge ? 'interactive' : 'primary'}
            style={styles.count}>
            {streakCount}
          </Caption2Strong>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', height: HEIGHT, marginTop: 2 },
  count: { lineHeight: HEIGHT },
});
