/*
 * Lets the member choose how the assistant answers, on a sheet with preset cards on top and single
 * settings below. The hook supplies the settings and the functions that change them; cards and
 * lists only call those functions and draw what the hook gives back. The only state kept here is
 * whether the advanced settings are unfolded. Both groups of settings go through the same drawing
 * function, so they look and behave alike.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AssistantSheet } from '@/components/assistant/modal/AssistantSheet';
import { PRESET_DISPLAY_INFO, type Setting } from '@/data/assistant/responseSettings';
import { useTideraGuideSettings } from '@/data/assistant/useTideraGuideSettings';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { PresetCard } from './PresetCard';
import { SettingSelect } from './SettingSelect';

type Labelled = [setting: Setting, label: string];
/**
 * These are always on view, while the advanced ones wait behind the toggle. The order in each list
 * is the order on the sheet.
 */
const QUICK: Labelled[] = [
  ['responseLength', 'Response Length'],
  ['tone', 'Tone'],
  ['adviceLevel', 'Advice Style'],
];
const ADVANCED: Labelled[] = [
  ['motivationStyle', 'Motivation Style'],
  ['explanationStyle', 'Explanation Style'],
  ['languageComplexity', 'Language Complexity'],
  ['formattingStyle', 'Formatting Style'],
];
/**
 * Added after the presets only while the active preset is "custom". It is given no onSelect, so it
 * shows the state of things and a press on it applies nothing.
 */
const CUSTOM = { id: 'custom', icon: '⚙️', label: 'Custom', description: 'Your personalized settings' };

/** How the assistant shall answer: a whole style, or each part of it. */
export function TideraGuideSettingsModal({
  isVisible,
  onClose,
}: {
  isVisible: boolean;
  onClose: () => void;
}) {
  const styles = createStyles(useTheme());
  const { settings, updateSetting, applyPreset, resetSettings } = useTideraGuideSettings(isVisible);
  // Closing the sheet does not reset this. As long as the component stays mounted, the list is
  // still unfolded at the next opening.
  const [showsAdvanced, setShowsAdvanced] = useState(false);
  const { activePreset } = settings;
  // Draws one select for each pair. The setting serves as the React key, as the key into the
  // current settings and as the first argument of the update, so it may stand only once in a list.
  // For example, the pair of 'tone' and 'Tone' shows settings.tone, and a press on an option calls
  // updateSetting with 'tone' and that option's value.
  const drawSettings = (list: Labelled[]) =>
    list.map(([setting, label]) => (
      <SettingSelect
        key={setting}
        label={label}
        onChange={updateSetting}
        setting={setting}
        value={settings[setting]}
      />
    ));
  return (
    <AssistantSheet
      closeId="quorviSettings.close"
      isVisible={isVisible}
      onClose={onClose}
      onShow={() => posthogCapture('Tidera Guide - Settings Opened')}
      patternId="settingsIconGrain"
      title="Quorvi Settings">
      <Callout color="secondary">
        Customize how Quorvi responds to you. Choose a preset or fine-tune individual settings.
      </Callout>
      <Headline accessibilityRole="header">Choose a Style</Headline>
      <View style={styles.grid}>
        {PRESET_DISPLAY_INFO.map((preset) => (
          <PresetCard
            isSelected={preset.id === activePreset}
            key={preset.id}
            onSelect={() => applyPreset(preset.id)}
            preset={preset}
          />
        ))}
        {activePreset === 'custom' && <PresetCard isSelected preset={CUSTOM} />}
      </View>
      <Headline accessibilityRole="header">Quick Settings</Headline>
      {drawSettings(QUICK)}
      <OpacityButton
        accessibilityState={{ expanded: showsAdvanced }}
        buttonId="quorviSettings.advanced"
        onPress={() => setShowsAdvanced(!showsAdvanced)}
        style={styles.toggle}>
        <TideraIcon color="interactiveTint" name={showsAdvanced ? 'expand-less' : 'expand-more'} />
        <Callout color="interactive">{showsAdvanced ? 'Hide' : 'Show'} Advanced Settings</Callout>
      </OpacityButton>
      {showsAdvanced && drawSettings(ADVANCED)}
      <View style={styles.foot}>
        <TideraButton
          buttonId="quorviSettings.reset"
          onPress={resetSettings}
          size="small"
          title="Reset to Defaults"
          type="grey"
        />
      </View>
    </AssistantSheet>
  );
}

/**
 * The cards in the grid ask for 45% of the width and may grow. Two of them fit in a row with the
 * gap between them and a third wraps, so a card left alone in the last row stretches across it.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  toggle: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 44 },
  foot: {
    alignItems: 'flex-end',
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    paddingTop: spacing.m,
  },
}));
