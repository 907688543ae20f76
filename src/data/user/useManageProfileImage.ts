import { useState } from 'react';

import { BUILD_IMAGEKIT_URL } from '@/constants/buildImagekitUrl';
import { TIDERA_ENV } from '@/constants/environment';
import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { writeOrFind } from '@/data/backend/writeOrFind';
import type { GetMeQuery } from '@/data/gql/graphql';
import { watchSignOut } from '@/lib/auth/watchSignOut';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';
import { sendPhoto } from '@/platform/photoFile';

import { getMe, ME_QUERY_KEY } from './getMe';
import { GenerateProfileImageSignedUploadUrl } from './graphql/GenerateProfileImageSignedUploadUrl';
import { SetUserProfileImageKey } from './graphql/SetUserProfileImageKey';
import { useMe } from './useMe';

const SIZE = { width: 252, quality: 80 };

/** A photo that was chosen on this phone. It need not be loaded while it is still the stored one. */
interface Chosen {
  uri: string;
  key: string;
}

function readStoredKey(userValues: unknown): string | undefined {
  const { profile_image_key: stored }: { profile_image_key?: { profile_image_key?: string | null } | null } =
    Object(userValues);
  return stored?.profile_image_key ?? undefined;
}

/** Nothing removes the photo. */
async function saveKey(fileKey: string | null): Promise<void> {
  await writeOrFind(
    () => unlessRefused(cacheClient.mutate({ mutation: SetUserProfileImageKey, variables: { fileKey } })),
    async () => (readStoredKey((await getMe()).me.userValues) ?? null) === fileKey,
  );
  queryClient.setQueryData<GetMeQuery>(ME_QUERY_KEY, (known) => {
    if (!known) return known;
    const userValues = { ...Object(known.me.userValues), profile_image_key: { profile_image_key: fileKey } };
    return { ...known, me: { ...known.me, userValues } };
  });
}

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

  async function change(work: (isStillSignedIn: () => boolean) => Promise<void>): Promise<void> {
    setIsBusy(true);
    try {
      await work(watchSignOut());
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
  const uploadAndSetProfileImage = (uri: string) =>
    change(async (isStillSignedIn) => {
      const key = await upload(uri);
      if (!isStillSignedIn()) return; // it would become the photo of whoever has signed in since
      await saveKey(key);
      setChosen({ uri, key });
    });
  return {
    profileImageUri: storedKey && chosen?.key === storedKey ? chosen.uri : storedUri,
    isRemoteProfileImageOpInProgress: isBusy,
    uploadAndSetProfileImage,
    removeProfileImage: () => change(() => saveKey(null)),
  };
}

export type ProfileImage = ReturnType<typeof useManageProfileImage>;
