/*
 * Shows the sheets, windows, tooltip and menus as live samples. One state value names the window
 * that is open: a button sets it, each window compares it with its own name, and `close` clears
 * it. The menus keep no state here, and the presses on the sample card and its menu answer with a
 * toast.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { Sample } from '@/design-system/gallery/Sample';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import type { MenuAction } from '@/design-system/menus/MenuAction';
import { TideraContextMenu } from '@/design-system/menus/TideraContextMenu';
import {
  TOOLTIP_POPOVER_FROM_REF_FIX_ANDROID_PROPS,
  TooltipPopover,
} from '@/design-system/menus/TooltipPopover';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';

import { BottomSheetModal } from './BottomSheetModal';
import { BottomSheetModalWithClose } from './BottomSheetModalWithClose';
import { TideraModal } from './TideraModal';

/**
 * Shared by both menu samples. The entries carry no handlers of their own: the card's
 * `ContextMenu` shows the chosen name in a toast, so nothing is really edited or deleted.
 */
const ACTIONS: MenuAction[] = [
  { title: 'Edit', systemIcon: 'pencil' },
  { title: 'Change time', systemIcon: 'clock' },
  { title: 'Copy to today', systemIcon: 'doc.on.doc' },
  { title: 'Delete', systemIcon: 'trash', destructive: true },
];
/**
 * The sentence with its closing space has 76 characters, so 24 copies make 1824, meant to overflow
 * a sheet and set its body scrolling.
 */
const LONG = 'A glucose response is how far and how long your glucose rises after a meal. '.repeat(24);

/**
 * Hides the browser's global `Window` type within this module. Each name also ends a button's id,
 * as in `gallery.long`, so renaming one changes that id.
 */
type Window = 'sheet' | 'long' | 'field' | 'plain' | 'tooltip';

export function SheetsGallery() {
  const { colors } = useTheme();
  // A single value rather than five flags, so two windows can never be asked for at once.
  // Undefined means that none is open.
  const [shown, setShown] = useState<Window>();
  const close = () => setShown(undefined);
  // The tooltip points at this view, which wraps the button, so the ref must sit on a mounted
  // native view by the time 'tooltip' is chosen.
  const anchor = useRef<View>(null);
  // Returns the button and opens nothing until it is pressed. `open('long', 'Long sheet')` gives a
  // button whose press sets `shown` to 'long', which turns `isVisible` true on the second sheet
  // alone.
  const open = (window: Window, title: string) => (
    <TideraButton
      buttonId={`gallery.${window}`}
      onPress={() => setShown(window)}
      size="small"
      title={title}
      type="tinted"
    />
  );
  // The windows stay mounted beside the samples and are switched by their flags. Rendering them
  // only while shown would remove them at once and leave no time for a closing animation.
  return (
    <>
      <Sample name="sheets and windows" row>
        {open('sheet', 'Sheet')}
        {open('long', 'Long sheet')}
        {open('field', 'Sheet with a field')}
        {open('plain', 'Window')}
        <View ref={anchor} {...TOOLTIP_POPOVER_FROM_REF_FIX_ANDROID_PROPS}>
          {open('tooltip', 'Tooltip')}
        </View>
      </Sample>
      <Sample name="menus: on a tap, on a long press of the card" row>
        <TideraContextMenu actions={ACTIONS} buttonId="gallery.menu" />
        <ContextMenu
          actions={ACTIONS}
          onPress={({ nativeEvent }) => nativeEvent.name && Toast.show({ text1: nativeEvent.name })}>
          <PressableCard cardId="gallery.menuCard" onPress={() => Toast.show({ text1: 'Pressed' })}>
            <Callout>Greek yogurt with berries</Callout>
          </PressableCard>
        </ContextMenu>
      </Sample>
      <BottomSheetModalWithClose
        body="Your readings reach the app a few minutes after the sensor has taken them."
        ctaButtonText="Show a toast"
        dismissButtonText="Not now"
        keepOpenOnCtaPress
        modalId="gallery.sheet"
        onClose={close}
        onCtaPress={() => Toast.show({ text1: 'Saved' })}
        subtitle="It takes a minute"
        title="Connect your sensor"
        visible={shown === 'sheet'}
      />
      <BottomSheetModal
        defaultPadding
        isVisible={shown === 'long'}
        onBackdropPress={close}
        onSwipeComplete={close}
        showTopSwipeBar>
        <Body>{LONG}</Body>
      </BottomSheetModal>
      <BottomSheetModalWithClose
        avoidKeyboard
        ctaButtonText="Save"
        modalId="gallery.field"
        onClose={close}
        title="Your weight"
        visible={shown === 'field'}>
        <TideraTextInput accessibilityLabel="Weight" keyboardType="numeric" />
      </BottomSheetModalWithClose>
      <TideraModal
        contentContainerStyle={{ margin: 24, marginTop: 200 }}
        isVisible={shown === 'plain'}
        onBackdropPress={close}>
        <View style={{ backgroundColor: colors.background.primary, borderRadius: 24, padding: 24 }}>
          <Body>A plain window. A press beside it closes it.</Body>
        </View>
      </TideraModal>
      <TooltipPopover
        from={anchor}
        isVisible={shown === 'tooltip'}
        message="Swipe here to see another day."
        onRequestClose={close}
      />
    </>
  );
}
