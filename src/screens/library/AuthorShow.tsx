/*
 * Shows an author's photo, biography and links, found through the slug of a post in the route's
 * parameters. Each part is drawn only if the author has it. When no author is found, the screen
 * draws nothing, logs the problem and goes back. It draws its own bar with a back button, padded
 * by the safe area at the top.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TideraContentView } from '@/design-system/cards/TideraContentView';
import {
  TideraCommunityIcon,
  type TideraCommunityIconProps,
} from '@/design-system/icons/TideraCommunityIcon';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';
import { logger } from '@/lib/instrumentation/logger';
import type { RouteOf } from '@/navigation/core/routes';
import { openUrl } from '@/platform/openUrl';

import { useGetPostAuthorDetails } from './_data/useGetPostAuthorDetails';
import {
  getAuthorInstagramHandle,
  getAuthorTikTokHandle,
  getAuthorWebsiteToDisplay,
} from './_utils/authorLinks';

/**
 * `url` is what a press opens, while `name` is only the text on the button. The screen derives
 * that text from the same address.
 */
interface SocialButtonProps {
  name: string;
  url: string;
  /**
   * The icon also goes into the pressable's id, as in `AuthorShow.web`, so a different icon
   * changes the id as well.
   */
  icon: TideraCommunityIconProps['name'];
}

function SocialButton({ icon, name, url }: SocialButtonProps) {
  const styles = createStyles(useTheme());
  // A link that can't be opened is logged and the screen stays as it is. The catch has to be here,
  // because `void` discards the promise.
  const open = () =>
    void openUrl(url).catch((error) =>
      logger.error('[AuthorShow] Error loading author social url', { error, url }),
    );
  return (
    <PressableWithHighlight
      accessibilityRole="link"
      onPress={open}
      pressableId={`AuthorShow.${icon}`}
      style={styles.pressable}>
      <View style={styles.link}>
        <TideraCommunityIcon color="primary" name={icon} size={24} />
        <Headline numberOfLines={1} style={styles.linkName}>
          {name}
        </Headline>
      </View>
    </PressableWithHighlight>
  );
}

/** Who is behind a recipe or a post. */
export function AuthorShow() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const { top } = useSafeAreaInsets();
  const { postSlug } = useRoute<RouteOf<'library/author-show'>>().params;
  const author = useGetPostAuthorDetails({ postSlug });
  // A boolean keeps the author object out of the effect's dependencies. A new object for the same
  // author then doesn't run the effect again.
  const isMissing = !author;
  // Leaving happens in an effect because navigating is a side effect that must not run during
  // rendering. The empty render below comes first, then this logs the slug and goes back.
  useEffect(() => {
    if (!isMissing) return;
    logger.error('AuthorShow - author not found', { postSlug });
    goBack();
  }, [goBack, isMissing, postSlug]);
  // This return has to stay below the hooks: React needs them called in the same order on every
  // render, with or without an author. Below it, TypeScript also knows that `author` is set.
  if (!author) return null;
  // The address fields may be empty. The double negation in the conditions below turns them into
  // booleans, since React Native throws when an empty string is rendered outside a text element.
  const { avatar, bio, instagram, name, tikTok, website } = author;
  return (
    <View style={styles.screen}>
      <View style={[styles.header, { paddingTop: top }]}>
        <PressableWithHighlight accessibilityLabel="Back" onPress={goBack} pressableId="AuthorShow.back">
          <TideraCommunityIcon color="primary" name="chevron-left" size={40} />
        </PressableWithHighlight>
      </View>
      <TideraScrollView>
        <TideraContentView defaultPadding style={styles.content}>
          <View style={styles.author}>
            {!!avatar && <Image contentFit="cover" source={avatar} style={styles.photo} />}
            <View style={styles.names}>
              <Title3 accessibilityRole="header">{name}</Title3>
              {!!website && (
                <SocialButton icon="web" name={getAuthorWebsiteToDisplay(website)} url={website} />
              )}
              {!!instagram && (
                <SocialButton icon="instagram" name={getAuthorInstagramHandle(instagram)} url={instagram} />
              )}
              {!!tikTok && (
                <SocialButton icon="music-note" name={getAuthorTikTokHandle(tikTok)} url={tikTok} />
              )}
            </View>
          </View>
          {!!bio && <Body>{bio}</Body>}
        </TideraContentView>
      </TideraScrollView>
    </View>
  );
}

/**
 * The photo's radius of 48 is half its side of 96, which makes it a circle. `flex: 1` on the names
 * gives them the rest of the row, so that a long link name is cut to one line instead of pushing
 * past the edge.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  header: { alignItems: 'flex-start', borderBottomColor: colors.glassDivider, borderBottomWidth: 1 },
  content: { gap: spacing.l },
  author: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  photo: { backgroundColor: colors.background.tertiary, borderRadius: 48, height: 96, width: 96 },
  names: { flex: 1, gap: 4 },
  pressable: { borderRadius: 8 },
  link: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 36 },
  linkName: { flex: 1 },
}));
