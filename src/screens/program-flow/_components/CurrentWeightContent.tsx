import { IntakeForm, type IntakeButton } from '@/components/programs/IntakeForm';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { useMostRecentWeightData } from '@/data/weight/useMostRecentWeightData';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Callout } from '@/design-system/typography/Callout';
import { formatDateAgo } from '@/lib/dateHelper/dateTexts';
import { alert } from '@/platform/alert';

interface CurrentWeightContentProps extends IntakeButton {
  /** Pounds. */
  currentWeight?: number;
  onWeightChange: (weight: number) => void;
  /** Without it the question has to be answered. */
  onSkip?: () => void;
}

const centered = { alignSelf: 'center' } as const;

const askBeforeSkipping = (onSkip: () => void) =>
  alert(
    'Skip Weight Entry?',
    'Your current weight is used to provide accurate target values for some habit loops like protein and caloric intake. You can update it later in your program settings.',
    [
      { text: 'Enter Weight', style: 'cancel' },
      { text: 'Skip for Now', onPress: onSkip },
    ],
  );

export function CurrentWeightContent({
  currentWeight,
  onWeightChange,
  onSkip,
  ...button
}: CurrentWeightContentProps) {
  const latest = useMostRecentWeightData();
  return (
    <IntakeForm
      {...button}
      footer={
        onSkip && (
          <InlineTextButton
            buttonId="currentWeight.skip"
            label="Skip for now"
            onPress={() => askBeforeSkipping(onSkip)}
            style={centered}
          />
        )
      }
      question="How much do you currently weigh?">
      <PoundsPicker onWeightChange={onWeightChange} weight={currentWeight} />
      {latest && (
        <Callout color="secondary" style={centered}>
          Last updated {formatDateAgo(latest.date)}
        </Callout>
      )}
    </IntakeForm>
  );
}
