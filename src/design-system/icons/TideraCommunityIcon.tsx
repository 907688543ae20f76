/*
 * Passes the looks through useIconLooks and sets the name after them, so that the looks cannot
 * replace it.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';

import { type IconLooks, useIconLooks } from './useIconLooks';

export interface TideraCommunityIconProps extends IconLooks {
  /**
   * The type comes from the glyph set itself, so a name it lacks does not compile.
   */
  name: ComponentProps<typeof MaterialCommunityIcons>['name'];
}

/** A glyph of the Material Community Icons. */
export const TideraCommunityIcon = ({ name, ...looks }: TideraCommunityIconProps) => (
  <MaterialCommunityIcons {...useIconLooks(looks)} name={name} />
);
