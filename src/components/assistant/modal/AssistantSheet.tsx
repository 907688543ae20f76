/*
 * Lays a full-height window over the chat, with the emblem, a title and a close button in a fixed
 * head and the children scrolling below. The caller owns the visibility: closing by the button or
 * by the system's request just calls onClose, and the sheet goes when isVisible turns false.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView, ScrollView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { ModalWindow } from '@/platform/ModalWindow';

import { AssistantEmblem } from './AssistantEmblem';

interface AssistantSheetProps {
  isVisible: boolean;
  onClose: () => void;
  onShow?: () => void;
  /**
   * Takes the free width between emblem and close button, which puts the button at the right end.
   */
  title: string;
  /**
   * Becomes the buttonId of the close button, so each sheet can name its own.
   */
  closeId: string;
  /** Of the emblem's grain. */
  patternId: string;
  children: ReactNode;
}

/** A whole screen over the chat, under the assistant's emblem. */
export function AssistantSheet({
  isVisible,
  onClose,
  onShow,
  title,
  closeId,
  patternId,
  children,
}: AssistantSheetProps) {
  const styles = createStyles(useTheme());
  // Added to the paddings so that the head clears the status bar and the last content clears the
  // bottom edge. A top inset of 47 gives a padding of 47 + 12 = 59.
  const { top, bottom } = useSafeAreaInsets();
  // The ScrollView comes from the gesture library, which needs its root view above it. The window
  // has its own root inside, so it does not depend on one outside the modal.
  return (
    <ModalWindow animationType="slide" onRequestClose={onClose} onShow={onShow} visible={isVisible}>
      <GestureHandlerRootView style={styles.window}>
        <View style={[styles.head, { paddingTop: top + 12 }]}>
          <AssistantEmblem patternId={patternId} />
          <Headline accessibilityRole="header" style={styles.title}>
            {title}
          </Headline>
          <GlassCloseButton buttonId={closeId} diameter={40} iconSize={24} onPress={onClose} />
        </View>
        <ScrollView
          contentContainerStyle={[styles.body, { paddingBottom: bottom + 20 }]}
          showsVerticalScrollIndicator={false}>
          {children}
        </ScrollView>
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

/**
 * The body's padding covers all four sides, but the paddingBottom set with the inset is more
 * specific and wins at the bottom.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  window: { backgroundColor: colors.background.primary, flex: 1 },
  head: {
    alignItems: 'center',
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.m,
  },
  title: { flex: 1 },
  body: { gap: spacing.l, padding: spacing.m },
}));
