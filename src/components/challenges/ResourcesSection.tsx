/*
 * Shows one card that leads to a guide on the web. Its title comes from the caller, else from the
 * metadata of the guide's page, else from fixed words. The picture comes from the metadata alone,
 * and the description never does. Pressing the card reports an event and then opens the page in
 * the browser.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { openWebUrlInBrowser } from '@/components/web-page/openWebUrlInBrowser';
import { SHORT_LINK_URL } from '@/constants/environment';
import { trackChallengeEvent } from '@/data/challenges/trackChallengeEvent';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { useAnswer } from '@/lib/hooks/useAnswer';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { fetchOpenGraphMetadata } from '@/lib/link-preview/fetchOpenGraphMetadata';

const GUIDE_URL = `${SHORT_LINK_URL}/apob-guide`;
const TITLE = 'ApoB Guide';
const DESCRIPTION = 'Learn more about ApoB and how you can improve your own values.';

/** Short links are the team's own. */
function getSource(): string {
  // The check comes first because the URL constructor throws on text that it cannot parse. A
  // failed check leaves false here, which leads to the team's name below.
  const host = URL.canParse(GUIDE_URL) && new URL(GUIDE_URL).host;
  return host && host !== new URL(SHORT_LINK_URL).host ? host.replace('www.', '') : 'Tidera Team';
}

interface ResourcesSectionProps {
  /**
   * Wins over the title found in the page's metadata.
   */
  linkTitle?: string;
  linkDescription?: string;
  /**
   * Leaves out the picture only. The metadata is fetched all the same, since the title may come
   * from it.
   */
  hideImage?: boolean;
}

/** Leads to what there is to read for a challenge. */
export function ResourcesSection({
  hideImage = false,
  linkDescription = DESCRIPTION,
  linkTitle,
}: ResourcesSectionProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Until the guide's page has told of itself the card has words of its own.
  const preview = useAnswer(fetchOpenGraphMetadata, GUIDE_URL);
  // Undefined lifts the limit, so that large text is not cut off after two lines.
  const lines = useIsTextLarge() ? undefined : 2;
  const open = () => {
    // The title reported is the caller's or the fixed one, never that of the metadata, so it does
    // not depend on whether the preview has arrived by the time of the press.
    trackChallengeEvent('Resource Link Pressed', { url: GUIDE_URL, linkTitle: linkTitle ?? TITLE });
    // Nothing waits for this promise, so a rejection has to be caught here, where it is passed on
    // as an error report.
    openWebUrlInBrowser(GUIDE_URL, theme).catch((error: unknown) =>
      sendErrorReport(error, 'ResourcesSection'),
    );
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
            <Body fontWeight="600" numberOfLines={lines}>
              {linkTitle ?? preview?.title ?? TITLE}
            </Body>
            <Footnote color="secondary" numberOfLines={lines}>
              {linkDescription}
            </Footnote>
            <Footnote color="tertiary">
              Source: <Footnote fontWeight="600">{getSource()}</Footnote>
            </Footnote>
          </View>
          {!hideImage && preview?.imageUrl && (
            <Image contentFit="cover" source={preview.imageUrl} style={styles.image} />
          )}
          <ChevronIcon color="tertiary" />
        </View>
      </PressableCard>
    </View>
  );
}

/**
 * The picture has a fixed square of 80. Together with the "cover" fit, an image of another shape
 * fills it and is cropped rather than distorted.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  section: { gap: spacing.s },
  card: { padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  texts: { flex: 1, gap: spacing.xxs },
  image: { borderRadius: borderRadii.md, height: 80, width: 80 },
}));
