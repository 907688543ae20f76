/*
 * Presets `SearchInput` for prose: several lines, corrections, no icon. The caller's props are
 * spread last and win over the presets, while `textInputStyle` is merged, so the height limit of
 * 100 holds unless it is overridden.
 */
import type { ComponentProps } from 'react';

import { SearchInput } from './SearchInput';

/**
 * Without `clearable` the search input's default applies, so a note has no clear button.
 */
type NoteInputProps = Omit<ComponentProps<typeof SearchInput>, 'clearable' | 'onClear' | 'showIcon'>;

/** A field for a few sentences. The return key ends them. */
export const NoteInput = ({ textInputStyle, ...props }: NoteInputProps) => (
  <SearchInput
    autoCapitalize="sentences"
    autoCorrect
    inputMode="text"
    keyboardType="default"
    multiline
    returnKeyType="done"
    showIcon={false}
    spellCheck
    submitBehavior="blurAndSubmit"
    textInputStyle={[{ maxHeight: 100 }, textInputStyle]}
    {...props}
  />
);
