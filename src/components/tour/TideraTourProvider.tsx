/*
 * Draws the walkthrough after the children, so that it lies over them, and hands it the looks of
 * the spotlight and the tooltip. The tooltip itself is drawn by WalkthroughTooltipAdapter, which
 * gets its colours, width and labels from these options.
 */
import type { PropsWithChildren } from 'react';

import { Walkthrough } from '@/components/walkthrough/Walkthrough';
import type { WalkthroughOptions } from '@/components/walkthrough/WalkthroughStepOptions';
import { Layout } from '@/constants/Layout';
import { oncePerTheme } from '@/design-system/theme/oncePerTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { WalkthroughTooltipAdapter } from './WalkthroughTooltipAdapter';

/**
 * Built through oncePerTheme because the colours come from the theme. The width is three quarters
 * of the screen, so 300 on a screen 400 wide.
 */
const getLooks = oncePerTheme(
  ({ colors }) =>
    ({
      spotlightOptions: {
        padding: 12,
        borderRadius: 12,
        clickThrough: true,
        borderColor: colors.primary,
        borderWidth: 2,
      },
      tooltipOptions: {
        tooltipComponent: WalkthroughTooltipAdapter,
        text: { skip: '', previous: '', next: '', finish: '' },
        height: 'auto',
        width: Layout.screen.width * 0.75,
        borderRadius: 16,
        backgroundColor: colors.background.positive,
        offsetCenter: 0,
        offset: 24,
      },
    }) satisfies WalkthroughOptions,
);

/** Shows the tours of the app above all that is in it. */
export const TideraTourProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <Walkthrough {...getLooks(useTheme())} />
  </>
);
