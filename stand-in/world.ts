import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import type { StoredConversation } from './assistant/StoredConversation';
import type { FollowedProgram } from './sample/FollowedProgram';
import type { Reading } from './sample/glucoseCurve';
import type { HabitPeriod } from './sample/HabitPeriod';
import type { LogRecord } from './sample/logRecord';
import type { MealEffect } from './sample/mealEffect';
import type { OwnFoods } from './sample/ownFoods';
import type { SensorChoice } from './sample/SensorChoice';
import type {
  CheckInGetResponsesResult,
  Demographics,
  HealthHistoryGoalsProfile,
  OnboardingTaskInputStatus,
  OnboardingTaskType,
  Glp1ProgramProfile,
  SetCheckInConfigurationInput,
  UserLibraryContentInteraction,
  UserRecommendationStatus,
} from './types';

/** What the app has written about a member's days. It joins the sample days, or takes the place of what stands there. */
export interface Diary {
  logs: Record<string, LogRecord>;
  /** What was eaten stays so, also when its log is changed or deleted. */
  meals: MealEffect[];
  /** The times at which a log came, changed or went, and when the app did that. */
  changes: { time: number; at: number }[];
  zoneEnds: Record<string, number>;
  /** The sensor and its account, once the app has changed them. */
  sensor?: SensorChoice;
  kitOrderedAt?: number;
  /** Readings given by command, and those that came from the member's phone. */
  readings: Reading[];
  /** What the member's phone has measured, oldest first. */
  steps: Reading[];
  heartRate: Reading[];
  exclusions: { id: string; startTime: number; endTime: number }[];
  /** Ids of anomalies and exclusions. */
  dismissed: string[];
  /** When the insight about a log, for which the app has asked, will be there. */
  askedInsights: Record<string, number>;
  /** When the member first opened an insight, by its id. */
  openedInsights: Record<string, number>;
  /** All of them, once the member has changed any. */
  ownFoods?: OwnFoods;
  /** What was done with the library's content, by its slug. */
  library?: Record<string, UserLibraryContentInteraction>;
  /** The recipes and articles that are kept as favourites, by their uuids. */
  favoriteContent?: string[];
  /** Set-up tasks that are done or left for later. */
  tasks?: Partial<Record<OnboardingTaskType, OnboardingTaskInputStatus>>;
  /** All that were ever followed, once the member has changed any. */
  habits?: HabitPeriod[];
  /** Pounds by day. */
  weights: Record<string, number>;
  /** In inches. */
  height?: { time: number; value: number };
  /** Newest last; what the sample member followed before counts as long as there is none. */
  programs: FollowedProgram[];
  demographics: Partial<Demographics>;
  healthProfile?: HealthHistoryGoalsProfile;
  /** Whether the member has joined a challenge, or left it. */
  challenges: Record<string, boolean>;
  glp1Profile?: Glp1ProgramProfile;
  /** By id; null takes a sample answer away. */
  checkInAnswers: Record<string, CheckInGetResponsesResult | null>;
  /** Ids of apps and devices, the one that counts most first. */
  sleepSources: string[];
  /** The check-ins that the member wants from a day on, oldest first. */
  checkInChoices: { since: string; choice: SetCheckInConfigurationInput[] }[];
}

/** What the app has written. Everything else follows from the seed and is never stored. */
interface Written {
  /** The sample days end here, so that a day that is over stays as it was. */
  begun: number;
  diaries: Record<string, Diary>;
  userValues: Record<string, Record<string, unknown>>;
  pictures: Record<string, { type: string; base64: string }>;
  /** By member. Until one has changed, the sample conversations hold. */
  conversations: Record<string, StoredConversation[]>;
  /** The outside assistants that have gone, by their id. */
  disconnectedAssistants: string[];
  /** Whose phone a push token stands for. */
  pushTokens: Record<string, string>;
  /** What members did with their recommendations, by member and recommendation. */
  recommendations: Record<string, Record<string, { status: UserRecommendationStatus; updatedAt: number }>>;
  /** When the results of the newest lab visits came by command, and how many are still to come. */
  newLabResults?: { at: number; pending: number };
  /** Feature flags switched by command, by member. */
  flags: Record<string, Record<string, unknown>>;
}

export type World = ReturnType<typeof createWorld>;

const emptyDiary = (): Diary => ({
  logs: {},
  meals: [],
  changes: [],
  zoneEnds: {},
  readings: [],
  steps: [],
  heartRate: [],
  exclusions: [],
  dismissed: [],
  askedInsights: {},
  openedInsights: {},
  weights: {},
  programs: [],
  demographics: {},
  challenges: {},
  checkInAnswers: {},
  checkInChoices: [],
  sleepSources: ['com.ouraring.oura', 'com.fitbit.FitbitMobile', 'com.google.android.apps.fitness'],
});

/** Without a file the world is forgotten when the process ends. */
export function createWorld(seed: number, now: () => number, file?: string) {
  const stored: Partial<Written> = file && existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  const written: Written = {
    begun: now(),
    diaries: {},
    userValues: {},
    pictures: {},
    conversations: {},
    disconnectedAssistants: [],
    pushTokens: {},
    recommendations: {},
    flags: {},
    ...stored,
  };
  // A file of an earlier day may lack what was added since.
  for (const [id, diary] of Object.entries(written.diaries))
    written.diaries[id] = { ...emptyDiary(), ...diary };
  const world = {
    seed,
    written,
    /** Counts the changes. */
    version: 0,
    /** Sends a push message to all phones of a member, once the messaging service has put itself here. */
    push: (_memberId: string, _message: { data: Record<string, string> }): void => {},
    diary: (memberId: string) => (written.diaries[memberId] ??= emptyDiary()),
    change(edit: (written: Written) => void) {
      edit(written);
      world.version++;
      if (!file) return;
      mkdirSync(dirname(file), { recursive: true });
      // A new file and a rename: a stop in the middle leaves the old world whole.
      writeFileSync(`${file}.new`, JSON.stringify(written));
      renameSync(`${file}.new`, file);
    },
  };
  if (stored.begun === undefined) world.change(() => {});
  return world;
}
