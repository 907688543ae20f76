/*
 * Shows the post handed over in the route params, with its controls below. Closing, opening it in
 * the library and going to the settings all lead to recordDismissal, which sends two events and
 * marks the post as viewed. The removal listener covers closing by any gesture or button, while
 * the two actions at the bottom call it themselves before they navigate.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { WHATS_NEW_TOUR } from '@/components/tour/tours';
import { interactionMutations } from '@/data/library/interactionMutations';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { ModalControls } from './_components/ModalControls';
import { StoryShowView } from './_components/StoryShowView';

/** A piece of news over the app. Whichever way it is left, it counts as seen. */
export function WhatsNewModal() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { post } = useRoute<RouteOf<'WhatsNewModal'>>().params;
  const { slug } = post;

  // Stays the same function while the slug does, so the removal listener is not taken off and
  // added again at every render.
  const recordDismissal = useCallback(() => {
    posthogCapture('[whats_new_notification] dismissed', { post_slug: slug });
    posthogCapture('[whats_new_notification] viewed', { post_uuid: slug });
    const { upsertUserLibraryContentInteractionsRecordViewed: markViewed } = interactionMutations;
    void markViewed({ variables: { slug } }).catch(() => {}); // it has been reported
  }, [slug]);
  // addListener returns its own unsubscribe function, and the effect passes that on as its
  // cleanup. Without it an old listener would still report the previous slug.
  useEffect(() => navigation.addListener('beforeRemove', recordDismissal), [navigation, recordDismissal]);
  // A layout effect runs before the screen is painted, so the header does not first appear without
  // its close button.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        // Only goes back; the recording follows from the removal that this causes.
        headerRight: () => <CloseButton buttonId="whats-new-close" onPress={navigation.goBack} />,
      }),
    [navigation],
  );

  // Records first, because navigating to another screen need not remove this one, and then no
  // beforeRemove would fire.
  const openInLibrary = () => {
    posthogCapture('[whats_new_notification] opened in library', { post_slug: slug });
    recordDismissal();
    navigation.navigate('library/story-show', { slug });
  };
  const showSetting = () => {
    recordDismissal();
    const settings = {
      screen: 'SettingsRoot' as const,
      params: { tourKey: WHATS_NEW_TOUR },
    };
    // The params are nested one level for each navigator: MainTabs, MoreTab, Settings,
    // SettingsRoot. With initial set to false the first screen of the More tab stays beneath
    // Settings, so going back leads there.
    navigation.navigate('MainTabs', {
      screen: 'MoreTab',
      params: { screen: 'Settings', params: settings, initial: false },
    });
  };
  return (
    <View style={styles.screen}>
      <StoryShowView story={post} />
      <SeparatorWithoutMargin />
      <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.controls}>
        <ModalControls onNavigate={openInLibrary} setDontShowAgain={showSetting} />
      </SafeAreaView>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  controls: { backgroundColor: colors.background.primary },
}));
