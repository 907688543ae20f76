/*
 * Asks for a number of modals in the same moment, to try out how they take turns. The outer
 * component holds which modals are wanted and whether they get a queue provider of their own; the
 * inner one draws the buttons and the modals and writes back through setWanted. Opening sets the
 * entire list to true, and each Close button sets its own entry back to false.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { ModalQueueProvider } from '@/components/modal-queue/ModalQueueProvider';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Switch } from '@/design-system/inputs/Switch';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { XXLTitle } from '@/design-system/typography/XXLTitle';

import { TimeoutModal } from './_components/TimeoutModal';

/**
 * One JSX element renders either component, so both have to accept the same contentContainerStyle,
 * isVisible and children.
 */
const KINDS = { dismissed: TideraModal, timeout: TimeoutModal };

/** Several modals at once, of which the queue shows one after another. */
export function QueuedModalDemo() {
  const styles = createStyles(useTheme());
  const [hasOwnQueue, setHasOwnQueue] = useState(true);
  // Held above the queue on purpose: the switch swaps the element type around Modals, which
  // remounts it. The list of wanted modals outlives that, while the kind chosen inside goes back
  // to 'dismissed'.
  const [wanted, setWanted] = useState([false, false, false]);
  // Fragment adds no context, so with the switch off the modals see whatever surrounds this
  // screen.
  const Queue = hasOwnQueue ? ModalQueueProvider : Fragment;
  return (
    <ScrollingScreenContainer defaultPadding>
      <View style={styles.page}>
        <View style={styles.row}>
          <Body style={styles.fill}>include modal context</Body>
          <Switch
            accessibilityLabel="include modal context"
            onValueChange={setHasOwnQueue}
            value={hasOwnQueue}
          />
        </View>
        <Queue>
          <Modals setWanted={setWanted} wanted={wanted} />
        </Queue>
      </View>
    </ScrollingScreenContainer>
  );
}

interface ModalsProps {
  /** One for each modal. */
  wanted: readonly boolean[];
  /**
   * Takes the whole new list, not a change to one entry.
   */
  setWanted: (wanted: boolean[]) => void;
}

function Modals({ setWanted, wanted }: ModalsProps) {
  const styles = createStyles(useTheme());
  const [kind, setKind] = useState<keyof typeof KINDS>('dismissed');
  const count = wanted.length;
  const Modal = KINDS[kind];
  // Both updates land in one render, so the modals open as the new kind straight away. A change of
  // kind also changes the element type, which mounts the modals afresh in spite of their unchanged
  // keys.
  const open = (next: keyof typeof KINDS) => {
    setKind(next);
    setWanted(wanted.map(() => true));
  };
  // A new count closes everything, since the list is rebuilt with false throughout: from [true,
  // true, true], Less gives [false, false]. The floor of 0 matters because Array(-1) throws, and
  // fill is needed because map skips the holes of a bare Array(n).
  const setCount = (next: number) => setWanted(Array<boolean>(Math.max(0, next)).fill(false));

  return (
    <>
      <TideraButton
        buttonId="queuedModalDemo.renderModalsButton"
        onPress={() => open('dismissed')}
        title={`Render ${count} Modals with onDismiss handler`}
      />
      <Callout color="secondary">
        {
          "By default the `TideraModal` Component registers it's onDismiss handler which is used to pop the modal off the queue and render the next"
        }
      </Callout>
      <TideraButton
        buttonId="queuedModalDemo.renderModalsButton-timeout"
        onPress={() => open('timeout')}
        title={`Render ${count} Modals w/ timeout`}
      />
      <Callout color="secondary">
        If the `useModalQueue` hook is used without passing the onDismiss callback then a simple timeout is
        used `1200 ms`
      </Callout>
      <View style={styles.row}>
        <TideraButton
          buttonId="queuedModalDemo.lessModalsButton"
          containerStyle={styles.fill}
          onPress={() => setCount(count - 1)}
          title="Less"
        />
        <TideraButton
          buttonId="queuedModalDemo.moreModalsButton"
          containerStyle={styles.fill}
          onPress={() => setCount(count + 1)}
          title="More"
        />
      </View>
      {wanted.map((isVisible, index) => (
        <Modal contentContainerStyle={styles.modal} isVisible={isVisible} key={index}>
          <XXLTitle>{`Modal #${index}`}</XXLTitle>
          <TideraButton
            buttonId="queuedModalDemo.closeModalButton"
            onPress={() => setWanted(wanted.with(index, false))}
            title="Close"
          />
        </Modal>
      ))}
    </>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  page: { gap: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  fill: { flex: 1 },
  modal: {
    alignItems: 'center',
    backgroundColor: colors.background.primary,
    flex: 1,
    gap: spacing.l,
    justifyContent: 'center',
  },
}));
