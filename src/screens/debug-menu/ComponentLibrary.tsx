/*
 * Lists design-system components by name, with a live gallery below the name where an entry has
 * one, and narrows the list by a fuzzy search. The entries and their search index are built once
 * when the module loads; the screen's only state is the query.
 */
import Fuse from 'fuse.js';
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';

import { TideraButtonGallery } from '@/design-system/buttons/TideraButton.gallery';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title1 } from '@/design-system/typography/Title1';
import { Title2 } from '@/design-system/typography/Title2';

import { ButtonGallery } from './_components/ButtonGallery';

interface ComponentLibraryEntry {
  name: string;
  /** Other words that find it. */
  aliases: readonly string[];
  /**
   * Without one, the entry shows up as a heading only.
   */
  gallery?: ComponentType;
}

/**
 * Names double as React keys in the list, so each must be unique. The order here is the order on
 * screen while nothing is searched.
 */
const ENTRIES: readonly ComponentLibraryEntry[] = [
  {
    name: 'Buttons',
    aliases: ['cta', 'action', 'press', 'tap', 'click', 'opacity', 'icon', 'inline'],
    gallery: TideraButtonGallery,
  },
  { name: 'Cards', aliases: ['card', 'panel', 'box'] },
  { name: 'Inputs', aliases: ['forms', 'fields', 'textbox', 'textfield'] },
  { name: 'Typography', aliases: ['text', 'fonts', 'headings', 'labels'] },
  { name: 'Badge', aliases: ['badge', 'alert', 'red', 'label', 'notification'], gallery: ButtonGallery },
];
/**
 * Fuse scores a match from 0, exact, to 1, no likeness at all. 0.3 forgives small typing slips but
 * drops distant matches.
 */
const index = new Fuse(ENTRIES, { keys: ['name', 'aliases'], threshold: 0.3 });

/** The pieces of which screens are made, on the phone at hand. */
export function ComponentLibrary() {
  const styles = createStyles(useTheme());
  const [query, setQuery] = useState('');
  // A query of blanks counts as none and shows all entries. Otherwise Fuse returns the best match
  // first, each wrapped with details of the match, of which only the item is kept: "cta" finds
  // Buttons through its alias.
  const shown = query.trim() ? index.search(query).map(({ item }) => item) : ENTRIES;
  return (
    <TideraScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <Title1 accessibilityRole="header">Component Library</Title1>
      <SearchInput
        accessibilityLabel="Search components"
        onChangeText={setQuery}
        placeholder="Search components..."
        value={query}
      />
      {shown.map(({ name, gallery: Gallery }) => (
        <View key={name} style={styles.section}>
          <Title2 accessibilityRole="header">{name}</Title2>
          {Gallery && <Gallery />}
        </View>
      ))}
    </TideraScrollView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  page: { gap: spacing.l, padding: spacing.m },
  section: { gap: spacing.m },
}));
