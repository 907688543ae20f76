/*
 * Holds the title and icon for each way of adding items. The table is keyed by the whole
 * `LogInputMode` type, so a new mode does not compile until it has an entry here.
 */
import type { ComponentType } from 'react';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import type { IconLooks } from '@/design-system/icons/useIconLooks';
import type { LogInputMode } from '@/navigation/core/logInputModes';

interface InputModeConfig {
  title: string;
  IconComponent: ComponentType<IconLooks>;
}

const withGlyph = (title: string, name: TideraIconProps['name']): InputModeConfig => ({
  title,
  // `name` comes after the spread, so the looks passed in cannot replace the glyph.
  IconComponent: (looks) => <TideraIcon {...looks} name={name} />,
});

/** How the ways to add items are shown. */
export const ADD_ITEMS_INPUT_MODE_CONFIGS: Record<LogInputMode, InputModeConfig> = {
  aiDescribe: withGlyph('Describe', 'mic'),
  imageDetect: withGlyph('Photo', 'photo'),
  barcode: {
    title: 'Barcode',
    // Written out because this glyph comes from the other icon set.
    IconComponent: (looks) => <TideraCommunityIcon {...looks} name="barcode-scan" />,
  },
  search: withGlyph('Search', 'search'),
  recent: withGlyph('Recent', 'history'),
  customFoods: withGlyph('Custom', 'menu-book'),
};
