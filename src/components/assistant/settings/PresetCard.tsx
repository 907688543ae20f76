/*
 * Draws one style of answering as a tile: icon, name and description inside the shared option
 * frame, with a small check in the corner while it is the chosen one. It keeps no state, so the
 * caller decides which tile is selected and what a press does.
 */
import type { PresetInfo } from '@/data/assistant/responseSettings';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Subhead } from '@/design-system/typography/Subhead';
import { TideraText } from '@/design-system/typography/TideraText';

import { SelectableOption } from './SelectableOption';

interface PresetCardProps {
  /**
   * The id may be any string here, so the settings sheet can also pass its own "custom" card
   * beside the listed presets.
   */
  preset: Omit<PresetInfo, 'id'> & { id: string };
  isSelected: boolean;
  onSelect?: () => void;
}

export const PresetCard = ({ preset, isSelected, onSelect }: PresetCardProps) => (
  <SelectableOption
    buttonId={`quorviSettings.preset.${preset.id}`}
    containerStyle={{ flexBasis: '45%', flexGrow: 1 }}
    isSelected={isSelected}
    onPress={onSelect}>
    <TideraText fontSize={20}>{preset.icon}</TideraText>
    <Subhead fontWeight="600">{preset.label}</Subhead>
    <Caption1 color="secondary">{preset.description}</Caption1>
    {isSelected && (
      <TideraIcon
        color="accentTint"
        name="check"
        size={14}
        style={{ position: 'absolute', right: 8, top: 8 }}
      />
    )}
  </SelectableOption>
);
