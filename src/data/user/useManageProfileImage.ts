import { useState } from 'react';

import { BUILD_IMAGEKIT_URL } from '@/constants/buildImagekitUrl';
import { TIDERA_ENV } from '@/constants/environment';
import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';
import { sendPhoto } from '@/platform/photoFile';

import { GenerateProfileImageSignedUploadUrl } from './graphql/GenerateProfileImageSignedUploadUrl';
import { SetUserProfileImageKey } from './graphql/SetUserProfileImageKey';
import { useMe } from './useMe';

const SIZE = { width: 252, quality: 80 };

/** The photo as the member has changed it here; the stored one may be older. */
interface Chosen {
  uri: string | null;
}

function readStoredKey(userValues: unknown): string | undefined {
  const { profile_image_key: stored }: { profile_image_key?: { profile_image_key?: string | null } | null } =
    Object(userValues);
  return stored?.profile_image_key ?? undefined;
}

const saveKey = (fileKey: string | null) =>
  unlessRefused(cacheClient.mutate({ mutation: SetUserProfileImageKey, variables: { fileKey } }));

async function upload(uri: string): Promise<string> {
  const { generateProfileImageSignedUploadUrlAndFileKey: target } = await unlessRefused(
    cacheClient.mutate({ mutation: GenerateProfileImageSignedUploadUrl }),
  );
  if (!target) throw new Error('Could not generate a signed upload URL and/or fileKey');
  // The address lets whoever has it write, so no line of the log may carry it.
  logger.debug('[useUploadImage] Uploading image');
  const status = await sendPhoto(uri, target.signedUrl);
  if (status < 200 || status > 299) throw new Error(`The photo was refused with ${status}`);
  return target.fileKey;
}

/** The member's photo, and the ways to change it. A change that fails leaves the photo that was there. */
export function useManageProfileImage() {
  const { me, refetchMe } = useMe();
  const [chosen, setChosen] = useState<Chosen>();
  const [isBusy, setIsBusy] = useState(false);
  const storedKey = readStoredKey(me?.userValues);
  const storedUri = storedKey && BUILD_IMAGEKIT_URL(TIDERA_ENV, storedKey, false, SIZE, 'profile-image');

  async function change(uri: string | null, getKey: () => Promise<string | null>): Promise<void> {
    const isStillSignedIn = watchSignOut();
    setIsBusy(true);
    try {
      const key = await getKey();
      if (!isStillSignedIn()) return; // it would become the photo of whoever has signed in since
      await saveKey(key);
      setChosen({ uri });
    } catch (error) {
      logger.warn('[useManageProfileImage] The photo was not changed', {
        message: error instanceof Error ? error.name : 'unknown',
      });
      showNotice({ type: 'error', text1: 'Your internet connection appears to be offline.' });
    } finally {
      setIsBusy(false);
      void refetchMe(); // after a failure, too: it can have been that of the answer alone
    }
  }
  return {
    profileImageUri: chosen ? (chosen.uri ?? undefined) : storedUri,
    isRemoteProfileImageOpInProgress: isBusy,
    uploadAndSetProfileImage: (uri: string) => change(uri, () => upload(uri)),
    removeProfileImage: () => change(null, async () => null),
  };
}

export type ProfileImage = ReturnType<typeof useManageProfileImage>;
