/*
 * Asks for the current weight in a form that can also offer to skip. The chosen value lives with
 * the caller: the picker reports through onWeightChange and the value comes back as chosen.
 */
import { IntakeForm, type IntakeButton } from '@/components/programs/IntakeForm';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { useLatestWeight } from '@/data/weight/useLatestWeight';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Loaded } from '@/design-system/layout/Loaded';
import { Callout } from '@/design-system/typography/Callout';
import { formatDateAgo } from '@/lib/dateHelper/dateTexts';
import { alert } from '@/platform/alert';

/**
 * The form's own onSubmit is left out and replaced by one that receives the weight.
 */
interface CurrentWeightContentProps extends Omit<IntakeButton, 'onSubmit'> {
  /** What the member has chosen here, in pounds. Until then her latest weight is shown. */
  chosen?: number;
  /** Stands for the weight of a member who has none. Without it she has to choose one. */
  assumed?: number;
  onSubmit: (weight: number) => void;
  onWeightChange: (weight: number) => void;
  /** Without it the question has to be answered. */
  onSkip?: () => void;
}

const centered = { alignSelf: 'center' } as const;

/**
 * Skipping is confirmed first, and onSkip runs only from the second button; the cancel button has
 * no handler.
 */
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
  assumed,
  chosen,
  onWeightChange,
  onSkip,
  onSubmit,
  ...button
}: CurrentWeightContentProps) {
  const latest = useLatestWeight({ isForEntry: true });
  // The member's choice wins, then the latest reading, then the assumed value. With nothing
  // chosen, a reading of 180 and an assumed 150, the picker shows 180.
  const weight = chosen ?? latest.data?.value ?? assumed;
  // Submitting stays blocked while the reading is pending or failed to load, even if an assumed
  // weight is at hand, so that value cannot displace a reading not yet seen. The skip button is in
  // the footer, outside Loaded, and remains available when loading fails.
  return (
    <IntakeForm
      {...button}
      disabled={weight === undefined || latest.isPending || latest.isLoadingError}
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
      onSubmit={() => weight !== undefined && onSubmit(weight)}
      question="How much do you currently weigh?">
      <Loaded failure="Your latest weight could not be loaded" of={latest}>
        {(reading) => (
          <>
            <PoundsPicker onWeightChange={onWeightChange} weight={weight} />
            {reading && (
              <Callout color="secondary" style={centered}>
                Last updated {formatDateAgo(reading.date)}
              </Callout>
            )}
          </>
        )}
      </Loaded>
    </IntakeForm>
  );
}
