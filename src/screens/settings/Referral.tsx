/*
 * Lets a member pass on their referral link, either through the share sheet or by copying it to
 * the clipboard. Both ways use the same url and report the same referral code, but copying reports
 * after it succeeds, while sharing reports on the press. Without a loaded member who has a
 * referral code, a short notice takes the place of the buttons.
 */
import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMe } from '@/data/user/useMe';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { Toast } from '@/design-system/toast/Toast';
import { Body } from '@/design-system/typography/Body';
import { Title1 } from '@/design-system/typography/Title1';
import { successHaptic } from '@/lib/haptics';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { shareLink } from '@/platform/shareLink';

/**
 * Milliseconds for which the copy button reads 'Copied!' before its usual title returns.
 */
const COPIED_MS = 2000;
/**
 * Kept outside the component so that each render hands the header hook the same object.
 */
const HEADER = { shouldFallbackToCloseButton: true };

/**
 * The parts are joined by line breaks, so the blank entries become empty lines and the link stands
 * on a line of its own. Without a first name the text opens with 'I invited you to get $25 off
 * Tidera!'.
 */
const writeInvitation = (firstName: string, url: string) =>
  [
    `${firstName || 'I'} invited you to get $25 off Tidera!`,
    '',
    "I've been using Tidera to optimize my metabolic health and thought you'd love it too. Get $25 off your membership:",
    '',
    url,
    '',
    'Track how food affects your energy and health in real-time!',
  ].join('\n');

/** The member's own link, to share with friends. */
export function Referral() {
  const { me } = useMe();
  const [isCopied, setIsCopied] = useState(false);
  const timeout = useTimeout();
  useNewScreenHeaderStyle('Invite friends to Tidera', HEADER);

  // The hooks all run above this return, which keeps their order the same whether or not the code
  // is there. Past it, me and referralCode are known to exist.
  if (!me?.referralCode)
    return (
      <TideraContentView defaultPadding style={styles.notice}>
        <Body style={styles.text}>You need to be a Tidera user to invite a friend</Body>
      </TideraContentView>
    );

  const { firstName, referralCode } = me;
  const url = referralCode.url ?? '';
  const report = (event: string) => posthogCapture(event, { referralCode: referralCode.code });
  async function copy(): Promise<void> {
    try {
      // The copy must finish before anything claims success. A failure is reported, shows an error
      // toast and returns, so the title, the haptic and the event below are skipped.
      await setStringAsync(url);
    } catch (error) {
      sendErrorReport(error, 'ReferralV2 - copy()');
      return Toast.show({ type: 'error', text1: 'The link could not be copied.' });
    }
    setIsCopied(true);
    // Puts the title back after 2000 ms: pressing at 0 s shows 'Copied!' until about 2 s.
    timeout.set({ callback: () => setIsCopied(false), delay: COPIED_MS });
    successHaptic();
    Toast.show({ text1: 'Invite link copied!', text2: 'Ready to share with friends' });
    report('Referrals - clicked copy link');
  }
  function share(): void {
    // The promise is not awaited; its catch sends a failure to the error reports without telling
    // the member.
    shareLink('Get $25 off Tidera - Track your metabolism', url, writeInvitation(firstName, url)).catch(
      (error: unknown) => sendErrorReport(error, 'ReferralV2 - share()'),
    );
    // Runs right after the share has been started, so the event counts presses and not completed
    // shares.
    report('Referrals - clicked share link');
  }
  return (
    <ScrollingScreenContainer
      contentContainerStyle={styles.centred}
      defaultPadding
      makeContentContainerAtLeastSameHeightAsScrollView>
      <View style={styles.content}>
        <SvgIcon.TideraReferralIcon height={96} width={96} />
        <Title1 accessibilityRole="header" style={styles.text}>
          Invite friends to Tidera
        </Title1>
        <Body color="secondary" style={styles.text}>
          Share your referral link and give friends $25 off their membership. No limit on how many friends you
          can refer.
        </Body>
        <View style={styles.buttons}>
          <TideraButton buttonId="referral.shareButton" onPress={share} title="Send invite" />
          <TideraButton
            buttonId="referral.copyUrlButton"
            onPress={() => void copy()}
            title={isCopied ? 'Copied!' : 'Copy invite link'}
            type="grey"
          />
        </View>
      </View>
    </ScrollingScreenContainer>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center' },
  centred: { justifyContent: 'center' },
  content: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center' },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 16 },
});
