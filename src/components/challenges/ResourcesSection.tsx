import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { SHORT_LINK_URL } from '@/constants/environment';
import { trackChallengeEvent } from '@/data/challenges/trackChallengeEvent';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { openUrl } from '@/platform/openUrl';

const GUIDE_URL = `${SHORT_LINK_URL}/apob-guide`;

/** Leads to what there is to read for a challenge. */
export function ResourcesSection({ linkTitle = 'ApoB Guide' }: { linkTitle?: string }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const open = () => {
    trackChallengeEvent('Resource Link Pressed', { url: GUIDE_URL, linkTitle });
    void openUrl(GUIDE_URL);
  };
  return (
    <View style={styles.section}>
      <Headline accessibilityRole="header">Resources</Headline>
      <PressableCard
        cardId="resources.apobGuide"
        glass={theme.dark}
        onPress={open}
        style={[createProgramCardStyles(theme).card, styles.card]}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <Body fontWeight="600">{linkTitle}</Body>
            <Footnote color="secondary">
              Learn more about ApoB and how you can improve your own values.
            </Footnote>
            <Footnote color="tertiary">Source: Tidera Team</Footnote>
          </View>
          <ChevronIcon color="tertiary" />
        </View>
      </PressableCard>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.s },
  card: { padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  texts: { flex: 1, gap: spacing.xxs },
}));
