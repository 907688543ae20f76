/*
 * Wraps the arrow in a button that is announced as a link. It opens nothing by itself: a press
 * does what the caller's onPress does.
 */
import { OpacityButton, type OpacityButtonProps } from '@/design-system/buttons/OpacityButton';
import { useTheme } from '@/design-system/theme/useTheme';

import { drawings } from './drawings';
import { drawnIcon } from './drawnIcon';

/**
 * Made once, outside the component, so that its type stays the same from render to render.
 */
const LeavingArrow = drawnIcon(drawings.leavingArrow);

/** Leads out of the app when it is pressed. */
export const OpenInBrowser = (props: Pick<OpacityButtonProps, 'onPress' | 'style'>) => (
  <OpacityButton
    accessibilityLabel="Open in browser"
    accessibilityRole="link"
    buttonId="openInBrowser"
    {...props}>
    <LeavingArrow fill={useTheme().colors.text.primary} />
  </OpacityButton>
);
