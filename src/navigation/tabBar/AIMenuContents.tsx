/*
 * Draws the contents of the logging menu: a text field for describing a meal, pills for the other
 * meal entries, and the remaining entries behind a More pill. The entries come from getMenuCards
 * as one flat list, which two filters split between the rows. Sending hands the trimmed text to
 * the save hook, and only a successful save clears the field and closes the menu. Whether the menu
 * is open lives in a shared store; the text and the expanded state live here.
 */
import { memo, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { AnimateHeight } from '@/design-system/layout/AnimateHeight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';

import { ActionPill } from './ActionPill';
import { getMenuCards, type MenuEntry } from './menuCards';
import { useMenuPress } from './useMenuPress';
import { useSaveDescribedMeal } from './useSaveDescribedMeal';
import { useStartMenuEntry } from './useStartMenuEntry';

const isMeal = ({ type }: MenuEntry) => type === 'FOOD_WITH_MACROS';
/** The field takes its place. */
const isDescription = ({ foodLogAddItemsMode }: MenuEntry) => foodLogAddItemsMode === 'aiDescribe';

/**
 * A component of its own because it calls hooks for its entry. Calling them inside the map over
 * entries would break the rules of hooks as soon as the number of entries changed, for instance
 * with the water flag.
 */
function EntryPill({ entry }: { entry: MenuEntry }) {
  const start = useStartMenuEntry();
  const press = useMenuPress(() => start(entry));
  // The entry is spread first, so the buttonId and onPress given here win over fields of the same
  // name.
  return <ActionPill {...entry} buttonId={`LoggingPopupMenu.${entry.id}`} onPress={press} />;
}

/** The menu that begins with a meal in the member's own words. All other ways to log are a touch away. */
export const AIMenuContents = memo(() => {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The flag's value may be undefined, and getMenuCards gets a plain true or false.
  const withWater = Boolean(useFeatureFlag('mobile_water_intake_logging_release_20260715'));
  // Takes out up to two levels of nesting and keeps the order: [[a, [b]], [c]] becomes [a, b, c].
  const entries = getMenuCards(withWater).flat(2);
  const [text, setText] = useState('');
  const [isExpanded, setIsExpanded] = useState(false);
  const isOpen = useLoggingPopupMenuState((state) => state.isOpen);
  // Closing folds the menu, so it opens short the next time. The text is not reset here: a draft
  // outlives closing for as long as this component stays mounted.
  useEffect(() => {
    if (!isOpen) setIsExpanded(false);
  }, [isOpen]);

  const { isSaving, save } = useSaveDescribedMeal();
  // Spaces alone do not count: "  " trims to nothing and the button stays disabled. While a save
  // runs it is disabled too, which keeps a second tap from saving the meal twice.
  const canSend = text.trim() !== '' && !isSaving;
  const send = async () => {
    // A falsy result ends here with text and menu untouched, so the member can try again. The
    // field is not editable during the save, so clearing it afterwards drops no newer typing.
    if (!(await save(text.trim()))) return;
    setText('');
    Keyboard.dismiss();
    // Reads the store at this moment instead of subscribing, since nothing drawn here depends on
    // close.
    useLoggingPopupMenuState.getState().close();
  };
  const pills = (shown: readonly MenuEntry[]) =>
    shown.map((entry) => <EntryPill entry={entry} key={entry.id} />);
  // A meal entry with the mode aiDescribe passes neither filter below: the first rejects it as a
  // description, the second as a meal. It thus gets no pill beside the field.
  return (
    <View style={styles.menu}>
      <View style={styles.header}>
        <FootnoteStrong color="secondary">What did you eat?</FootnoteStrong>
        {isExpanded && (
          <IconOpacityButton
            accessibilityLabel="Show less"
            buttonId="LoggingPopupMenu.ai.collapse"
            hitSlop={8}
            iconProps={{ size: 18 }}
            name="expand-less"
            onPress={() => setIsExpanded(false)}
            style={styles.collapse}
          />
        )}
      </View>
      <View style={styles.inputRow}>
        <BaseTideraTextInput
          accessibilityLabel="Describe your meal"
          editable={!isSaving}
          keyboardAppearance={theme.dark ? 'dark' : 'light'}
          multiline
          onChangeText={setText}
          placeholder="Eggs, toast and a coffee"
          placeholderTextColor={theme.colors.text.tertiary}
          style={styles.input}
          testID="LoggingPopupMenu.ai.description"
          value={text}
        />
        <IconOpacityButton
          accessibilityLabel="Save meal"
          buttonId="LoggingPopupMenu.ai.save"
          containerStyle={!canSend && styles.disabled}
          disabled={!canSend}
          iconProps={{ size: 22, style: styles.sendGlyph }}
          name="arrow-upward"
          onPress={() => void send()}
          style={styles.send}
        />
      </View>
      <View style={styles.dividerRow}>
        <View style={styles.hairline} />
        <Caption2Strong color="tertiary">OR</Caption2Strong>
        <View style={styles.hairline} />
      </View>
      <View style={styles.pills}>
        {pills(entries.filter((entry) => isMeal(entry) && !isDescription(entry)))}
        {!isExpanded && (
          <ActionPill
            buttonId="LoggingPopupMenu.ai.more"
            iconName="more-horiz"
            onPress={() => setIsExpanded(true)}
            title="More"
          />
        )}
      </View>
      <AnimateHeight hide={!isExpanded}>
        <View style={styles.pills}>{pills(entries.filter((entry) => !isMeal(entry)))}</View>
      </AnimateHeight>
    </View>
  );
});

/**
 * Several sizes belong together. The header's minHeight of 28 equals the collapse button's height,
 * so the menu does not jump when that button appears. The field starts at 40, level with the send
 * button, and grows to 60 while flex-end keeps the button at its bottom edge.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  menu: { gap: spacing.sm, padding: spacing.m, width: Layout.screen.width * 0.95 },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 28 },
  collapse: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: 14,
    height: 28,
    justifyContent: 'center',
    width: 28,
  },
  inputRow: { alignItems: 'flex-end', flexDirection: 'row', gap: spacing.s },
  input: {
    backgroundColor: dark ? colors.overlay : colors.background.primary,
    borderRadius: 20,
    color: colors.text.primary,
    flex: 1,
    fontSize: 15,
    maxHeight: 60,
    minHeight: 40,
    minWidth: 0,
    paddingHorizontal: spacing.m,
    paddingVertical: 10,
  },
  send: {
    alignItems: 'center',
    backgroundColor: colors.buttons.filled.background,
    borderRadius: 20,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
  sendGlyph: { color: colors.buttons.filled.text },
  disabled: { opacity: 0.4 },
  dividerRow: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  hairline: { backgroundColor: colors.glassDivider, flex: 1, height: 1 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
}));
