/*
 * Shows BackendErrors with both shapes an error can take: an object with a message and a plain
 * string.
 */
import { Sample } from '@/design-system/gallery/Sample';

import { BackendErrors } from './BackendErrors';

const ERRORS = [{ message: 'Incorrect username or password.' }, 'Network error'];

export const BackendErrorsGallery = () => (
  <Sample name="two errors">
    <BackendErrors backendErrors={ERRORS} />
  </Sample>
);
