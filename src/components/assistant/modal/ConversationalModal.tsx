/*
 * Keeps the assistant's window mounted above the app and slides it in and out as the store's
 * isModalVisible changes. One shared value drives both the backdrop and the sheet, and the window
 * is taken out of layout only after the closing animation has ended. Inside the sheet, panes are
 * mounted when first shown and afterwards merely hidden. Visibility is passed down to them, so
 * that a pane knows when it is out of sight even though it still exists.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { InboxPane, type InboxPaneProps } from '@/components/assistant/inbox/InboxPane';
import { TideraGuideSettingsModal } from '@/components/assistant/settings/TideraGuideSettingsModal';
import { hideHistory, useHistoryView } from '@/components/assistant/useHistoryView';
import { Layout } from '@/constants/Layout';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraToastInstance } from '@/design-system/toast/TideraToastInstance';
import { LowerEdgeProvider } from '@/navigation/core/lowerEdge';
import { onBackPress } from '@/platform/backPress';

import { QuorviPane } from './QuorviPane';
import { useModalContainerState } from './useModalContainerState';

const MOVE = { duration: 300, easing: Easing.out(Easing.cubic) };

/** Brings the window in and out. It leaves the screen only when it has gone. */
function usePresence(isVisible: boolean) {
  // Lags behind isVisible on the way out: it stays true while the window slides away and turns
  // false when the animation has finished.
  const [isDrawn, setIsDrawn] = useState(isVisible);
  // Set during render rather than in an effect, so that the window is already laid out when the
  // opening animation begins.
  if (isVisible && !isDrawn) setIsDrawn(true);
  const presence = useSharedValue(0);
  useEffect(() => {
    // Runs on the UI thread when the animation stops. If the member reopens the window halfway
    // through closing, the new animation cancels the old one, hasEnded is false and the window
    // stays drawn.
    const end = (hasEnded?: boolean) => {
      'worklet';
      // React state cannot be set from the UI thread, so the call is handed over to the React
      // Native thread.
      if (hasEnded && !isVisible) scheduleOnRN(setIsDrawn, false);
    };
    presence.set(withTiming(isVisible ? 1 : 0, MOVE, end));
  }, [isVisible, presence]);
  const backdrop = useAnimatedStyle(() => ({ opacity: presence.get() }));
  // At presence 0 the sheet sits a full screen height below its place, at 1 it is in place. On a
  // screen 800 high, a presence of 0.25 gives a shift of 600.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - presence.get()) * Layout.screen.height }],
  }));
  return { isDrawn, backdrop, slide };
}

/**
 * Must stay outside the components: the history wrapper would be a new component type on each
 * render if it were created inside Panes, and React would remount it and lose its state.
 */
const PANES = {
  quorvi: QuorviPane,
  history: (props: InboxPaneProps) => <InboxPane {...props} history={{ onClose: hideHistory }} />,
  inbox: InboxPane,
};
/**
 * Fixes the order in which panes are rendered, whichever was opened first.
 */
const PANE_NAMES = ['quorvi', 'history', 'inbox'] as const;

/** The present chat, the earlier ones or the inbox. What was opened stays as it was left. */
function Panes({ isVisible, ...props }: InboxPaneProps) {
  const styles = createStyles(useTheme());
  const mode = useAssistantStore((store) => store.modalMode);
  const showsHistory = useHistoryView((view) => view.isShown);
  // The history flag counts only in quorvi mode. In inbox mode the inbox is shown even if the flag
  // is still set.
  const current = mode === 'quorvi' && showsHistory ? 'history' : mode;
  // Names are added and never removed. Going from the chat to the inbox gives ['quorvi', 'inbox']:
  // both stay mounted, and the chat is hidden with its state intact.
  const [opened, setOpened] = useState<readonly string[]>([current]);
  if (!opened.includes(current)) setOpened([...opened, current]);
  return PANE_NAMES.filter((name) => opened.includes(name)).map((name) => {
    const Pane = PANES[name];
    const isCurrent = name === current;
    return (
      <View key={name} style={[styles.pane, !isCurrent && styles.hidden]}>
        <Pane {...props} isVisible={isVisible && isCurrent} />
      </View>
    );
  });
}

/**
 * The assistant's window over all screens. It stays in place while it is hidden, so that a chat goes on and nothing
 * that was written in it gets lost.
 */
export function ConversationalModal() {
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const isVisible = useAssistantStore((store) => store.isModalVisible);
  // Read once without a subscription, since only the actions are needed and not a value that
  // changes.
  const { closeModal, closeModalAndReopenAfterReturn } = useAssistantStore.getState();
  const { isDrawn, backdrop, slide } = usePresence(isVisible);
  const { containerAnimatedStyle, isMaximized, toggleMaximize } = useModalContainerState();
  const [showsSettings, setShowsSettings] = useState(false);
  const openSettings = useCallback(() => setShowsSettings(true), []);

  useEffect(() => {
    if (!isVisible) return undefined;
    // Listens only while the window is open, and what onBackPress returns serves as the effect's
    // cleanup. The handler returns true to mark the press as handled, so that it closes the window
    // and does not also navigate back.
    return onBackPress(() => {
      closeModal();
      return true;
    });
  }, [closeModal, isVisible]);

  // Closes the window when a pane sends the member to another screen. With a conversation id the
  // store is also told which chat to reopen after the return from that screen; with null the
  // window just closes and the screen name is not used.
  const leaveFor = useCallback(
    (conversationId: string | null, screen: string) => {
      if (conversationId) closeModalAndReopenAfterReturn(conversationId, screen);
      else closeModal();
    },
    [closeModal, closeModalAndReopenAfterReturn],
  );
  return (
    <LowerEdgeProvider>
      <View
        accessibilityViewIsModal
        aria-hidden={!isVisible}
        pointerEvents={isVisible ? 'auto' : 'none'}
        style={[StyleSheet.absoluteFill, !isDrawn && styles.hidden]}
        testID="quorvi.modal">
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdrop]}>
          <Control accessibilityLabel="Close" onPress={closeModal} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, slide]}>
          <Animated.View style={[styles.sheet, containerAnimatedStyle]}>
            <Panes
              isMaximized={isMaximized}
              isVisible={isVisible}
              onLeaveFor={leaveFor}
              onOpenSettings={openSettings}
              onToggleMaximize={toggleMaximize}
            />
          </Animated.View>
        </Animated.View>
        <TideraGuideSettingsModal
          isVisible={isVisible && showsSettings}
          onClose={() => setShowsSettings(false)}
        />
        {isVisible && <TideraToastInstance bottomOffset={bottom + 12} />}
      </View>
    </LowerEdgeProvider>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  hidden: { display: 'none' },
  pane: { flex: 1 },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: {
    backgroundColor: colors.background.primary,
    left: 0,
    overflow: 'hidden',
    position: 'absolute',
    right: 0,
  },
}));
