/*
 * Makes the member's photo a button that opens a menu for removing, choosing or taking a picture.
 * Removing and choosing are handled here through the functions of ProfileImage; taking one is left
 * to the caller. The remaining image fields go on to ProfilePictureContent, and one of them also
 * disables the button while a remote change is running.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Me } from '@/data/user/getMe';
import type { ProfileImage } from '@/data/user/useManageProfileImage';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { MenuModal } from '@/design-system/sheets/MenuModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { openImagePicker } from '@/lib/cameraHelpers/openImagePicker';
import { logger } from '@/lib/instrumentation/logger';
import { messageForMember } from '@/lib/network/messageForMember';

import { showPermissionsErrorToast } from '../_utils/showPermissionsErrorToast';
import { ProfilePictureContent } from './ProfilePictureContent';

interface ProfilePictureContainerProps extends ProfileImage {
  user: Me;
  onTakePhoto: () => void;
}

/** The member's photo, and a menu to change it. */
export function ProfilePictureContainer({
  user,
  onTakePhoto,
  uploadAndSetProfileImage,
  removeProfileImage,
  ...picture
}: ProfilePictureContainerProps) {
  const styles = createStyles(useTheme());
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Held apart from the menu's state because the menu stays open while the picker is up, and its
  // option could be pressed again.
  const [isPicking, setIsPicking] = useState(false);

  async function choose(): Promise<void> {
    if (isPicking) return;
    setIsPicking(true);
    try {
      const photo = await openImagePicker();
      // An empty result or 'cancelled' ends quietly without a change. The upload is not awaited,
      // so the menu closes without waiting for it, and its progress shows through
      // isRemoteProfileImageOpInProgress instead.
      if (photo && photo !== 'cancelled') void uploadAndSetProfileImage(photo.uri);
    } catch (error) {
      logger.error(error instanceof Error ? error.message : String(error));
      showPermissionsErrorToast(messageForMember(error) ?? 'The photo could not be opened.');
    } finally {
      // Runs after a choice, a cancel and an error alike; without it, a failed pick would leave
      // isPicking set and block later ones.
      setIsPicking(false);
      setIsMenuOpen(false);
    }
  }
  // Closes the menu first and lets the removal run on behind it.
  const remove = () => {
    setIsMenuOpen(false);
    void removeProfileImage();
  };
  return (
    <>
      <OpacityButton
        accessibilityLabel="Change your photo"
        buttonId="profilePicture.showModalButton"
        disabled={picture.isRemoteProfileImageOpInProgress}
        onPress={() => setIsMenuOpen(true)}>
        <ProfilePictureContent {...picture} user={user} />
        <View style={styles.badge}>
          <TideraIcon color="primaryBackground" name="edit" size={14} />
        </View>
      </OpacityButton>
      <MenuModal
        defaultPadding
        isVisible={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        options={[
          { value: 'Remove Current Photo', action: remove },
          { value: 'Choose from Library', action: () => void choose() },
          { value: 'Take Photo', action: onTakePhoto },
        ]}
      />
    </>
  );
}

/**
 * Places the badge on the lower right rim of the photo: 61 plus its own 20 ends at 81, which is 3
 * short of the photo's 84. These offsets must change along with the photo's size.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  badge: {
    alignItems: 'center',
    backgroundColor: colors.text.primary,
    borderRadius: 10,
    height: 20,
    justifyContent: 'center',
    left: 61,
    position: 'absolute',
    top: 61,
    width: 20,
  },
}));
