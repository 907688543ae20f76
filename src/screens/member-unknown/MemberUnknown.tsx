/*
 * Offers two ways out when the member's data cannot be fetched: fetching it again, or signing out.
 * A local flag spans each attempt, turning the retry button off and changing its title meanwhile.
 * The screen does not navigate after a successful fetch; whatever renders it has to react to the
 * new data.
 */
import { useState } from 'react';

import { useSignOut } from '@/data/session/useSignOut';
import { useMe } from '@/data/user/useMe';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** Stands in the place of the whole app while nobody can tell whether the member is a new one. */
export function MemberUnknown() {
  const styles = createStyles(useTheme());
  const { refetchMe } = useMe();
  const signOut = useSignOut();
  const [isTrying, setIsTrying] = useState(false);
  // The flag goes up before the request, and finally takes it down after success and failure
  // alike. If it were lowered on success only, one failed attempt would leave the button disabled
  // for good.
  const retry = () => {
    setIsTrying(true);
    void refetchMe().finally(() => setIsTrying(false));
  };
  return (
    <TideraContentView defaultPadding style={styles.screen}>
      <ScreenNotice
        button={{
          buttonId: 'memberUnknown.retry',
          title: isTrying ? 'Trying...' : 'Try again',
          disabled: isTrying,
          onPress: retry,
        }}
        message="You are signed in, but Tidera does not answer. Check your connection and try again."
        title="Your data could not be loaded"
      />
      <InlineTextButton
        buttonId="memberUnknown.signOut"
        label="Sign out"
        // What an earlier sign-in has left to be sent stays.
        onPress={() => void signOut({ isForced: true })}
        style={styles.signOut}
      />
    </TideraContentView>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1, justifyContent: 'center' },
  signOut: { alignSelf: 'center' },
}));
