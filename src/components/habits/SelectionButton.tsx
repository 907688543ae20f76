import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';

interface SelectionButtonProps {
  isSelected: boolean;
  disabled?: boolean;
  onPress?: () => void;
  buttonId: string;
  /** Empty, the button shows only its tick. */
  selectedText?: string;
  unselectedText?: string;
}

/** Takes something into a choice, or out of it. */
export function SelectionButton({
  isSelected,
  disabled = false,
  onPress,
  buttonId,
  selectedText = 'Selected',
  unselectedText = 'Select',
}: SelectionButtonProps) {
  return (
    <TideraButton
      accessibilityLabel={isSelected ? selectedText || 'Selected' : unselectedText}
      accessibilityState={{ selected: isSelected }}
      buttonId={buttonId}
      disabled={disabled}
      onPress={onPress}
      renderLeftComponent={
        isSelected
          ? ({ style }) => <TideraIcon name="check" size={selectedText ? 16 : 20} style={style} />
          : undefined
      }
      size="small"
      title={isSelected ? selectedText : unselectedText}
      type="tinted"
    />
  );
}
