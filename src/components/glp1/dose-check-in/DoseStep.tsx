/*
 * Shows the options for the dose and saves the one that is pressed, with no separate button to
 * confirm. Saving, retrying and removing all come from the dose object that the parent passes in,
 * so this step keeps no state of its own. The options, the selected row, the error and the remove
 * button are all read from that object.
 */
import { View } from 'react-native';

import { getOptions } from '@/data/glp1/glp1DoseAnswers';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { alert } from '@/platform/alert';

import { createStepCardStyles } from './createStepCardStyles';
import { DoseOptionRow } from './DoseOptionRow';
import { StepError } from './StepError';
import { StepHeader } from './StepHeader';
import type { useSaveDose } from './useSaveDose';

interface DoseStepProps {
  /**
   * Typed by what the hook returns, so a change to useSaveDose shows up here at compile time. The
   * import is of the type alone; the hook itself is run by the parent.
   */
  dose: ReturnType<typeof useSaveDose>;
  /** The answer is saved, and what follows is not known yet. */
  isWaiting: boolean;
  /** The earlier "yyyy-MM-dd" day that is answered for. */
  retrospectiveDate: string | null;
}

/** Asks what became of the dose. One touch answers. */
export function DoseStep({ dose, isWaiting, retrospectiveDate }: DoseStepProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The press on "Remove dose log" only opens this question. The log is removed when the member
  // confirms, and Cancel leaves it as it is.
  const askToRemove = () =>
    alert('Remove this dose log?', 'The dose will count as not logged.', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Remove', style: 'destructive', onPress: dose.remove },
    ]);
  // Covers the save and also the time after it until the next step is known. Without the second
  // part the member could change or remove the answer while the flow is about to move on.
  const isBusy = dose.isSaving || isWaiting;
  // The date line is shown for an earlier day only. The remove button needs an existing answer,
  // and the error can stand beside it, since a failed change does not take the earlier answer away
  // from the screen.
  return (
    <View style={styles.step}>
      <View>
        <StepHeader title="Dose check-in" />
        {retrospectiveDate && (
          <Footnote color="secondary">
            {`For ${formatDate(parseDate(retrospectiveDate), ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT)}`}
          </Footnote>
        )}
      </View>
      <View accessibilityRole="radiogroup" style={createStepCardStyles(theme).card}>
        <Separated>
          {getOptions(dose.question).map((option) => (
            <DoseOptionRow
              disabled={isBusy}
              key={option.value}
              onPress={() => dose.save(option.value)}
              option={option}
              selected={option.value === dose.selected}
            />
          ))}
        </Separated>
      </View>
      {dose.hasFailed && <StepError buttonId="glp1DoseCheckIn.retryDose" onRetry={dose.retry} />}
      {dose.hasAnswer && (
        <View style={styles.remove}>
          <InlineTextButton
            buttonId="glp1DoseCheckIn.remove"
            color={theme.colors.text.secondary}
            enabled={!isBusy}
            label="Remove dose log"
            onPress={askToRemove}
          />
        </View>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  step: { gap: spacing.m },
  remove: { alignItems: 'center' },
}));
