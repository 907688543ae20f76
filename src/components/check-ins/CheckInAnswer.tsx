/*
 * Shows the answer to one check-in as a small chip. An energy rating becomes a row of five faces
 * with the chosen one emphasised. Any other answer becomes a line of text: the medication label if
 * there is one, else words chosen by the type of the check-in. A supplement's name is looked up by
 * its kind first and read from the question only if that fails.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getSupplementDisplayName } from '@/data/check-ins/checkInKinds';
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { getGLP1AnswerLabel } from '@/data/glp1/glp1DoseAnswers';
import { CheckInType } from '@/data/gql/enums';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import { SmileyCheckInResponseIcon } from './SmileyCheckInResponseIcon';

const RATINGS = [1, 2, 3, 4, 5];

/** A supplement that the app does not know by its kind is named in the question. */
function getSupplementLabel({
  questionText,
  subType,
}: Pick<CheckInResponse, 'questionText' | 'subType'>): string {
  const known = getSupplementDisplayName(subType);
  if (known) return known;
  // Tested before the general pattern, so that this name keeps its capitals and hyphen whatever
  // the rest of the question says.
  if (/glp-1 medication/i.test(questionText)) return 'GLP-1 Medication';
  // The shortest match is taken, up to the first "supplement today". Without a match the empty
  // list leaves the name undefined.
  const [, named] = questionText.match(/taken your (.+?) supplement today/i) ?? [];
  // Raises each letter that does not follow another word character: "vitamin d" becomes "Vitamin
  // D". The last fallback covers a missing name as well as one that is blank after trimming.
  return named?.trim().replaceAll(/(?<!\w)\w/g, (letter) => letter.toUpperCase()) || 'Supplement';
}

/**
 * Only weight shows the answer itself. Types without a case of their own, water aside, read
 * "Completed".
 */
function getText(response: CheckInResponse): string {
  if (response.type === CheckInType.Supplement) return getSupplementLabel(response);
  if (response.type === CheckInType.Weight) return `${response.answer} lbs`;
  return response.type === CheckInType.Water ? 'Water' : 'Completed';
}

/** What the member answered, small enough to stand in a card. */
export function CheckInAnswer({
  response,
  style,
}: {
  response: CheckInResponse;
  style?: StyleProp<ViewStyle>;
}) {
  const styles = createStyles(useTheme());
  const { answer, type } = response;
  // The chip is a single element for screen readers and reads as "4 of 5", since the faces alone
  // say nothing there. The answer must be a number to match a rating, as the comparison is strict.
  if (type === CheckInType.Energy)
    return (
      <View accessibilityLabel={`${answer} of 5`} accessible style={[styles.chip, styles.faces, style]}>
        {RATINGS.map((rating) => (
          <View key={rating} style={rating === answer ? styles.face : styles.otherFace}>
            <SmileyCheckInResponseIcon rating={rating} size={rating === answer ? 28 : 22} />
          </View>
        ))}
      </View>
    );
  // Comes before the text by type. With a medication label the check mark is left out as well,
  // because the label already tells what was answered.
  const medicationLabel = getGLP1AnswerLabel(response);
  return (
    <View style={[styles.chip, style]}>
      <Caption1 color="secondary" style={styles.text}>
        {medicationLabel ?? getText(response)}
      </Caption1>
      {type === CheckInType.Supplement && !medicationLabel && (
        <TideraIcon color="primary" name="check-circle" size={20} />
      )}
    </View>
  );
}

/**
 * On a dark theme the glass background sets the chip apart; on a light one a border does.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  chip: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: dark ? colors.background.glass : colors.background.primary,
    borderColor: colors.divider,
    borderRadius: 12,
    borderWidth: dark ? 0 : 1,
    flexDirection: 'row',
    gap: spacing.xs,
    padding: spacing.s,
  },
  faces: { borderRadius: 20, gap: 2, paddingHorizontal: 5, paddingVertical: 3 },
  // The drawing leaves a rim free, so the faces stand closer than their sizes.
  face: { alignItems: 'center', height: 28, justifyContent: 'center', width: 26 },
  otherFace: { alignItems: 'center', height: 20, justifyContent: 'center', opacity: 0.3, width: 20 },
  text: { flexShrink: 1 },
}));
