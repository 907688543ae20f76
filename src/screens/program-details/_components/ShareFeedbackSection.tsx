/*
 * Asks for feedback with a pair of thumbs and passes the answer on to the ProgramFeedback screen.
 * Nothing is saved here; a press only navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { RatingThumbs } from '@/components/programs/RatingThumbs';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

/**
 * The title is not displayed in this section. It travels in the route parameters, wrapped in a
 * program object, next to the type of feedback that the pressed thumb reports.
 */
export function ShareFeedbackSection({ programTitle }: { programTitle: string }) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  return (
    <View style={styles.section}>
      <Subhead fontWeight="600">SHARE FEEDBACK</Subhead>
      <Body color="secondary">Enjoying programs? Share feedback to help improve the experience.</Body>
      <RatingThumbs
        downButtonId="programFeedbackThumbsDown"
        onPress={(initialFeedbackType) =>
          navigate('ProgramFeedback', { initialFeedbackType, program: { title: programTitle } })
        }
        upButtonId="programFeedbackThumbsUp"
      />
    </View>
  );
}

/**
 * The gap separates the children, while the margins set the section off from its neighbours.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.s, marginBottom: spacing.l, marginTop: spacing.m },
}));
