/*
 * Asks for a weight in pounds and hands it to the caller as a number when the button is pressed.
 * The weight on the wheels is worked out in each render: a turned value wins, then the latest
 * reading, then a default. A turn comes back from the picker as text, is formatted and stored, and
 * from then on new readings change the text above the wheels but not the wheels. Saving, closing
 * and the busy state are left to the caller.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { formatWeightForDisplay, formatWeightValue } from '@/data/weight/formatWeight';
import type { WeightReading } from '@/data/weight/useMostRecentWeightData';
import { WEIGHT_DEFAULT_LBS } from '@/data/weight/weightConstants';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import { Title2 } from '@/design-system/typography/Title2';
import { Title3 } from '@/design-system/typography/Title3';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { WeightPicker } from './WeightPicker';

interface WeightCheckInModalRendererProps {
  /**
   * Called by the close button, which is drawn only together with the headline.
   */
  onDismiss?: () => void;
  /** The latest weight that is known. */
  previousValue?: WeightReading;
  /** Gets pounds. */
  onSubmit?: (weight: number) => unknown;
  /**
   * Disables the button while a weight is being saved; the wheels can still be turned.
   */
  isSubmitting: boolean;
  /**
   * Also sets the size of the button: medium below a headline, large without one.
   */
  showHeadline?: boolean;
  submitTitle?: string;
  submitButtonId?: string;
  /**
   * Comes after the form's own button style, so it can replace the width, height or margin.
   */
  submitButtonContainerStyle?: StyleProp<ViewStyle>;
}

/** The form of a weigh-in. It shows the latest weight until the member turns a wheel. */
export function WeightCheckInModalRenderer({
  onDismiss,
  previousValue,
  onSubmit,
  isSubmitting,
  showHeadline = true,
  submitTitle = 'Save',
  submitButtonId = 'WeightCheckIn.submitButton',
  submitButtonContainerStyle,
}: WeightCheckInModalRendererProps) {
  const styles = createStyles(useTheme());
  // Undefined until the first turn. Nothing here clears it, so the choice lasts as long as the
  // form stays mounted.
  const [chosen, setChosen] = useState<string>();
  // Derived and not copied into state, so that a reading which arrives late still shows: 163.1
  // followed by 162.7 puts 162.7 on the wheels. The || sends a reading of 0 to the default as well
  // as a missing one.
  const weight = chosen ?? formatWeightValue(previousValue?.value || WEIGHT_DEFAULT_LBS);
  return (
    <View>
      {showHeadline && (
        <View style={styles.headline}>
          <Title2 accessibilityRole="header">Weigh-In</Title2>
          <CloseButton
            buttonId="WeightCheckIn.dismissButton"
            containerStyle={styles.close}
            onPress={onDismiss}
          />
        </View>
      )}
      <View style={styles.question}>
        {previousValue ? (
          <>
            <Body color="tertiary" style={styles.text}>
              Your last recorded weight:
            </Body>
            <Body color="tertiary" style={styles.text}>
              <Headline color="secondary">
                {formatWeightForDisplay(previousValue.value, previousValue.unit)}
              </Headline>{' '}
              on {formatDate(parseDate(previousValue.date), ABBREV_MONTH_DAY_YEAR_FORMAT)}
            </Body>
          </>
        ) : (
          <Body color="secondary" style={styles.text}>
            This is your first weigh-in with Tidera.
          </Body>
        )}
        <Title3 style={styles.title}>What is your current weight?</Title3>
      </View>
      <WeightPicker
        onValueChange={(value) => setChosen(formatWeightValue(Number(value)))}
        selectedValue={weight}
      />
      <TideraButton
        buttonId={submitButtonId}
        containerStyle={[styles.submit, submitButtonContainerStyle]}
        disabled={isSubmitting}
        onPress={() => void onSubmit?.(Number(weight))}
        size={showHeadline ? 'medium' : 'large'}
        title={submitTitle}
      />
    </View>
  );
}

/**
 * The close button is out of the flow, so the title stays centred over the whole width.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  headline: { alignItems: 'center', justifyContent: 'center', marginBottom: spacing.m, minHeight: 44 },
  close: { position: 'absolute', right: 0 },
  question: { alignItems: 'center', gap: spacing.xs },
  text: { textAlign: 'center' },
  title: { marginTop: spacing.m, textAlign: 'center' },
  submit: { alignSelf: 'center', height: 58, marginTop: spacing.m, width: 178 },
}));
