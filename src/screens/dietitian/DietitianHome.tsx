/*
 * Shows the member's dietitian, when there is one, with links to the partner's dashboard and to
 * the article on revoking access. The support link and the partner's mark stand below in either
 * case. The member's data is fetched again whenever the screen gets focus, so a change made
 * elsewhere can appear on return. The links share one helper, which opens the browser and reports
 * a failure.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';

import { openWebUrlInBrowser } from '@/components/web-page/openWebUrlInBrowser';
import { HELP_CENTER_URL } from '@/constants/environment';
import { DIETITIAN_DASHBOARD_URL } from '@/constants/outsidePages';
import type { Me } from '@/data/user/getMe';
import { useMe } from '@/data/user/useMe';
import { useRefetchMe } from '@/data/user/useRefetchMe';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { BulletAndText } from '@/design-system/layout/BulletAndText';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title3 } from '@/design-system/typography/Title3';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { PoweredBySeasonHealth } from './_components/PoweredBySeasonHealth';

/**
 * Both paths bring their own leading slash, so HELP_CENTER_URL has to end without one.
 */
const SUPPORT = `${HELP_CENTER_URL}/category/season-health`;
const REVOKE = `${HELP_CENTER_URL}/article/revoke-dietitian-access`;

/**
 * The function it returns starts the opening and comes back at once. A rejected promise ends in an
 * error report instead of going unhandled, so callers have nothing to await or catch.
 */
function useOpenPage() {
  const theme = useTheme();
  return (url: string) =>
    void openWebUrlInBrowser(url, theme).catch((error) => sendErrorReport(error, 'DietitianHome'));
}

/**
 * The type rules out a missing dietitian, so the caller has to check first, as DietitianHome does.
 */
function DietitianAssigned({ dietitian }: { dietitian: NonNullable<Me['dietitian']> }) {
  const styles = createStyles(useTheme());
  const open = useOpenPage();
  return (
    <View style={styles.assigned}>
      <View>
        <Subhead color="tertiary">My Dietitian</Subhead>
        <Title3>{`${dietitian.firstName} ${dietitian.lastName}`}</Title3>
      </View>
      <View style={styles.list}>
        <Body>{"Visit Season Health's dashboard below to:"}</Body>
        <BulletAndText style={styles.bullet} text="Manage appointments" />
        <BulletAndText style={styles.bullet} text="Chat with your dietitian" />
        <BulletAndText style={styles.bullet} text="Make changes to your Season Health account" />
      </View>
      <TideraButton
        buttonId="dietitian-assigned.open-dietitian-provider-dashboard-button"
        onPress={() => {
          posthogCapture('Dietitian Assigned - Season Health Dashboard Opened');
          open(DIETITIAN_DASHBOARD_URL);
        }}
        size="medium"
        title="Visit the Season Health dashboard"
      />
      <View style={styles.centred}>
        <InlineTextButton
          buttonId="dietitian-assigned.revoke-access-button"
          label="Revoke my dietitian's access"
          onPress={() => {
            // The press itself revokes nothing. It records the tap and opens the help article.
            posthogCapture('Dietitian Assigned - User clicked Revoke Access button');
            open(REVOKE);
          }}
        />
      </View>
    </View>
  );
}

/** Who the member's dietitian is, and the way to them. The partner runs everything else. */
export function DietitianHome() {
  const styles = createStyles(useTheme());
  // Undefined as long as there is no member yet. That case looks the same as a member without a
  // dietitian: the upper part is left out and the rest of the screen still shows.
  const dietitian = useMe().me?.dietitian;
  const refetchMe = useRefetchMe();
  const open = useOpenPage();
  useNewScreenHeaderStyle('Dietitian');
  // The effect would run after every render if its callback were new each time, hence useCallback.
  // The void matters too: a focus effect may return only a cleanup function or nothing, and
  // refetchMe's result is neither.
  useFocusEffect(useCallback(() => void refetchMe(), [refetchMe]));
  return (
    <ScrollingScreenContainer defaultPadding>
      <View style={styles.screen}>
        {dietitian && <DietitianAssigned dietitian={dietitian} />}
        <View style={styles.centred}>
          <InlineTextButton
            buttonId="DietitianHome.supportAndFAQ"
            label="Support & FAQs"
            onPress={() => {
              // Since open does not wait for the browser, the event on the next line is recorded
              // straight away, even if the opening fails later.
              open(SUPPORT);
              posthogCapture('Dietitian Home - Support & FAQs button pressed');
            }}
          />
        </View>
        <PoweredBySeasonHealth />
      </View>
    </ScrollingScreenContainer>
  );
}

/**
 * Both components call this with the current theme, so the gaps follow the theme's spacing.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { gap: spacing.l },
  assigned: { gap: spacing.l },
  list: { gap: spacing.xs },
  bullet: { marginLeft: spacing.s },
  centred: { alignItems: 'center' },
}));
