import type { ProgramType, SupportedTargetMetricType } from '@/data/gql/enums';
import { getHabitsForProgram, type ProgramDefinition } from '@/data/programs/ProgramDefinition';
import { isExploreProgram } from '@/data/programs/programTypes';
import { createMemberStore } from '@/lib/memberStore';

import { getCachedHabitConfigurations } from '../cachedHabits';
import { RECOMMENDED_TARGET_MAPPING } from '../habitMetrics';
import type { TargetPerMetric } from '../TargetPerMetric';

type Metric = SupportedTargetMetricType;

export interface SecondaryHabit {
  metricType: Metric;
  targetValue: number;
}

interface Recommender {
  name: string;
  title?: string;
}

/** Habits while the member chooses them, before anything is saved. */
export interface HabitsConfigDraft {
  /** In the order in which they were added: it decides their priorities. */
  targets: TargetPerMetric;
  /** The program chosen, or null while only habits change. */
  programType: ProgramType | null;
  recommendedBy?: Recommender;
  originalRecommendations?: TargetPerMetric;
  /** Set by a coach: recommendations that arrive later leave them alone. */
  coachProvidedValues?: TargetPerMetric;
  /** What the member has chosen or dropped. */
  userEditedMetrics: Metric[];
  /** Habits to follow without a ring once the new ones take their place. */
  secondaryHabits?: SecondaryHabit[];
  /** The habits from which she has chosen those. */
  offeredAsSecondary?: readonly Metric[];
}

export interface HabitChangeSummary {
  habitsToRemove: Metric[];
  habitsToAdd: { metric: Metric; value: number }[];
  habitsToUpdate: { metric: Metric; value: number }[];
}

interface ProgramChangeOptions {
  seedHabits?: TargetPerMetric;
  programDefinition?: ProgramDefinition;
  recommendedBy?: Recommender;
  coachProvidedValues?: TargetPerMetric;
}

interface HabitsConfigDraftState {
  _draft: HabitsConfigDraft | null;
  /** The habits that were saved when the change began. */
  _baseline: { targets: TargetPerMetric } | null;
  isSaving: boolean;
  /** Takes the place of a change that is open, as `startHabitEdit` does. */
  startProgramChange: (programType: ProgramType, options?: ProgramChangeOptions) => void;
  startHabitEdit: (options?: { currentHabits?: TargetPerMetric }) => void;
  selectHabit: (metric: Metric, value: number) => void;
  deselectHabit: (metric: Metric) => void;
  keepAsSecondary: (habits: SecondaryHabit[], offered?: readonly Metric[]) => void;
  /** Better recommendations have come: they replace what neither the member nor a coach has set. */
  refreshSeeds: (values: TargetPerMetric) => void;
  resetToRecommendations: () => void;
  /** Closes the change once it is written. What the member has changed meanwhile stays open. */
  saveWith: (write: () => Promise<void>) => Promise<void>;
  reset: () => void;
}

const entriesOf = (targets: TargetPerMetric) =>
  Object.entries(targets).filter((entry): entry is [Metric, number] => typeof entry[1] === 'number');
const touched = ({ userEditedMetrics }: HabitsConfigDraft, metric: Metric) =>
  userEditedMetrics.includes(metric) ? userEditedMetrics : [...userEditedMetrics, metric];

function initialTargets(
  programType: ProgramType,
  { seedHabits, programDefinition }: ProgramChangeOptions,
): TargetPerMetric | undefined {
  if (seedHabits) return seedHabits;
  if (isExploreProgram(programType) || !programDefinition) return undefined;
  const defaults = getHabitsForProgram(programDefinition)
    .filter((metric) => metric in RECOMMENDED_TARGET_MAPPING)
    .map((metric) => [metric, RECOMMENDED_TARGET_MAPPING[metric]]);
  return defaults.length ? Object.fromEntries(defaults) : undefined;
}

