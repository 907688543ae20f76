/*
 * Draws the member's photo beside the full name and email. The fields of profileImage are spread
 * into ProfilePictureContainer, which owns the photo's menu, while onTakePhoto is passed through
 * so that the screen above can switch to the camera.
 */
import { StyleSheet, View } from 'react-native';

import type { Me } from '@/data/user/getMe';
import type { ProfileImage } from '@/data/user/useManageProfileImage';
import { Headline } from '@/design-system/typography/Headline';
import { Title2 } from '@/design-system/typography/Title2';

import { ProfilePictureContainer } from './ProfilePictureContainer';

interface MemberHeaderProps {
  me: Me;
  profileImage: ProfileImage;
  onTakePhoto: () => void;
}

const NAME_SIZE = { usual: 34, long: 20 };
/** A longer word of a name does not fit beside the photo in the usual size. */
const MOST_LETTERS = 14;
/**
 * Measures single words, because a name can wrap at a space onto its second line but a long word
 * cannot. "Anna Lee" gives 34, a word of exactly 14 letters still gives 34, and one of 15 gives
 * 20.
 */
const sizeOf = (name: string) =>
  name.split(/\s/).some((word) => word.length > MOST_LETTERS) ? NAME_SIZE.long : NAME_SIZE.usual;

/** Whose settings these are. */
export const MemberHeader = ({ me, profileImage, onTakePhoto }: MemberHeaderProps) => (
  <View style={styles.row}>
    <ProfilePictureContainer {...profileImage} onTakePhoto={onTakePhoto} user={me} />
    <View style={styles.texts} testID="name-and-email">
      <Title2
        adjustsFontSizeToFit
        allowFontScaling={false}
        fontSize={sizeOf(`${me.firstName} ${me.lastName}`)}
        numberOfLines={2}>
        {`${me.firstName} ${me.lastName}`}
      </Title2>
      <Headline color="secondary" maxFontSizeMultiplier={1.2} numberOfLines={1}>
        {me.email}
      </Headline>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 22, paddingHorizontal: 24 },
  texts: { flex: 1 },
});
