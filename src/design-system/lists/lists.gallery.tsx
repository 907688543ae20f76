/*
 * Puts the list components into labelled samples, so that their looks and gestures can be tried
 * without real data. Pressing a row does nothing, and swiping for edit or delete only closes the
 * row again. The one sample with state is the list to reorder, which keeps its names in their new
 * order after each drop. Small stand-alone pieces, such as a meal's two lines of text, fill the
 * rows.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Held } from '@/design-system/gallery/Held';
import { Sample } from '@/design-system/gallery/Sample';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { BlurSectionHeader } from './BlurSectionHeader';
import { ListItem } from './ListItem';
import { ListItemContentThumbnail } from './ListItemContentThumbnail';
import { ListItemSeparator } from './ListItemSeparator';
import { ListSectionHeader } from './ListSectionHeader';
import { moveRow } from './reorder';
import { ReorderableList } from './ReorderableList';
import { SwipeableEditDeleteRow } from './SwipeableEditDeleteRow';

/**
 * Given to the rows that are to be pressable. The rows without it show how a ListItem looks when
 * there is nothing to press.
 */
const press = () => {};
/**
 * The rows on cards go without `defaultPadding` and take their spacing from here instead.
 */
const ROW = { gap: 12, paddingHorizontal: 16, paddingVertical: 12 };

/**
 * Has no size of its own and fills its parent through `flex: 1`, so it needs a holder with a size.
 * It is a component and not a constant element because it reads the theme with a hook.
 */
const Picture = () => <View style={{ backgroundColor: useTheme().colors.scoreFill4, flex: 1 }} />;

/**
 * Takes the width that the thumbnail leaves. The title stays on one line, so the long one in the
 * held row is cut off and does not make the row taller.
 */
const Meal = ({ title = 'Oatmeal with berries' }) => (
  <View style={{ flex: 1 }}>
    <Headline numberOfLines={1}>{title}</Headline>
    <Footnote color="secondary">8:15 am, 42 g carbs</Footnote>
  </View>
);

/**
 * Owns the order that ReorderableList reports on. A drop from 2 to 0 turns Nutrition, Energy,
 * Sleep into Sleep, Nutrition, Energy, and the rows are built anew from that. The title is also
 * the row's id, so no two names may be the same.
 */
function ReorderableSample() {
  const [names, setNames] = useState(['Nutrition', 'Energy', 'Sleep']);
  return (
    <ReorderableList
      onMove={(from, to) => setNames(moveRow(names, from, to))}
      rows={names.map((title) => ({ id: title, title }))}
    />
  );
}

/**
 * A sample with a horizontal margin of -16 reaches 16 further out on both sides, because its rows
 * bring their own side padding through `defaultPadding`.
 */
export const ListsGallery = () => (
  <>
    <Sample name="rows: at rest, held, one that opens nothing" style={{ gap: 0, marginHorizontal: -16 }}>
      <ListSectionHeader defaultPadding title="Breakfast" />
      <ListItem
        buttonId="gallery.row"
        contentStyle={{ gap: 12 }}
        defaultPadding
        LeftComponent={<ListItemContentThumbnail />}
        onPress={press}>
        <Meal />
      </ListItem>
      <ListItemSeparator />
      <Held>
        <ListItem
          buttonId="gallery.rowHeld"
          contentStyle={{ gap: 12 }}
          defaultPadding
          LeftComponent={
            <ListItemContentThumbnail
              showMultipleThumbnails
              ThumbnailComponent={<Picture />}
              thumbnailSize={48}
            />
          }
          onPress={press}>
          <Meal title="Grilled salmon with lemon, wild rice and two kinds of beans" />
        </ListItem>
      </Held>
      <ListItemSeparator />
      <ListItem defaultPadding>
        <Meal />
      </ListItem>
      <ListSectionHeader defaultPadding title="Lunch" type="card-items" />
      <BlurSectionHeader>
        <Headline>Sticks to the top</Headline>
      </BlurSectionHeader>
    </Sample>
    <Sample name="a row to swipe aside, for editing and deleting" style={{ marginHorizontal: -16 }}>
      <SwipeableEditDeleteRow
        itemName="meal"
        onDeletePress={(row) => row.close()}
        onEditPress={(row) => row.close()}>
        <ListItem defaultPadding>
          <Meal />
        </ListItem>
      </SwipeableEditDeleteRow>
    </Sample>
    <Sample name="rows to drag into an order">
      <ReorderableSample />
    </Sample>
    <Sample name="rows on a card">
      <CardGroup dividerLeftIndent={52}>
        {['Notifications', 'Timeline', 'Units'].map((title) => (
          <ListItem
            buttonId={`gallery.${title}`}
            contentStyle={ROW}
            key={title}
            LeftComponent={<TideraIcon name="settings" />}
            onPress={press}>
            <Body style={{ flex: 1 }}>{title}</Body>
          </ListItem>
        ))}
      </CardGroup>
    </Sample>
    <Sample name="rows on a card without a frame">
      <CardGroup glassBorder={false}>
        <ListItem contentStyle={ROW}>
          <Body>Oatmeal</Body>
        </ListItem>
        <ListItem contentStyle={ROW}>
          <Body>Berries</Body>
        </ListItem>
      </CardGroup>
    </Sample>
  </>
);
