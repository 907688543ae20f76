/*
 * Opens the web app's invitation page inside the app and acts on the messages that the page sends
 * back. A visitor sees the page at once, whereas a signed-in member must first confirm in a
 * dialog. The page's messages can go back, report an accepted invitation or open an address in the
 * browser. Ways out differ too, since finishing leads a visitor to sign-in and a member back into
 * the app.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { API_URL } from '@/constants/environment';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import type { RouteOf } from '@/navigation/core/routes';
import { alert } from '@/platform/alert';
import { openUrl } from '@/platform/openUrl';
import { WebPage } from '@/platform/WebPage';

import { JOIN_PATH, readInvitationMessage } from './_utils/readInvitationMessage';

/**
 * The token is encoded to survive as one query value: "a+b" gives "?token=a%2Bb&appMode=true".
 * Without a token only "?appMode=true" remains.
 */
const addressFor = (token?: string) =>
  `${API_URL}${JOIN_PATH}?${token ? `token=${encodeURIComponent(token)}&` : ''}appMode=true`;

/** The page would leave the invitation for its own welcome page; the app has one. */
const mayLoad = ({ url }: { url: string }) => !url.includes('/welcome');

/** Leads away from the invitation: a visitor to the sign-in page, a member back to where they were. */
function useLeave() {
  const navigation = useNavigation();
  const actor = StartupMachineContext.useActorRef();
  const isVisitor = useMatchesState('Authorizing');

  // The exit after an accepted invitation, and the fallback for close when there is nothing to go
  // back to.
  const finish = useCallback(() => {
    if (!isVisitor) {
      if (navigation.canGoBack()) navigation.goBack();
      else navigation.reset({ index: 0, routes: [{ name: 'MainTabs' }] });
      return;
    }
    // Tells the start-up machine first, then shows the sign-in page.
    actor.send({ type: 'LOG_IN' });
    // If the Auth route is already in the stack, it is reused; otherwise the stack is replaced by
    // it, and the invitation is not left underneath.
    const hasPagesBelow = navigation.getState()?.routes.some(({ name }) => name === 'Auth');
    if (hasPagesBelow) navigation.navigate('Auth', { screen: 'SignIn' });
    else navigation.reset({ index: 0, routes: [{ name: 'Auth', params: { screen: 'SignIn' } }] });
  }, [actor, isVisitor, navigation]);
  // Simply goes back where possible, even for a visitor, who then is not sent to sign-in.
  const close = useCallback(
    () => (navigation.canGoBack() ? navigation.goBack() : finish()),
    [finish, navigation],
  );
  return { close, finish, isVisitor };
}

/** Shows the web app's page on which a person becomes the client of a professional. */
export function ClientInvitationScreen() {
  const token = useRoute<RouteOf<'ClientInvitation'>>().params?.token;
  const { close, finish, isVisitor } = useLeave();
  const [isConfirmed, setIsConfirmed] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // Memoized so that the header options change only along with close.
  const header = useMemo(
    () => ({ headerLeft: () => <CloseButton buttonId="clientInvitation.backButton" onPress={close} /> }),
    [close],
  );
  useNewScreenHeaderStyle('Accept Invitation', header);

  // Keeps the same object across renders while the token is unchanged, so a redraw does not hand
  // the page a new source.
  const source = useMemo(() => ({ uri: addressFor(token) }), [token]);

  // While this is true the page is not mounted at all, so nothing of the invitation loads before
  // the member agrees.
  const mustAsk = !isVisitor && !isConfirmed;
  // The effect runs again when close gets a new identity; the ref keeps that from opening a second
  // dialog.
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!mustAsk || hasAsked.current) return;
    hasAsked.current = true;
    alert(
      'Accept Invitation',
      'You are already signed in. Continue to review this invitation for the invited email?',
      [
        { text: 'Cancel', style: 'cancel', onPress: close },
        { text: 'Continue', onPress: () => setIsConfirmed(true) },
      ],
    );
  }, [close, mustAsk]);

  // Leaves only when the dialog's button is pressed. Visitor and member get different texts but
  // the same finish.
  const accept = () =>
    isVisitor
      ? alert('Account Created', 'Your account is ready. Please sign in with your email and password.', [
          { text: 'Sign In', onPress: finish },
        ])
      : alert(
          'Account Created',
          'This invitation is complete. Sign in with the invited account to use Tidera.',
          [{ text: 'OK', onPress: finish }],
        );
  const obey = (text: string, pageUrl: string) => {
    // The reader also gets the page's address and the expected token. When it returns nothing,
    // none of the branches below runs.
    const wish = readInvitationMessage(text, pageUrl, token);
    if (wish?.command === 'goBack') close();
    if (wish?.command === 'invitationAccepted') accept();
    if (wish?.command === 'openEnrollmentInBrowser')
      openUrl(wish.url).catch(() =>
        alert('Could not open browser', 'Copy the link shown on the page and open it in your browser.'),
      );
  };

  return (
    <TideraContentView edges={['left', 'right']} style={styles.page}>
      {!mustAsk && (
        <WebPage
          bottomInset={bottom}
          onMessage={obey}
          onShouldStartLoadWithRequest={mayLoad}
          source={source}
        />
      )}
    </TideraContentView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
