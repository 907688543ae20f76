/*
 * Builds the list of onboarding cards for a member and records what the member does with them. The
 * cards are fixed plans, chosen by the member's setup and cut down to the types that the app
 * supports. Statuses are not part of a plan: answer works them out at each call from the diary's
 * written statuses and from what isDoneElsewhere finds. The mutation writes one status and then
 * returns the whole list afresh, so that the closing card and the totals follow at once.
 */
import type { Asker } from '../backend';
import { isMeal } from '../sample/logRecord';
import type {
  OnboardingScreenType,
  OnboardingTask,
  OnboardingTaskStatus,
  OnboardingTaskType,
  Resolvers,
} from '../types';

/**
 * One card as written down here. answer turns minutes into estimatedMinutes, button into
 * actionButtonTitle and a missing skippable into false.
 */
interface Plan {
  type: OnboardingTaskType;
  title: string;
  description: string;
  minutes: number;
  skippable?: boolean;
  note?: string;
  button?: string;
}

/**
 * Shared by both plans. It adds no minutes to the estimate, yet it is an open step like the others
 * until it is completed or skipped.
 */
const WELCOME: Plan = {
  type: 'WELCOME',
  title: 'Welcome to Tidera',
  description: 'A few short steps set the app up for you. Do them now, or come back whenever you like.',
  minutes: 0,
  button: "Let's begin",
};
/**
 * QUESTIONS lists ten screens under this type, and the three minutes stand for all of them
 * together.
 */
const PERSONAL_DETAILS: Plan = {
  type: 'PERSONAL_DETAILS',
  title: 'Tell us about you',
  description: 'Your height, weight and goals give you targets that fit.',
  minutes: 3,
};
/**
 * Needs no written status to be completed, because a program in the diary is enough for
 * isDoneElsewhere.
 */
const CONFIGURE_PROGRAM: Plan = {
  type: 'CONFIGURE_PROGRAM',
  title: 'Choose your program',
  description: 'Pick what matters to you now. You can change it at any time.',
  minutes: 3,
};
const ENABLE_NOTIFICATIONS: Plan = {
  type: 'ENABLE_NOTIFICATIONS',
  title: 'Turn on notifications',
  description: 'Hear when a meal has its score, and when your labs are in.',
  minutes: 1,
  skippable: true,
};
/**
 * answer looks for this type to keep the card out of the steps and to derive its status from them,
 * so a status written for it has no effect on the list.
 */
const ONBOARDING_COMPLETE: Plan = {
  type: 'ONBOARDING_COMPLETE',
  title: "You're all set",
  description: 'This opens once your tasks are done.',
  minutes: 0,
};

/**
 * The order here is the order in the answer, which only filters and maps. Statuses are kept by
 * type, so a type may stand only once in a plan, or two cards would share one status.
 */
const USUAL: Plan[] = [
  WELCOME,
  PERSONAL_DETAILS,
  {
    type: 'BIOSENSOR_SETUP',
    title: 'Connect your sensor',
    description: 'See your glucose in Tidera a few minutes after your sensor is on.',
    minutes: 5,
    skippable: true,
  },
  {
    type: 'PROGRAMS_ORIENTATION',
    title: 'What programs are',
    description: 'See how a program turns your goal into a few daily habits.',
    minutes: 2,
  },
  CONFIGURE_PROGRAM,
  ENABLE_NOTIFICATIONS,
  {
    type: 'CONNECT_HEALTH_DATA',
    title: 'Connect your health data',
    description: 'Steps, sleep and workouts then stand beside your glucose.',
    minutes: 1,
    skippable: true,
  },
  {
    type: 'LOG_FIRST_MEAL',
    title: 'Log your first meal',
    description: 'Describe it or take a photo. It takes less than a minute.',
    minutes: 2,
    skippable: true,
  },
  {
    type: 'LEARN_THE_BASICS',
    title: 'Learn the basics',
    description: 'What glucose tells, and what your scores mean.',
    minutes: 2,
    skippable: true,
  },
  {
    type: 'YOUR_JOURNEY',
    title: 'Your journey',
    description: 'What the coming weeks will bring.',
    minutes: 2,
    skippable: true,
  },
  {
    type: 'CONCIERGE_SUPPORT',
    title: 'Your support team',
    description: 'Whom you can write to, and where.',
    minutes: 2,
    skippable: true,
  },
  {
    type: 'CONNECT_AI_ASSISTANT',
    title: 'Use Tidera inside your AI',
    description: 'Ask the assistant that you already use about your meals and your glucose.',
    minutes: 2,
    skippable: true,
  },
  {
    type: 'LAB_WORK_OPTIONAL',
    title: 'Know where you start',
    description: 'A blood test shows what your sensor cannot.',
    minutes: 5,
    skippable: true,
  },
  {
    type: 'ONBOARDING_VIDEO_CORE',
    title: 'Getting started videos',
    description: 'Two short films on your membership and the app.',
    minutes: 6,
    skippable: true,
  },
  ONBOARDING_COMPLETE,
];

