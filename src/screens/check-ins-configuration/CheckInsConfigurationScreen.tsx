/*
 * Lists the check-ins in two sections, those of the member's program and the rest, each split into
 * groups by category. The init hook loads the shared store, the screen filters its configs, and a
 * pressed card opens the detail screen with only the id, so both screens work on the same entries.
 * Changes made on a card or in the detail screen stay in that store until they are saved or
 * discarded. The guard hook supplies the save bar's state and asks before the member leaves with
 * unsaved changes.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import type { CheckInConfigEntry } from '@/data/check-ins/CheckInConfigEntry';
import { useCheckInConfigInit } from '@/data/check-ins/useCheckInConfigInit';
import { useCheckInConfigStore } from '@/data/check-ins/useCheckInConfigStore';
import { CheckInCategory } from '@/data/gql/enums';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Subhead } from '@/design-system/typography/Subhead';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { CheckInConfigItem } from './_components/CheckInConfigItem';
import { CheckInSuggestionSection } from './_components/CheckInSuggestionSection';
import { NotificationsOffCallout } from './_components/NotificationsOffCallout';
import { SaveBar } from './_components/SaveBar';
import { useCheckInUnsavedChangesGuard } from './_data/useCheckInUnsavedChangesGuard';

/**
 * The order here is the order on screen. A check-in appears only if its category is listed, so a
 * new category needs a row of its own.
 */
const GROUPS = [
  { category: CheckInCategory.Subjective, name: 'Wellness Tracking' },
  { category: CheckInCategory.Reminder, name: 'Reminders' },
  { category: CheckInCategory.Suggestion, name: 'Suggestions' },
];

/**
 * Texts and entries of one section; the caller has already filtered the entries.
 */
interface CheckInSectionProps {
  title: string;
  about: string;
  /**
   * Takes the place of the about text when configs is empty; the title stays in both cases.
   */
  ifEmpty: string;
  configs: readonly CheckInConfigEntry[];
}

/**
 * Draws a title, one line of text and the non-empty groups. With two reminders and one suggestion,
 * for example, it shows "Reminders" with two cards, then "Suggestions" with one, and no "Wellness
 * Tracking" heading.
 */
function CheckInSection({ title, about, ifEmpty, configs }: CheckInSectionProps) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // Gets the whole entry for the analytics event but hands on only its id. The detail screen looks
  // the entry up in the store again, and so sees edits made since this render.
  const open = ({ category, id, name, type }: CheckInConfigEntry) => {
    const facts = { checkInId: id, checkInType: type, checkInCategory: category, checkInName: name };
    posthogCapture('Check In Config - Config Card Pressed', facts);
    navigate('CheckInConfigDetail', { configId: id });
  };
  return (
    <View style={styles.section}>
      <View>
        <Headline accessibilityRole="header">{title}</Headline>
        <Footnote color="tertiary">{configs.length ? about : ifEmpty}</Footnote>
      </View>
      {GROUPS.map(({ category, name }) => {
        // Filtering keeps the order that the entries have in configs, so cards within a group
        // follow the store.
        const group = configs.filter((config) => config.category === category);
        // Without this, a category with no check-ins would leave a bare heading.
        if (!group.length) return null;
        return (
          <View key={category} style={styles.group}>
            <Subhead color="secondary">{name}</Subhead>
            {group.map((config) => (
              <CheckInConfigItem config={config} key={config.id} onConfigurePress={open} />
            ))}
          </View>
        );
      })}
    </View>
  );
}

/** All check-ins that the member can have. */
export function CheckInsConfigurationScreen() {
  useNewScreenHeaderStyle('Configure Check-ins');
  const styles = createStyles(useTheme());
  const { hasError, isInitialized, retry } = useCheckInConfigInit();
  // Subscribes to the store, so a toggle on a card redraws the list. The two filters below are
  // exact opposites, which puts an entry in one section or the other but not in both.
  const { configs } = useCheckInConfigStore();
  // Here the guard keeps its default of asking on leave, since this screen is the one that saves
  // for the detail screen opened from it.
  const { isDirty, isSaving, saveAndLeave } = useCheckInUnsavedChangesGuard({
    analyticsPrefix: 'Check In Config',
  });
  // Checked before isInitialized, so a failed load ends in a notice with a retry and not in an
  // endless spinner.
  if (hasError)
    return (
      <ScreenNotice
        button={{ buttonId: 'checkInsConfig.retry', title: 'Try again', onPress: retry }}
        message="Please try again."
        title="Failed to load check-in configurations"
      />
    );
  // Waits for the load to finish; otherwise both sections would briefly claim that there are no
  // check-ins.
  if (!isInitialized) return <LoadingIndicator />;
  return (
    <View style={styles.screen}>
      <TideraScrollView>
        <TideraContentView style={styles.content}>
          <Footnote color="secondary">
            Configure which check-ins you'd like to receive and how often. All check-ins are enabled by
            default but can be customized to fit your routine.
          </Footnote>
          <NotificationsOffCallout />
          <CheckInSection
            about="These check-ins are recommended for your current program"
            configs={configs.filter(({ isPartOfProgram }) => isPartOfProgram)}
            ifEmpty="No check-ins are currently configured for your program."
            title="Your Program Check-ins"
          />
          <CheckInSection
            about="Additional check-ins you can enable to track more aspects of your health"
            configs={configs.filter(({ isPartOfProgram }) => !isPartOfProgram)}
            ifEmpty="No additional check-ins are currently available."
            title="Other Available Check-ins"
          />
          <CheckInSuggestionSection />
        </TideraContentView>
      </TideraScrollView>
      {isDirty && (
        <SaveBar buttonId="save-checkin-configs" isSaving={isSaving} onPress={() => void saveAndLeave()} />
      )}
    </View>
  );
}

/**
 * Shared by the screen and its sections. The content style spreads the page padding first and then
 * adds the gap between sections.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  content: { ...pagePadding, gap: spacing.l },
  section: { gap: spacing.m },
  group: { gap: spacing.s },
}));
