import { use } from 'react';

import type { Theme } from './Theme';
import { ThemeContext } from './ThemeContext';
import { ThemeDark } from './ThemeDark';

/** The theme in use; the dark one where no provider stands above. */
export const useTheme = (): Theme => use(ThemeContext)?.theme ?? ThemeDark;
