import MaterialIcons from '@expo/vector-icons/MaterialIcons';

import type { TideraIconProps } from './TideraIcon';

/** Whether the Material Icons have a glyph of that name; the backend names some. */
export const isValidMaterialIcon = (name: string): name is TideraIconProps['name'] =>
  Object.hasOwn(MaterialIcons.glyphMap, name);
