/*
 * Draws the two thumbs for a slug and stores the member's choice. What is lit comes from the
 * interaction map of the library context, not from local state, so a press shows once the mutation
 * has changed that data.
 */
import { View } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { lightHaptic } from '@/lib/haptics';

import { toolbarStyles } from './toolbarStyles';
import { useLibraryContext } from './useLibraryContext';

/**
 * The values are the ratings as they are stored. Down is 0, so a rating must not be tested for
 * truthiness.
 */
const THUMBS = [
  { value: 1, name: 'up', label: 'Thumbs up', on: 'thumb-up', off: 'thumb-up-outline' },
  { value: 0, name: 'down', label: 'Thumbs down', on: 'thumb-down', off: 'thumb-down-outline' },
] as const;

/** Whether the member likes a piece of content. A second press takes it back. */
export function Thumbs({ slug }: { slug: string }) {
  const {
    libraryMap,
    removeUserLibraryContentInteractionsRecordRating: remove,
    upsertUserLibraryContentInteractionsRecordRating: rate,
  } = useLibraryContext();
  // Undefined when the member has no record for this slug; then neither thumb is on.
  const rating = libraryMap[slug]?.rating;
  return (
    <View style={toolbarStyles.row}>
      {THUMBS.map(({ label, name, off, on, value }) => {
        // Strict equality keeps a missing rating apart from 0, which means thumbs down.
        const isOn = rating === value;
        return (
          <PressableWithHighlight
            accessibilityLabel={label}
            accessibilityState={{ selected: isOn }}
            key={name}
            onPress={() => {
              lightHaptic();
              // Pressing the lit thumb removes the rating, while pressing the other one overwrites
              // it. With a rating of 1, up removes it and down writes 0.
              const write = isOn
                ? remove({ variables: { slug } })
                : rate({ variables: { slug, rating: value } });
              void write.catch(() => {}); // it has been reported, and the thumb is back as it was
            }}
            pressableId={`Thumbs - thumb ${name} - ${slug}`}
            style={toolbarStyles.control}>
            <TideraCommunityIcon
              color={isOn ? 'interactiveTint' : 'primary'}
              name={isOn ? on : off}
              size={24}
            />
          </PressableWithHighlight>
        );
      })}
    </View>
  );
}
