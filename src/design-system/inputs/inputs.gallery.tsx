/*
 * Shows the text inputs empty, filled, in error, as a password and as a note. Field gives each
 * text input its own state, while the note's text lives in InputsGallery.
 */
import { useState } from 'react';

import { Sample } from '@/design-system/gallery/Sample';

import { NoteInput } from './NoteInput';
import { TideraTextInput } from './TideraTextInput';

function Field(props: Parameters<typeof TideraTextInput>[0]) {
  // Read on the first render only: 'Ann' is a start that typing replaces, and a missing value
  // starts as ''.
  const [text, setText] = useState(props.value ?? '');
  // The state's value and setter follow the spread, or the fixed props.value would undo the
  // typing.
  return <TideraTextInput {...props} onChangeText={setText} value={text} />;
}

export function InputsGallery() {
  const [note, setNote] = useState('');
  return (
    <>
      <Sample name="empty, filled, with an error">
        <Field accessibilityLabel="Email" inputId="gallery.email" placeholder="Email" />
        <Field accessibilityLabel="Name" value="Ann" />
        <Field accessibilityLabel="Weight" hasError value="9999" />
      </Sample>
      <Sample name="a password">
        <Field
          accessibilityLabel="Password"
          inputId="gallery.password"
          textContentType="password"
          value="sample-password"
        />
      </Sample>
      <Sample name="a note">
        <NoteInput accessibilityLabel="Note" onChangeText={setNote} placeholder="Add a note" value={note} />
      </Sample>
    </>
  );
}
