import { View } from 'react-native';

import type { ArticleSearchResult, RedirectAction } from '@/data/assistant/parseToolDataFromMessage';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import { ArticleCarousel } from './ArticleCarousel';

export interface RedirectHandlers {
  onNavigateToDayReview?: (date?: string) => void;
  onOpenSupport?: (data?: Record<string, unknown>) => void;
}

interface MessageActionsProps extends RedirectHandlers {
  redirectAction: RedirectAction | null;
  articles: ArticleSearchResult | null;
}

/** Where a reply leads: to a screen of the app, or to articles. */
export function MessageActions({
  redirectAction,
  articles,
  onNavigateToDayReview,
  onOpenSupport,
}: MessageActionsProps) {
  const styles = createStyles(useTheme());
  const { action, buttonText, data } = redirectAction ?? {};
  const follow = () => {
    if (action === 'open_support') onOpenSupport?.(data);
    if (action === 'navigate_to_day_review')
      onNavigateToDayReview?.(typeof data?.date === 'string' ? data.date : undefined);
  };
  return (
    <>
      {redirectAction && (
        <OpacityButton buttonId={`quorvi.redirect.${action}`} onPress={follow} style={styles.button}>
          <Callout fontWeight="600" style={styles.text}>
            {buttonText}
          </Callout>
        </OpacityButton>
      )}
      {articles && (
        <View style={styles.articles}>
          <ArticleCarousel articles={articles.articles} />
        </View>
      )}
    </>
  );
}

const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  button: {
    alignSelf: 'center',
    backgroundColor: dark ? colors.buttons.filled.background : colors.text.accent,
    borderRadius: 999,
    justifyContent: 'center',
    maxWidth: '80%',
    minHeight: 44,
    paddingHorizontal: spacing.l,
  },
  text: { color: dark ? colors.buttons.filled.text : colors.white },
  articles: { marginBottom: spacing.s, marginTop: spacing.s },
}));
