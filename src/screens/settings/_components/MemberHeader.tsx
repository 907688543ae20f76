import { StyleSheet, View } from 'react-native';

import type { Me } from '@/data/user/getMe';
import { Headline } from '@/design-system/typography/Headline';
import { Title2 } from '@/design-system/typography/Title2';

import type { ProfileImage } from '../_data/useManageProfileImage';
import { ProfilePictureContainer } from './ProfilePictureContainer';

interface MemberHeaderProps {
  me: Me;
  profileImage: ProfileImage;
  onTakePhoto: () => void;
}

/** Whose settings these are. */
export const MemberHeader = ({ me, profileImage, onTakePhoto }: MemberHeaderProps) => (
  <View style={styles.row}>
    <ProfilePictureContainer {...profileImage} onTakePhoto={onTakePhoto} user={me} />
    <View style={styles.texts} testID="name-and-email">
      <Title2 adjustsFontSizeToFit allowFontScaling={false} fontSize={34} numberOfLines={2}>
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