/** What a member does who starts with a challenge. */
const BEFORE_A_CHALLENGE: Plan[] = [
  WELCOME,
  {
    type: 'CHALLENGE_PROGRAM_INTRO',
    title: 'Meet your program',
    description: 'What the coming weeks will ask of you, and what they give.',
    minutes: 2,
  },
  PERSONAL_DETAILS,
  {
    type: 'HEALTH_HISTORY_GOALS',
    title: 'Your health history and goals',
    description: 'Your clinician reads this before your first visit.',
    minutes: 4,
    skippable: true,
  },
  {
    type: 'CHALLENGE_LAB_WORK',
    title: 'Do your lab work',
    description: 'Your results before the challenge are what you compare those after it with.',
    note: 'Results from the last 90 days count. Upload them, and you need no new test.',
    minutes: 5,
    skippable: true,
  },
  {
    type: 'JOIN_CHALLENGE',
    title: 'Pick your challenge',
    description: 'Choose the date on which you want to start.',
    minutes: 2,
  },
  CONFIGURE_PROGRAM,
  {
    type: 'SUPPLEMENT_CHECK_INS',
    title: 'Choose your supplements',
    description: 'Tick them off on Today once you have taken them.',
    minutes: 2,
    skippable: true,
  },
  {
    type: 'CHALLENGE_PREPARATION',
    title: 'Get ready for your challenge',
    description: 'Look over your program, your habits and your check-ins.',
    minutes: 3,
    skippable: true,
  },
  ENABLE_NOTIFICATIONS,
  {
    type: 'ONBOARDING_VIDEO_COMPLETE',
    title: 'Getting started videos',
    description: 'Two short films on your membership and the app.',
    minutes: 6,
    skippable: true,
  },
  {
    type: 'SCHEDULE_LAB_WORK',
    title: 'Schedule your next labs',
    description: 'They are part of your membership.',
    minutes: 3,
    skippable: true,
  },
  {
    type: 'NUTRITIONIST_SESSION',
    title: 'Meet your nutritionist',
    description: 'One hour, just for you, on what your data says.',
    minutes: 2,
    skippable: true,
  },
  ONBOARDING_COMPLETE,
];
/**
 * Keyed by the member's setup, with usual where there is none. The empty plan gives no tasks and
 * no minutes, and counts as complete.
 */
const PLANS = { usual: USUAL, challenge: BEFORE_A_CHALLENGE, steps: [] };

/** The screens of the tasks that ask the member something. */
const QUESTIONS: Partial<Record<OnboardingTaskType, OnboardingScreenType[]>> = {
  PERSONAL_DETAILS: [
    'SEX_AT_BIRTH',
    'HEIGHT',
    'WEIGHT',
    'IDEAL_WEIGHT',
    'ACTIVITY_LEVEL',
    'HEALTH_GOALS',
    'MEDICAL_HISTORY',
    'LIFESTYLE',
    'DIET_NUTRITION',
    'REVIEW',
  ],
  HEALTH_HISTORY_GOALS: ['MEDICAL_HISTORY', 'LIFESTYLE', 'DIET_NUTRITION', 'HEALTH_GOALS', 'REVIEW'],
};

/**
 * A skipped task no longer holds back the closing card, though completedCount leaves it out.
 */
const DONE: OnboardingTaskStatus[] = ['COMPLETED', 'SKIPPED'];

