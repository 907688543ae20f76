/*
 * Puts a label and an optional description beside a switch. The value, its handler and `disabled`
 * pass straight to the switch, so the caller holds the state and a touch on the text changes
 * nothing. The switch repeats the label for screen readers, as the visible one is a separate text.
 */
import { Switch } from '@/design-system/inputs/Switch';
import { Divider } from '@/design-system/layout/Divider';
import { Callout } from '@/design-system/typography/Callout';

import { RowDescription } from './RowDescription';
import { SettingRowFrame } from './SettingRowFrame';

interface SettingSwitchRowProps {
  label: string;
  description?: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  showSeparator?: boolean;
  disabled?: boolean;
}

/** A setting that is on or off. */
export const SettingSwitchRow = ({
  label,
  description,
  showSeparator = true,
  ...control
}: SettingSwitchRowProps) => (
  <>
    <SettingRowFrame accessories={<Switch accessibilityLabel={label} {...control} />} gap={16}>
      <Callout>{label}</Callout>
      {description && <RowDescription>{description}</RowDescription>}
    </SettingRowFrame>
    {showSeparator && <Divider leftIndent={16} />}
  </>
);
