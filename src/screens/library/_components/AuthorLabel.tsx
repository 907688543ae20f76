/*
 * Shows the name behind a recipe in one of two forms. Without a profile it is plain text from
 * authorName; with one it is a picture and the profile's own name, and authorName is not used.
 */
import { Image } from 'expo-image';

import type { GuideProfile } from '@/data/library/records/Recipe';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

interface AuthorLabelProps {
  authorName: string;
  /** Who presents the recipe, where somebody does. */
  authorProfile: GuideProfile | '';
  /**
   * Used only if the profile has a website, Instagram or TikTok address. Otherwise the button gets
   * no handler, as there would be nothing to open.
   */
  onPress: () => void;
}

/** Names who is behind a recipe. A profile with links opens a page of its own. */
export function AuthorLabel({ authorName, authorProfile, onPress }: AuthorLabelProps) {
  const styles = createStyles(useTheme());
  if (!authorProfile) return <Subhead color="tertiary">{authorName}</Subhead>;
  const { avatar_image, instagram_url, tiktok_url, website_url } = authorProfile.content;
  return (
    <OpacityButton
      buttonId="recipeHeader.authorAttributionButton"
      onPress={website_url || instagram_url || tiktok_url ? onPress : undefined}
      style={styles.attribution}>
      <Image contentFit="cover" source={avatar_image.filename} style={styles.avatar} />
      <Subhead color="tertiary">{authorProfile.name}</Subhead>
    </OpacityButton>
  );
}

/**
 * The radius of 14 is half of the 28 by 28 picture, which makes it a circle.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  attribution: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  avatar: { borderRadius: 14, height: 28, width: 28 },
}));