/** What the member has done elsewhere in the app counts too. */
function isDoneElsewhere(type: OnboardingTaskType, { history, member, world }: Asker): boolean {
  // The query answers such members before it gets here, so this serves updateOnboardingTaskStatus,
  // which calls answer for every member.
  if (member.daysWithSensor > 0) return true;
  // Asks the history anew each time. If no meal is left among the active logs, the task falls back
  // to its written status.
  if (type === 'LOG_FIRST_MEAL') return history().activeLogs().some(isMeal);
  const { challenges, programs, sensor } = world.diary(member.id);
  if (type === 'BIOSENSOR_SETUP') return Boolean(sensor?.linked);
  // One challenge set to true is enough. An entry that is false does not count.
  if (type === 'JOIN_CHALLENGE') return Object.values(challenges).includes(true);
  // Every type not named in this function ends up false here, and its written status alone
  // decides.
  return type === 'CONFIGURE_PROGRAM' && programs.length > 0;
}

function answer(asker: Asker, supported: readonly OnboardingTaskType[] | null | undefined) {
  const written = asker.world.diary(asker.member.id).tasks ?? {};
  // What was done elsewhere beats the written status: a skipped LOG_FIRST_MEAL becomes COMPLETED
  // once a meal is logged. A task with neither is AVAILABLE.
  const statusOf = (type: OnboardingTaskType): OnboardingTaskStatus =>
    isDoneElsewhere(type, asker) ? 'COMPLETED' : (written[type] ?? 'AVAILABLE');
  // Without a list from the app, includes is never called and the fallback keeps every card. An
  // empty list is different: it hides them all.
  const shown = PLANS[asker.member.setup ?? 'usual'].filter(({ type }) => supported?.includes(type) ?? true);
  // The closing card must stay out, since its status depends on whether any of the others is open.
  const steps = shown.filter(({ type }) => type !== 'ONBOARDING_COMPLETE');
  // Drawn from the shown cards only, so a task that the app does not support can't keep the member
  // from finishing.
  const open = steps.filter(({ type }) => !DONE.includes(statusOf(type)));
  const tasks = shown.map(
    ({ button, description, minutes, note, skippable = false, title, type }): OnboardingTask => ({
      type,
      title,
      description,
      note,
      skippable,
      estimatedMinutes: minutes,
      actionButtonTitle: button,
      requiredTaskTypes: [],
      screens: (QUESTIONS[type] ?? []).map((screen) => ({
        id: screen,
        type: screen,
        title: screen,
        status: 'AVAILABLE',
      })),
      status: type === 'ONBOARDING_COMPLETE' ? (open.length ? 'NOT_AVAILABLE' : 'COMPLETED') : statusOf(type),
    }),
  );
  // A new member on the usual plan, with every type supported, gets 15 steps, none completed and
  // 36 minutes. Once eleven of the 14 tasks are completed and three skipped, isComplete is true
  // and completedCount is 12, the closing card being the twelfth.
  return {
    tasks,
    // The closing card is a step as well: the app counts its pages.
    totalSteps: tasks.length,
    completedCount: tasks.filter(({ status }) => status === 'COMPLETED').length,
    isComplete: open.length === 0,
    estimatedRemainingMinutes: open.reduce((sum, { minutes }) => sum + minutes, 0),
  };
}

export const onboardingTasks: Resolvers = {
  Query: {
    /** Ann has been set up for long and has put her tasks away. */
    onboardingTasks: (_, { supportedTaskTypes }, asker) =>
      asker.member.daysWithSensor > 0
        ? { tasks: [], totalSteps: 0, completedCount: 0, isComplete: true, estimatedRemainingMinutes: 0 }
        : answer(asker, supportedTaskTypes),
  },
  Mutation: {
    updateOnboardingTaskStatus(_, { status, supportedTaskTypes, taskType }, asker) {
      asker.world.change(() => {
        const diary = asker.world.diary(asker.member.id);
        // Copies the earlier statuses and replaces one. On the first write tasks may still be
        // missing, and spreading that adds nothing.
        diary.tasks = { ...diary.tasks, [taskType]: status };
      });
      // Has to come after the change, as answer reads the statuses from the diary. The task can
      // come back with another status than the one sent, if it counts as done elsewhere.
      return answer(asker, supportedTaskTypes);
    },
  },
};
