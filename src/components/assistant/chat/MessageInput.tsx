/*
 * Lays out the row under the chat: a settings control on the left and the text input beside it.
 * The control takes one of three forms: a menu that also lists the models, a plain button that
 * opens the settings, or nothing. The menu needs the model selector to be enabled and a complete
 * model choice; the button stands in when only the settings handler is there. The remaining props
 * pass through to `ChatInput`.
 */
import { memo, type ReactNode, useMemo } from 'react';
import { View } from 'react-native';

import type { TideraGuideModel } from '@/data/assistant/useAvailableTideraGuideModels';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import type { MenuAction, MenuEvent } from '@/design-system/menus/MenuAction';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { ChatInput, type ChatInputProps } from './ChatInput';

/**
 * Serves as both the title of the menu entry and the value by which `choose` recognises it, so the
 * two have to stay the same string.
 */
const OPEN_SETTINGS = 'Open Quorvi Settings';

interface ModelChoice {
  selectedModel?: string | null;
  availableModels?: TideraGuideModel[];
  onModelChange?: (id: string) => void;
  isModelSelectorEnabled?: boolean;
}

interface MessageInputProps
  extends ModelChoice, Pick<ChatInputProps, 'draftId' | 'isVisible' | 'onResume' | 'unanswered'> {
  onSendMessage: (text: string) => void;
  placeholder?: string;
  disabled?: boolean;
  /** A reply is being written. */
  isLoading?: boolean;
  authToken: string | null;
  onOpenSettings?: () => void;
  /** Stand before the text. */
  controls?: ReactNode;
}

/**
 * A default written inline as `[]` would be a new array on each render and would make the
 * `useMemo` for the groups run again every time.
 */
const NO_MODELS: TideraGuideModel[] = [];

/** The settings of the assistant, and which model answers. */
function SettingsMenu({
  availableModels = NO_MODELS,
  selectedModel,
  onModelChange,
  onOpenSettings,
}: Omit<ModelChoice, 'isModelSelectorEnabled'> & Pick<MessageInputProps, 'onOpenSettings'>) {
  const styles = createStyles(useTheme());
  const groups = useMemo<MenuAction[]>(() => {
    const open = { title: OPEN_SETTINGS, systemIcon: 'slider.horizontal.3' };
    const models = availableModels.map(({ id, name }) => ({
      id,
      title: name,
      selected: id === selectedModel,
    }));
    // The settings group is left out when there is no handler for it, so the menu then holds the
    // models alone.
    return [
      ...(onOpenSettings ? [{ title: 'Quorvi Settings', inlineChildren: true, actions: [open] }] : []),
      { title: 'Models', inlineChildren: true, actions: models },
    ];
  }, [availableModels, onOpenSettings, selectedModel]);
  // The event carries the title of the entry, not an id, so the name is looked up among the models
  // to find the id to report. This relies on model names being distinct, and different from the
  // settings title. A name that matches no model does nothing.
  const choose = ({ nativeEvent: { name } }: MenuEvent) => {
    if (name === OPEN_SETTINGS) return onOpenSettings?.();
    const model = availableModels.find((available) => available.name === name);
    if (model) onModelChange?.(model.id);
  };
  return (
    <ContextMenu
      accessibilityLabel="Settings and models"
      actions={groups}
      dropdownMenuMode
      hitSlop={8}
      onPress={choose}>
      <View style={styles.settings}>
        <TideraIcon color="secondary" name="tune" size={20} />
      </View>
    </ContextMenu>
  );
}

/** The row below a chat. */
export const MessageInput = memo(function MessageInput({
  onSendMessage,
  placeholder = 'Type a message...',
  disabled = false,
  isLoading = false,
  authToken,
  onOpenSettings,
  controls,
  draftId,
  isVisible,
  onResume,
  unanswered,
  isModelSelectorEnabled = false,
  ...choice
}: MessageInputProps) {
  const styles = createStyles(useTheme());
  const { selectedModel, availableModels, onModelChange } = choice;
  // All of it has to be present: the flag, the handler, a selected model and at least one model to
  // choose from. An empty list has length 0, which counts as false, so the row falls back to the
  // plain settings button.
  const canChooseModel =
    isModelSelectorEnabled && Boolean(onModelChange && selectedModel && availableModels?.length);
  // `ChatInput` gets a single busy state, true while a reply is loading or when the row is
  // disabled.
  return (
    <View style={styles.row}>
      {canChooseModel && <SettingsMenu {...choice} onOpenSettings={onOpenSettings} />}
      {!canChooseModel && onOpenSettings && (
        <IconOpacityButton
          accessibilityLabel="Quorvi settings"
          buttonId="quorvi.settings"
          hitSlop={8}
          iconProps={{ size: 20, style: styles.settingsIcon }}
          name="tune"
          onPress={onOpenSettings}
          style={styles.settings}
        />
      )}
      <ChatInput
        authToken={authToken}
        draftId={draftId}
        isBusy={isLoading || disabled}
        isVisible={isVisible}
        leadingControl={controls}
        onResume={onResume}
        onSendMessage={onSendMessage}
        placeholder={placeholder}
        unanswered={unanswered}
      />
    </View>
  );
});

/**
 * The settings control is 40 by 40 with a radius of 20, hence round. The row aligns its children
 * to the bottom, so the control stays at the foot when the input grows taller.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'flex-end',
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.s,
  },
  settings: {
    alignItems: 'center',
    borderRadius: 20,
    height: 40,
    justifyContent: 'center',
    marginBottom: 4,
    width: 40,
  },
  settingsIcon: { color: colors.text.secondary },
}));
