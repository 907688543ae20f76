import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';

interface SelectionButtonProps {
  /** What is chosen, for screen readers: a list has many of these buttons. */
  itemName: string;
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
  itemName,
  isSelected,
  disabled = false,
  onPress,
  buttonId,
  selectedText = 'Selected',
  unselectedText = 'Select',
}: SelectionButtonProps) {
  return (
    <TideraButton
      accessibilityLabel={`${isSelected ? selectedText || 'Selected' : unselectedText} ${itemName}`}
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
