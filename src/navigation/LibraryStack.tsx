/*
 * Makes the stack that starts at `library` from the `libraryRoutes` table.
 */
import { libraryRoutes } from './libraryRoutes';
import { stackOf } from './stackOf';

export const LibraryStack = stackOf('library', () => libraryRoutes);
