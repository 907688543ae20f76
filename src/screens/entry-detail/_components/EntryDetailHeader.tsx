import type { PropsWithChildren } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { useGetSourceForLogImage } from '@/data/images/useGetSourceForLogImage';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import exercise from '@/images/entry-headers/exercise.jpg';
import note from '@/images/entry-headers/note.jpg';
import sleep from '@/images/entry-headers/sleep.jpg';
import meal from '@/images/poached-egg-with-vegetables.jpg';

import { MIN_HEADER_HEIGHT_EXCLUDING_TOP_INSET } from './MIN_HEADER_HEIGHT_EXCLUDING_TOP_INSET';

const PICTURES: Partial<Record<string, ImageSourcePropType>> = {
  EXERCISE: exercise,
  NOTE: note,
  SLEEP: sleep,
};

/** The app's own picture for logs of that kind. */
const getLocalAsset = (type: string) => (isAnyFoodLogType(type) ? meal : PICTURES[type]);

const USUAL_LINES = 3;
/** What a narrow phone has room for in letters that are easy to read. */
const LETTERS_IN_LINE = 30;
/** A title shrinks to its lines. A very long one gets more of them, or it would be too small to read. */
const linesFor = (title = '') => Math.max(USUAL_LINES, Math.ceil(title.length / LETTERS_IN_LINE));

interface EntryDetailHeaderProps extends PropsWithChildren {
  type: string;
  imageKey?: string | null;
  title?: string;
}

/** What the log is, over its photo or a picture of its kind. Children take the title's place. */
export function EntryDetailHeader({ type, imageKey, title, children }: EntryDetailHeaderProps) {
  const styles = createStyles(useTheme());
  const paddingTop = useHeaderHeightPatched();
  const photo = useGetSourceForLogImage(imageKey, 'timelineOrEntryDetail');
  const picture = photo ?? getLocalAsset(type);
  return (
    <View style={[styles.header, { paddingTop }]}>
      {picture && (
        <Image
          accessibilityIgnoresInvertColors
          resizeMode="cover"
          source={picture}
          style={[StyleSheet.absoluteFill, styles.picture]}
        />
      )}
      {children ?? (
        <View style={styles.title}>
          <LargeTitle
            accessibilityRole="header"
            adjustsFontSizeToFit
            allowFontScaling={false}
            numberOfLines={linesFor(title)}
            style={styles.titleText}>
            {title}
          </LargeTitle>
        </View>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ dark }) => ({
  header: { overflow: 'hidden' },
  picture: { height: '100%', opacity: dark ? 0.5 : 0.15, width: '100%' },
  title: {
    justifyContent: 'flex-end',
    minHeight: MIN_HEADER_HEIGHT_EXCLUDING_TOP_INSET,
    ...pagePadding,
  },
  titleText: { lineHeight: undefined },
}));
