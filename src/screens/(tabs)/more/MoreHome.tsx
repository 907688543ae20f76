/*
 * Draws a title above one card of rows, which lead to other parts of the app. The hooks at the top
 * decide which optional rows exist and what the inbox badge and the sensor icon show, while the
 * order of the rows is fixed in the markup. Most rows hand the tap to React Navigation; Inbox goes
 * through the assistant store and Help through the support chat. Some rows report the tap to
 * analytics before they move on.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { SensorStatusIcon } from '@/components/sensors/SensorStatusIcon';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { useTideraGuideButtonEnabled } from '@/data/assistant/useTideraGuideButtonEnabled';
import { useUnreadConversationsBadge } from '@/data/messaging/useUnreadConversationsBadge';
import { useMemberGlucoseStatusValues } from '@/data/sensors/useMemberGlucoseStatus';
import { useSensorGlucoseManager } from '@/data/sensors/useSensorGlucoseManager';
import { openHelpScoutBeacon } from '@/data/support-chat/helpScout';
import { useGetMe } from '@/data/user/useGetMe';
import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { Divider } from '@/design-system/layout/Divider';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { performanceMark } from '@/lib/instrumentation/performanceHelper';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { MoreOption } from './_components/MoreOption';

/**
 * The size of 30 equals the height MoreOption gives its icon box. The divider's indent of 62 is a
 * fixed number as well, while the padding and gap of a row come from the theme, so a change to any
 * of these means checking the others.
 */
const Glyph = ({ name }: Pick<TideraIconProps, 'name'>) => <TideraIcon name={name} size={30} />;

/** The way to all that is neither Today nor My Data. */
export function MoreHome() {
  const theme = useTheme();
  const styles = createStyles(theme);
  const navigation = useNavigation();
  // Undefined until the member's data has arrived. The Dietitian row is left out for as long as
  // there is no dietitian, so it can appear after the first render.
  const dietitian = useGetMe().data?.me.dietitian;
  // The flag hides rather than shows: a flag without a value becomes false here, and the Library
  // row stays visible.
  const isLibraryHidden = Boolean(useFeatureFlag('mobile_hide_library_20260402'));
  // Governs the Inbox row alone. The unread count below is read in either case, because hooks may
  // not be called conditionally.
  const isAssistantEnabled = useTideraGuideButtonEnabled();
  const { teamUnreadCount } = useUnreadConversationsBadge();
  // May be missing, hence the optional chaining in the Devices row; refreshing is then undefined.
  const source = useSensorGlucoseManager();
  const { hasActiveGlucose } = useMemberGlucoseStatusValues();

  // A row whose condition fails leaves a falsy child in Separated instead of an element.
  // MoreOption draws no divider of its own, so the lines between rows come from Separated alone.
  return (
    <TideraContentView edges={['top']} style={styles.screen}>
      <LargeTitle accessibilityRole="header" maxFontSizeMultiplier={1} style={styles.title}>
        More
      </LargeTitle>
      <ScrollingScreenContainer>
        <View style={[styles.card, createCommonCardStyles(theme).lightCardSurface]}>
          <Separated SeparatorComponent={RowDivider}>
            <MoreOption
              description="Give friends $25 off their membership"
              icon={<Glyph name="people" />}
              onPress={() => {
                // PostHog tells events apart by their exact name, so even a small rewording starts
                // a new event and splits the counts.
                posthogCapture('Referrals - More screen refer friends clicked');
                // Settings is a navigator with screens of its own, and the screen parameter picks
                // the one to open inside it.
                navigation.navigate('Settings', { screen: 'ReferFriend' });
              }}
              title="Invite friends to Tidera"
            />
            <MoreOption
              description="Manage your app settings and preferences"
              icon={<Glyph name="settings" />}
              onPress={() => {
                // The mark has to come before navigate. Set afterwards, it would leave out the
                // work that navigate does before it returns.
                performanceMark('NAVIGATE_SETTINGS');
                navigation.navigate('Settings', { screen: 'SettingsRoot', params: {} });
              }}
              title="Settings"
            />
            {isAssistantEnabled && (
              <MoreOption
                description="View messages from your Tidera team and Quorvi"
                icon={<Glyph name="forum" />}
                notificationCount={teamUnreadCount}
                onPress={() => {
                  posthogCapture('Inbox - More screen opened');
                  // getState reads the store at the moment of the tap. This call does not
                  // subscribe the screen, so it causes no new renders when the store changes.
                  useAssistantStore.getState().openInbox();
                }}
                title="Inbox"
              />
            )}
            {!isLibraryHidden && (
              <MoreOption
                description="Access articles, recipes, and other resources"
                icon={<Glyph name="local-library" />}
                onPress={() => navigation.navigate('LibraryTab')}
                title="Library"
              />
            )}
            <MoreOption
              description="Watch short how-to videos for the app, your programs, and logging"
              icon={<Glyph name="videocam" />}
              onPress={() => {
                posthogCapture('Video Guides - More screen opened');
                navigation.navigate('VideoGuideResources');
              }}
              testID="more-option-video-guide-resources"
              title="Video Guide Resources"
            />
            <MoreOption
              description="Manage your connected devices, including your Stelo biosensor and other sensors"
              icon={
                <SensorStatusIcon
                  refreshing={source?.showLoading}
                  state={hasActiveGlucose ? 'active' : 'inactive'}
                />
              }
              onPress={() => navigation.navigate('SensorModule')}
              title="Devices"
            />
            <MoreOption
              description="Use Tidera inside Grok, Claude, ChatGPT and other AI apps"
              icon={<Glyph name="extension" />}
              onPress={() => navigation.navigate('Settings', { screen: 'AiAssistants' })}
              title="AI Assistants"
            />
            <MoreOption
              description="Monitor changes in your blood work to optimize your metabolic health"
              icon={<Glyph name="bloodtype" />}
              onPress={() => navigation.navigate('MetabolicPanelHome')}
              title="Labs"
            />
            {dietitian && (
              <MoreOption
                description="Get personalized nutrition advice from a registered dietitian"
                icon={<Glyph name="restaurant" />}
                onPress={() => {
                  posthogCapture('Dietitian - More click');
                  navigation.navigate('DietitianHome');
                }}
                title="Dietitian"
              />
            )}
            <MoreOption
              description="Browse FAQs or contact our support team to get assistance"
              icon={<Glyph name="help" />}
              onPress={() => void openHelpScoutBeacon()}
              title="Help"
            />
          </Separated>
        </View>
      </ScrollingScreenContainer>
    </TideraContentView>
  );
}

/** Begins below the titles. */
const RowDivider = () => <Divider leftIndent={62} />;

/**
 * In the light theme the card is rounded, and the hidden overflow clips the first and last row to
 * its corners; in the dark theme it keeps only its side margins. The shared card surface comes
 * later in the style array and wins wherever both set the same property.
 */
const createStyles = stylesFromTheme(({ borderRadii, dark, spacing }) => ({
  screen: { flex: 1 },
  title: { marginBottom: spacing.sm, marginHorizontal: spacing.l, marginTop: spacing.m },
  card: dark
    ? { marginHorizontal: spacing.s }
    : { borderRadius: borderRadii.lg, marginHorizontal: spacing.s, overflow: 'hidden' },
}));
