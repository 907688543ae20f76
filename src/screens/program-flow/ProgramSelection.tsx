/*
 * Lists the loaded programs as cards, keeps one selected and hands it to the flow router when the
 * member presses Next. The first selection is made during render, from the recommendation or the
 * current program, and a press on a card replaces it. A route parameter can start the flow without
 * a press. Definitions, recommendation and active program come from separate hooks and may arrive
 * in different orders, so the code has to cope with each being absent for a while.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { FlowFooter } from '@/components/programs/FlowFooter';
import { MarketingEvent, ProgramType } from '@/data/gql/enums';
import { trackMarketingEvent } from '@/data/marketing/trackMarketingEvent';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { useProgramDefinitions } from '@/data/programs/useProgramDefinitions';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { RouteOf } from '@/navigation/core/routes';
import { RefreshControl } from '@/platform/refresh-control/RefreshControl';

import { ProgramOptionCard } from './_components/ProgramOptionCard';
import { useFlowHeader } from './_data/useFlowHeader';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';
import { useProgramRecommendation } from './_data/useProgramRecommendation';

/** The programs on offer. The choice of one starts its set-up. */
export function ProgramSelection() {
  useFlowHeader('Select Your Program', 'goalSelection.close');
  const styles = createStyles(useTheme());
  const { startFlow } = useProgramFlowRouter();
  const { data: definitions, isLoading, error, refetch } = useProgramDefinitions();
  const { programType: recommendedType, ...recommendation } = useProgramRecommendation();
  const { data: active, isFetched } = useActiveProgram();
  // ExploreMetabolism stands in for a member without an active program, but also while that query
  // has no data yet. The preselection below therefore waits for isFetched before it uses this
  // value.
  const currentType = active?.programType ?? ProgramType.ExploreMetabolism;

  const [selectedType, setSelectedType] = useState<ProgramType>();
  // A recommended type counts only if it is among the loaded definitions. Otherwise this is falsy
  // and the current program is preselected instead.
  const offered = definitions.some(({ programType }) => programType === recommendedType) && recommendedType;
  // What is known first decides, and later news do not move the choice.
  if (!selectedType && definitions.length && (offered || isFetched)) setSelectedType(offered || currentType);
  // Undefined until something is selected, and also when the selected type is not on offer, for
  // example a current program missing from the list. Then no card is marked.
  const selected = definitions.find(({ programType }) => programType === selectedType);

  const { startProgramFlow } = useRoute<RouteOf<'ProgramSelection'>>().params ?? {};
  // A ref, because the mark has to outlast renders without causing one.
  const hasStarted = useRef(false);
  // The effect has no dependency list and runs after every render, so the ref alone keeps the flow
  // from being started repeatedly.
  useEffect(() => {
    if (!startProgramFlow || hasStarted.current) return;
    // Set before startFlow, so a render that the start brings about finds the mark in place.
    hasStarted.current = true;
    startFlow({ programType: startProgramFlow });
  });

  const start = () => {
    // The Next button stays pressable without a selection; the press then does nothing.
    if (!selected) return;
    // Not awaited: a failed tracking call is reported, and the flow starts all the same.
    trackMarketingEvent({
      event: MarketingEvent.ProgramSelected,
      properties: { program: selected.id },
    }).catch((cause: unknown) => sendErrorReport(cause, 'ProgramSelection.trackMarketingEvent'));
    // The remaining fields of the recommendation travel along with the type that was selected.
    startFlow({ programType: selected.programType, ...recommendation });
  };
  // The notice needs both an error and an empty list, so a failed refresh leaves programs that are
  // already there on screen.
  return (
    <View style={styles.screen}>
      <TideraScrollView
        contentContainerStyle={styles.list}
        refreshControl={<RefreshControl onRefresh={() => void refetch()} refreshing={isLoading} />}>
        {error && !definitions.length && (
          <ScreenNotice
            button={{ buttonId: 'goalSelection.retry', title: 'Try again', onPress: () => void refetch() }}
            message="Check your connection and try again."
            title="The programs could not be loaded"
          />
        )}
        {definitions.map((option) => (
          <ProgramOptionCard
            isCurrentProgram={option.programType === currentType}
            isRecommendedProgram={option.programType === recommendedType}
            isSelected={option === selected}
            key={option.id}
            onSelect={() => setSelectedType(option.programType)}
            option={option}
          />
        ))}
      </TideraScrollView>
      <FlowFooter buttonId="goal.saveSelection" onPress={start} title="Next" />
    </View>
  );
}

/**
 * The screen fills the height, which leaves the scroll view the room above the footer.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  list: { ...pagePadding, gap: spacing.sm },
}));
