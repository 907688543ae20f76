/*
 * Passes the looks through useIconLooks. The name and testID are set after them, so the looks
 * cannot replace either.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';

import { type IconLooks, useIconLooks } from './useIconLooks';

export interface TideraIconProps extends IconLooks {
  name: ComponentProps<typeof MaterialIcons>['name'];
  /**
   * Kept out of the looks and handed straight to the glyph.
   */
  testID?: string;
}

/** A glyph of the Material Icons. */
export const TideraIcon = ({ name, testID, ...looks }: TideraIconProps) => (
  <MaterialIcons {...useIconLooks(looks)} name={name} testID={testID} />
);
