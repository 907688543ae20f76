/*
 * Checks that a new photo and its removal both hold when the backend has done the work but its
 * answer is lost. The hook needs MeProvider around it, since it reads the stored key from the
 * member.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { withStandIn } from '@test/withStandIn';

import { MeProvider } from './MeProvider';
import { useManageProfileImage } from './useManageProfileImage';

// Any status from 200 to 299 lets the upload go on to saving the key, with no file read here.
jest.mock('@/platform/photoFile', () => ({ sendPhoto: async () => 200 }));

const standIn = withStandIn();

const wrapper = ({ children }: { children: React.ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>{children}</MeProvider>
  </QueryClientProvider>
);

test('a chosen photo shows, and one that was removed is gone, also when only the answers are lost', async () => {
  await doLogin('ann@example.com', 'sample-password');
  const { result } = renderHook(useManageProfileImage, { wrapper });
  // With its answer lost, saveKey has to learn from a newly fetched member whether the key was
  // stored.
  standIn().fail({ on: 'SetUserProfileImageKey', afterWork: true, offline: true, times: 2 });
  await act(() => result.current.uploadAndSetProfileImage('file:///lake.jpg'));
  // The phone's own file shows because the chosen key equals the stored one.
  await waitFor(() => expect(result.current.profileImageUri).toBe('file:///lake.jpg'));
  await act(() => result.current.removeProfileImage());
  // Without a stored key the chosen photo no longer counts, although the hook still remembers it.
  await waitFor(() => expect(result.current.profileImageUri).toBeUndefined());
});
