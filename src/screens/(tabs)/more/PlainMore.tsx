/*
 * A short More screen in one column, without navigation of its own: its buttons hand over to the
 * support chat and to useSignOut.
 */
import { useSignOut } from '@/data/session/useSignOut';
import { openHelpScoutBeacon } from '@/data/support-chat/helpScout';
import { useMe } from '@/data/user/useMe';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { Title1 } from '@/design-system/typography/Title1';

/** Shows the member's name, and the ways to help and out. */
export function PlainMore() {
  // Only the name depends on the member. While it is missing the title is left out, but both
  // buttons are already there.
  const { me } = useMe();
  const signOut = useSignOut();
  return (
    <TideraContentView defaultPadding edges={['top']} style={{ gap: 24 }}>
      {me && <Title1>{`${me.firstName} ${me.lastName}`}</Title1>}
      <TideraButton buttonId="more.help" onPress={() => void openHelpScoutBeacon()} title="Help" />
      <TideraButton buttonId="more.signOut" onPress={signOut} title="Sign out" />
    </TideraContentView>
  );
}
