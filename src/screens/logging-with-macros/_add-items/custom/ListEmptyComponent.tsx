/*
 * Tells the member why the list has no rows, and offers an explanation when nothing has been made
 * yet. The mode words the sentence and also goes into the lookup of the explanation, whose result
 * decides between a web page and a video.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import type { CustomTabMode } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

import { getOnboardingVideoConfigForMode } from '../getOnboardingVideoConfigForMode';
import { ShowOnboardingButton } from '../ShowOnboardingButton';

/**
 * Lower case, because the names stand in the middle of a sentence.
 */
const NAMES: Record<CustomTabMode, string> = { customFoods: 'custom foods', recipes: 'recipes' };

/** Plays the film, or opens the article. */
function useExplain(mode: CustomTabMode) {
  const navigation = useNavigation();
  const showOnboardingVideo = useLoggingWithMacrosState((state) => state.showOnboardingVideo);
  return () => {
    const options = { customFoodsMode: mode };
    // Both kinds live under the 'customFoods' way of adding, so the option has to tell them apart.
    // 'recipes' yields a support article, which opens by its title and url; 'customFoods' yields a
    // film, which the store is asked to show by mode and options.
    const { isSupportArticle, title, url } = getOnboardingVideoConfigForMode('customFoods', options);
    if (isSupportArticle) navigation.navigate('LoggingWithMacrosWebModal', { title, url });
    else showOnboardingVideo('customFoods', options);
  };
}

/** Stands in a list without rows: the search has found none, or there are none yet. */
export function ListEmptyComponent({ mode, hasItems }: { mode: CustomTabMode; hasItems: boolean }) {
  const styles = createStyles(useTheme());
  // Called even when the button is left out, since hooks must run in the same order on each
  // render.
  const explain = useExplain(mode);
  return (
    <View style={styles.box}>
      <Body color="secondary" style={styles.text}>
        {hasItems ? 'No matching search results.' : `You haven't added any ${NAMES[mode]} yet.`}
      </Body>
      {!hasItems && <ShowOnboardingButton mode="customFoods" onPress={explain} type="textButton" />}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  box: { alignItems: 'center', gap: spacing.m, padding: spacing.l },
  text: { textAlign: 'center' },
}));
