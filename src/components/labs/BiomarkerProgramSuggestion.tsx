/*
 * Suggests a program for a lab result outside its range, with wording and a destination that
 * depend on whether the member is enrolled. The suggestion brings the result, the program's texts
 * and the enrolment flag. From these the component picks one set of texts, formats the reference
 * range and builds the button's action. Pressing the button records an event and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useNavigateToHabits } from '@/components/programs/useNavigateToHabits';
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import type { ProgramSuggestion } from '@/data/labs/programSuggestions';
import { getProgramIcon } from '@/data/programs/programTypes';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** "10-20 %", "< 90 mg/dL"; nothing without a range. */
function describeLabRange({
  labLowerBound,
  labUpperBound,
  unit,
}: Pick<EnrichedBiomarkerResult, 'labLowerBound' | 'labUpperBound' | 'unit'>): string {
  // Two bounds give "10-20", an upper one alone "< 90" and a lower one alone "> 40". The
  // comparison is with null, not truthiness, so a bound of 0 still counts. With neither bound the
  // result is false.
  const range =
    labLowerBound !== null && labUpperBound !== null
      ? `${labLowerBound}-${labUpperBound}`
      : (labUpperBound !== null && `< ${labUpperBound}`) || (labLowerBound !== null && `> ${labLowerBound}`);
  // Without a unit, "< 90 " would end in a space, which trim removes. The empty string tells the
  // caller to leave out the parentheses.
  return range ? `${range} ${unit ?? ''}`.trim() : '';
}

interface BiomarkerProgramSuggestionProps {
  suggestion: ProgramSuggestion;
  style?: StyleProp<ViewStyle>;
}

/** A result is out of range, and there is a program for that. */
export function BiomarkerProgramSuggestion({
  suggestion: { biomarker, config, isEnrolled },
  style,
}: BiomarkerProgramSuggestionProps) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const navigateToHabits = useNavigateToHabits();
  // The config and its enrolledState offer the same six fields, so one destructuring serves both
  // cases and the layout need not branch for its texts. The program type is not among them and is
  // read from config in either case.
  const { button, closing, event, followUp, leadIn, title } = isEnrolled ? config.enrolledState : config;
  const range = describeLabRange(biomarker);
  // The event is captured before navigating, and its name comes from the chosen set of texts, so
  // enrolled and new members can be recorded under different names.
  const act = () => {
    const { type: biomarkerType, value: biomarkerValue } = biomarker;
    posthogCapture(event, { biomarkerType, biomarkerValue, isEnrolled });
    // The return ends the action here; without it an enrolled member would be sent on to the
    // program selection as well.
    if (isEnrolled) return navigateToHabits('ProgramDetails');
    // Opens a screen nested in the modal's navigator and passes the program type along, so the
    // selection knows which program was recommended.
    navigate('ProgramFlowModal', {
      screen: 'ProgramSelection',
      params: { recommendedProgramType: config.programType },
    });
  };
  // The value is trimmed like the range, because a missing unit would leave a space before the
  // comma. The button id starts with the biomarker's type, so each type gets its own: "x" becomes
  // "xMyDataDetails.primaryAction".
  return (
    <RaisedCard style={[styles.card, style]}>
      <View style={styles.header}>
        <View style={styles.title}>
          <Title3>{title}</Title3>
          {isEnrolled && (
            <View style={styles.badge}>
              <TideraIcon name="check" size={14} style={styles.check} />
              <TideraText color="interactive" fontSize={12} fontWeight="600">
                Currently enrolled
              </TideraText>
            </View>
          )}
        </View>
        <TideraCommunityIcon name={getProgramIcon(config.programType)} size={28} />
      </View>
      <Callout color="secondary">
        {leadIn}{' '}
        <TideraText fontWeight="600">{`${biomarker.value} ${biomarker.unit ?? ''}`.trim()}</TideraText>, which
        is outside the reference range
        {range && (
          <>
            {' '}
            (<TideraText fontWeight="600">{range}</TideraText>)
          </>
        )}
        . {followUp}
      </Callout>
      <Callout color="secondary">{closing}</Callout>
      <Callout color="secondary">Talk to your doctor about this result, too.</Callout>
      <TideraButton
        buttonId={`${biomarker.type}MyDataDetails.primaryAction`}
        onPress={act}
        size="small"
        title={button}
      />
    </RaisedCard>
  );
}

/**
 * In the dark theme the opacity is appended to the colour as text. That works only while
 * green[100] is a six-digit hex colour without an alpha part of its own.
 */
const createStyles = stylesFromTheme(
  ({ borderRadii, colors, dangerouslyUsePaletteColors, dark, spacing }) => ({
    card: {
      backgroundColor: dark
        ? dangerouslyUsePaletteColors.green[100] + HexOpacity.percent15
        : colors.background.positive,
      borderRadius: borderRadii.lgxl,
      gap: spacing.sm,
      padding: spacing.m,
    },
    header: { flexDirection: 'row', gap: spacing.s },
    title: { alignItems: 'flex-start', flex: 1, gap: spacing.xs },
    badge: {
      alignItems: 'center',
      backgroundColor: colors.background.glass,
      borderRadius: borderRadii.lg,
      flexDirection: 'row',
      gap: spacing.xs,
      paddingHorizontal: spacing.s,
    },
    check: { color: colors.text.interactive },
  }),
);
