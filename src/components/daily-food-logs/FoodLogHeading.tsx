/*
 * Draws the head of a meal card: a photo if the log has one, then title, time and description. The
 * text column is laid out first and reports its height, which is kept in state and sets the
 * photo's height on the next render. Without a photo nothing is measured.
 */
import { useMemo, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

import { FoodImage } from '@/components/food/FoodImage';
import { addMealTitle } from '@/data/entries/addMealTitle';
import {
  type FoodLogWithFoodItems,
  getDisplayableMealDescription,
} from '@/data/logs/hooks/FoodLogWithFoodItems';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';

const LOWEST_PHOTO = 60;
const HIGHEST_PHOTO = 120;

/** What was eaten when, beside its photo, which is as high as the texts. */
export function FoodLogHeading({ log }: { log: FoodLogWithFoodItems }) {
  const styles = createStyles(useTheme());
  const { entry, timestamp } = log;
  const description = getDisplayableMealDescription(log);

  // Zero until the first layout, so a photo starts at the lowest height and grows once the texts
  // are measured.
  const [textHeight, setTextHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setTextHeight(nativeEvent.layout.height);
  // Texts 84 high give a photo of 84, while 30 gives 60 and 150 gives 120.
  const height = Math.min(Math.max(textHeight, LOWEST_PHOTO), HIGHEST_PHOTO);
  const photo = useMemo(() => [styles.photo, { height }], [height, styles]);
  return (
    <View style={styles.row}>
      {entry.imageKey && (
        <FoodImage contentFit="cover" fullScreenEnabled imageKey={entry.imageKey} style={photo} />
      )}
      <ControlFace onLayout={entry.imageKey ? measure : undefined} style={styles.texts}>
        <Headline>{addMealTitle(entry.title, timestamp)}</Headline>
        <Footnote color="tertiary">{formatDate(timestamp, DEVICE_TIME_FORMAT)}</Footnote>
        {Boolean(description) && <Footnote color="secondary">{description}</Footnote>}
      </ControlFace>
    </View>
  );
}

/**
 * The row aligns to the top so that the texts keep their own height. Stretched, they would be
 * measured at least as high as the photo, which could then not shrink again.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  row: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    gap: spacing.sm,
    paddingBottom: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.sm,
  },
  photo: { borderRadius: borderRadii.md, width: 60 },
  texts: { flex: 1, gap: 3 },
}));
