/*
 * What the member sees in place of results when there are none: a short explanation and, for those
 * who are eligible, a button to the lab tests in the More tab.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { useIsEligibleForMetabolicPanel } from '@/data/user/memberFacts';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

export function NoLabResults() {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // The same check decides whether LabsModal appears, so members who cannot order are not offered
  // tests in either place. The explanation itself is shown regardless.
  const canOrder = useIsEligibleForMetabolicPanel();
  return (
    <View style={styles.empty}>
      <TideraText fontWeight="600">No lab results yet</TideraText>
      <TideraText color="secondary" fontSize={14} style={styles.text}>
        A lab test shows what glucose alone cannot. Your results appear here as soon as they are ready.
      </TideraText>
      {canOrder && (
        <TideraButton
          buttonId="labs.order"
          onPress={() =>
            navigate('MainTabs', { screen: 'MoreTab', params: { screen: 'MetabolicPanelHome' } })
          }
          size="small"
          title="Explore lab tests"
          type="tinted"
        />
      )}
    </View>
  );
}

/**
 * The explanation wraps over several lines, so it gets a line height of 20 for its font size of 14
 * and is centred like the rest.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  empty: { alignItems: 'center', gap: spacing.s, paddingVertical: spacing.m },
  text: { lineHeight: 20, textAlign: 'center' },
}));