/** The one change of habits that is open, if any. */
export const useHabitsConfigDraftStore = createMemberStore<HabitsConfigDraftState>(
  'habitsConfigDraft',
  (set, get) => {
    const edit = (change: (draft: HabitsConfigDraft) => Partial<HabitsConfigDraft>) => {
      const draft = get()._draft;
      if (draft) set({ _draft: { ...draft, ...change(draft) } });
    };
    return {
      _draft: null,
      _baseline: null,
      isSaving: false,
      startProgramChange(programType, options = {}) {
        const { recommendedBy, coachProvidedValues } = options;
        const recommended = initialTargets(programType, options);
        set({
          _baseline: { targets: getCachedHabitConfigurations() },
          _draft: {
            targets: { ...recommended },
            programType,
            recommendedBy,
            coachProvidedValues,
            originalRecommendations: recommended && { ...recommended },
            userEditedMetrics: [],
          },
        });
      },
      startHabitEdit({ currentHabits = getCachedHabitConfigurations() } = {}) {
        set({
          _baseline: { targets: { ...currentHabits } },
          _draft: { targets: { ...currentHabits }, programType: null, userEditedMetrics: [] },
        });
      },
      selectHabit: (metric, value) =>
        edit((draft) => ({
          targets: { ...draft.targets, [metric]: value },
          userEditedMetrics: touched(draft, metric),
          // With a ring of its own it is no longer one of those without.
          secondaryHabits: draft.secondaryHabits?.filter(({ metricType }) => metricType !== metric),
        })),
      deselectHabit: (metric) =>
        edit((draft) => {
          const { [metric]: _, ...targets } = draft.targets;
          return { targets, userEditedMetrics: touched(draft, metric) };
        }),
      keepAsSecondary: (secondaryHabits, offeredAsSecondary) =>
        edit(() => ({ secondaryHabits, offeredAsSecondary })),
      refreshSeeds: (values) =>
        edit(({ targets, originalRecommendations, coachProvidedValues, userEditedMetrics }) => {
          const fresh = Object.fromEntries(
            entriesOf(values).filter(
              ([metric]) =>
                !userEditedMetrics.includes(metric) && typeof coachProvidedValues?.[metric] !== 'number',
            ),
          );
          if (!Object.keys(fresh).length) return {};
          return {
            targets: { ...targets, ...fresh },
            originalRecommendations: { ...originalRecommendations, ...fresh },
          };
        }),
      resetToRecommendations: () =>
        edit(({ originalRecommendations }) =>
          originalRecommendations ? { targets: { ...originalRecommendations } } : {},
        ),
      async saveWith(write) {
        const { _baseline, _draft: written } = get();
        set({ isSaving: true });
        try {
          await write();
        } finally {
          set({ isSaving: false });
        }
        if (get()._draft === written) get().reset();
        else if (written && get()._baseline === _baseline) set({ _baseline: { targets: written.targets } });
      },
      reset: () => set({ _draft: null, _baseline: null }),
    };
  },
);
export const useHabitConfigStore = useHabitsConfigDraftStore;

type State = HabitsConfigDraftState;
// Without a draft each answer is always the same object, or views would be drawn anew without end.
const NO_TARGETS: TargetPerMetric = {};
const NO_HABITS: SecondaryHabit[] = [];

export const selectIsEditing = ({ _draft }: State): boolean => _draft !== null;
/** Whether the member has chosen or dropped a habit since the change began. */
export const selectIsTouched = ({ _draft }: State): boolean => !!_draft?.userEditedMetrics.length;
export const selectPendingProgramType = ({ _draft }: State) => _draft?.programType ?? null;
export const selectSelectedHabits = ({ _draft }: State) => _draft?.targets ?? NO_TARGETS;
export const selectSecondaryHabits = ({ _draft }: State) => _draft?.secondaryHabits ?? NO_HABITS;
export const selectRecommendedHabits = ({ _draft }: State) => _draft?.originalRecommendations ?? NO_TARGETS;
export const selectCoachProvidedValues = ({ _draft }: State) => _draft?.coachProvidedValues ?? NO_TARGETS;
export const selectRecommendedBy = ({ _draft }: State) => _draft?.recommendedBy;

export function selectChangeSummary({ _draft, _baseline }: State): HabitChangeSummary | null {
  if (!_draft) return null;
  const before = _baseline?.targets ?? {};
  const chosen = entriesOf(_draft.targets).map(([metric, value]) => ({ metric, value }));
  return {
    habitsToRemove: entriesOf(before).flatMap(([metric]) => (metric in _draft.targets ? [] : [metric])),
    habitsToAdd: chosen.filter(({ metric }) => !(metric in before)),
    habitsToUpdate: chosen.filter(({ metric, value }) => metric in before && before[metric] !== value),
  };
}

/** Another order of the same habits with the same targets is no change. */
export function selectHasUnsavedChanges(state: State): boolean {
  const changes = state._baseline && selectChangeSummary(state);
  return !!changes && Object.values(changes).some((list) => list.length > 0);
}
