/*
 * Builds the navigation header for a piece of content and hands it over as a title and an options
 * object. The buttons at the right are a component of their own, so the hooks for favorites and
 * the reading theme run inside the header, not in the screen that calls this hook. Which buttons
 * appear depends on the content's `component`, and a modal also gets a close button at the left.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

import type { LearnContent } from '@/data/library/records/LearnContent';
import { useFavoriteContentActions } from '@/data/library/useFavoriteContentActions';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { ShareButton } from '@/design-system/buttons/ShareButton';
import { HeaderActions } from '@/design-system/headers/HeaderActions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { HEADER_INSET } from '@/platform/headerInset';
import { shareLink } from '@/platform/shareLink';

import { usePrefersLightTheme } from './usePrefersLightTheme';

/** What the two buttons at the right take up. */
const ACTIONS_WIDTH = 96;

interface HeaderProps {
  story: LearnContent | null;
  isLoading: boolean;
  isModal: boolean;
  /** Stands there until the content tells its own. */
  title: string;
}

/**
 * The share button is for PDFs and the theme button for articles, while the bookmark button is
 * there for all content. It stays disabled while loading or without a story, so that no favorite
 * is changed before there is content to change it for.
 */
function Actions({ isLoading, story }: Pick<HeaderProps, 'isLoading' | 'story'>) {
  const { addFavorite, favorites, removeFavorite } = useFavoriteContentActions();
  const [prefersLightTheme, setPrefersLightTheme] = usePrefersLightTheme();
  // The fallback object lets a null story be destructured: `content` is then undefined and neither
  // of the buttons tied to a `component` is drawn.
  const { content, uuid = '' } = story ?? {};
  const isFavorite = favorites.includes(uuid);
  // The failure is caught and reported here because the press handler discards the promise, and a
  // rejection would otherwise go unhandled.
  const share = async (title: string, url: string) => {
    await shareLink(title, url).catch((error) => sendErrorReport(error, 'Pdf share()'));
  };
  return (
    <HeaderActions>
      {content?.component === 'learn-pdf' && (
        <ShareButton buttonId="pdf.shareButton" onPress={() => void share(content.title, content.url)} />
      )}
      {content?.component === 'learn-article' && (
        <OpacityButton
          accessibilityLabel="Switch between dark and light"
          buttonId="article.setLightThemeButton"
          onPress={() => setPrefersLightTheme(!prefersLightTheme)}>
          <TideraCommunityIcon color="primary" name="theme-light-dark" />
        </OpacityButton>
      )}
      <OpacityButton
        accessibilityLabel={isFavorite ? 'Remove from favorites' : 'Add to favorites'}
        buttonId="article.favoriteButton"
        disabled={isLoading || !story}
        onPress={() => (isFavorite ? removeFavorite : addFavorite)(uuid)}>
        <TideraIcon
          color={isLoading || !story ? 'secondary' : 'primary'}
          name={isFavorite ? 'bookmark' : 'bookmark-border'}
        />
      </OpacityButton>
    </HeaderActions>
  );
}

/** The content's title, and what a reader can do with it. */
export function useLearnContentHeader({ isLoading, isModal, story, title }: HeaderProps): void {
  const { goBack } = useNavigation();
  const { background } = useTheme().colors;
  const { width } = useWindowDimensions();
  // Memoized so that the options keep their identity between renders until something they show has
  // changed. A value newly used inside must also join the dependency list, or the header goes on
  // showing the old one.
  const options = useMemo(
    () => ({
      headerStyle: { backgroundColor: background.primary },
      headerRight: () => <Actions isLoading={isLoading} story={story} />,
      // The room for the buttons is taken off twice, once for each side, so that a centered title
      // keeps clear of them: a window 390 wide leaves 390 - 2 * 96 = 198.
      headerTitle: ({ children }: { children: string }) => (
        <Headline
          accessibilityRole="header"
          allowFontScaling={false}
          numberOfLines={2}
          style={{ marginRight: 16, maxWidth: width - 2 * ACTIONS_WIDTH, textAlign: 'center' }}>
          {children}
        </Headline>
      ),
      ...(isModal && {
        // Outside a modal the spread of `false` adds nothing, so the `headerLeft` key is absent
        // rather than set to undefined.
        headerLeft: () => (
          <CloseButton
            buttonId="articleHeader.closeButton"
            containerStyle={{ marginLeft: HEADER_INSET }}
            onPress={goBack}
          />
        ),
      }),
    }),
    [background.primary, goBack, isLoading, isModal, story, width],
  );
  // `||` rather than `??` makes an empty content title fall back to the given one too.
  useNewScreenHeaderStyle(story?.content.title || title, options);
}
