/*
 * Draws one circle in one of three states, tried in this order: a loading sign while the picture
 * is being changed remotely, then the picture, then the initials. All three use the same circle
 * style, so the layout around it does not jump between them.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { Me } from '@/data/user/getMe';
import type { ProfileImage } from '@/data/user/useManageProfileImage';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface ProfilePictureContentProps extends Pick<
  ProfileImage,
  'profileImageUri' | 'isRemoteProfileImageOpInProgress'
> {
  user: Pick<Me, 'firstName' | 'lastName'>;
}

/**
 * A missing name gives an empty string, as does an empty one, so "ada" with no last name shows
 * "A".
 */
const initialOf = (name?: string | null) => name?.charAt(0).toUpperCase() ?? '';

/** The member's photo, or their initials. */
export function ProfilePictureContent({
  user,
  profileImageUri,
  isRemoteProfileImageOpInProgress,
}: ProfilePictureContentProps) {
  const { dangerouslyUsePaletteColors: palette } = useTheme();
  const ground = { backgroundColor: palette.green[50] };
  // Comes before the check for a picture, so the old one is hidden during a change.
  if (isRemoteProfileImageOpInProgress)
    return (
      <View style={styles.circle}>
        <LoadingIndicator />
      </View>
    );
  if (profileImageUri)
    return (
      <Image
        accessibilityLabel="Your photo"
        source={{ uri: profileImageUri }}
        style={[styles.circle, ground]}
      />
    );
  return (
    <View style={[styles.circle, ground]}>
      <TideraText
        allowFontScaling={false}
        color={palette.gray[900]}
        fontSize={37}
        fontWeight="500"
        style={styles.initials}>
        {initialOf(user.firstName) + initialOf(user.lastName)}
      </TideraText>
    </View>
  );
}

/**
 * Half of it is the radius, 42, which turns the square into a circle. The badge in
 * ProfilePictureContainer is placed to fit this size.
 */
const SIZE = 84;

const styles = StyleSheet.create({
  circle: { borderRadius: SIZE / 2, height: SIZE, justifyContent: 'center', overflow: 'hidden', width: SIZE },
  initials: { textAlign: 'center' },
});
