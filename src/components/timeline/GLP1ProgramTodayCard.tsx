/*
 * Draws a fixed card that opens the program's page. It takes no props and has no condition of its
 * own, so whether it appears is up to the parent.
 */
import { GenericCard } from '@/components/entries/GenericCard';
import { useNavigateToHabits } from '@/components/programs/useNavigateToHabits';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** Leads from today's timeline to the member's GLP-1 program. */
export function GLP1ProgramTodayCard() {
  const navigateToHabits = useNavigateToHabits();
  const open = () => {
    // The destination here is a label for analytics, separate from the route name below; renaming
    // one leaves the other as it is.
    posthogCapture('Now - GLP-1 Program Today Card - Tapped', { destination: 'program_details' });
    navigateToHabits('ProgramDetails');
  };
  return (
    <GenericCard
      icon={<TideraCommunityIcon color="interactiveTint" name="needle" size={28} />}
      onPress={open}
      pressableId="entryCard.glp1ProgramToday"
      primaryText="Your program Today"
      secondaryText="Open your GLP-1 hub"
    />
  );
}
