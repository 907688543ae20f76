/*
 * Shows a fixed warning whose words speak of "this screen", so it belongs where flags are
 * overridden.
 */
import { Card } from '@/design-system/cards/Card';
import { Callout } from '@/design-system/typography/Callout';
import { TideraText } from '@/design-system/typography/TideraText';

/**
 * The sentence is a string in braces because JSX would trim its leading space and ignore the line
 * breaks.
 */
export const WarningCard = () => (
  <Card defaultMargin defaultPadding>
    <Callout>
      <TideraText color="negative">WARNING:</TideraText>
      {' This screen allows you to override feature flags. This can expose you to unfinished or no longer supported ' +
        'features.\n\nPlease be mindful of this when submitting bug reports.'}
    </Callout>
  </Card>
);
