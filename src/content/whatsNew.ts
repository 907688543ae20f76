import { dayReviewWithAiInsights } from './whats-new/dayReviewWithAiInsights';
import { foodAttributesAndInsights } from './whats-new/foodAttributesAndInsights';
import { foodLoggingDatabaseUpdates } from './whats-new/foodLoggingDatabaseUpdates';
import { freemiumWelcome } from './whats-new/freemiumWelcome';
import { loggingRecipes } from './whats-new/loggingRecipes';
import { macrosNewMenu } from './whats-new/macrosNewMenu';
import { newDayReview } from './whats-new/newDayReview';
import { newFullscreenGlucoseChart } from './whats-new/newFullscreenGlucoseChart';
import { newHabitLoops } from './whats-new/newHabitLoops';
import { newMacrosGraph } from './whats-new/newMacrosGraph';
import { newQuickLogging } from './whats-new/newQuickLogging';
import { newTideraLabsExpandedPanel } from './whats-new/newTideraLabsExpandedPanel';
import { newTideraPrograms } from './whats-new/newTideraPrograms';
import { newUpdateCustomizeHabitLoopsPlusProteinAndFiber } from './whats-new/newUpdateCustomizeHabitLoopsPlusProteinAndFiber';
import { weeklyAppReleaseApril14th } from './whats-new/weeklyAppReleaseApril14th';
import { whatSNewCommunityGlucose } from './whats-new/whatSNewCommunityGlucose';
import { whatSNewExplainableMealScores } from './whats-new/whatSNewExplainableMealScores';
import { whatsNewNewMacroLogging } from './whats-new/whatsNewNewMacroLogging';
import { whatsNewVarnekMetabolicHealthVideoSeries } from './whats-new/whatsNewVarnekMetabolicHealthVideoSeries';
import { articlesOf } from './writing/articlesOf';

/** News of the app that came with this version of it. */
export const whatsNew = articlesOf('whats-new', [
  dayReviewWithAiInsights,
  newTideraLabsExpandedPanel,
  foodAttributesAndInsights,
  foodLoggingDatabaseUpdates,
  freemiumWelcome,
  loggingRecipes,
  macrosNewMenu,
  newDayReview,
  newFullscreenGlucoseChart,
  newHabitLoops,
  newTideraPrograms,
  newMacrosGraph,
  newQuickLogging,
  newUpdateCustomizeHabitLoopsPlusProteinAndFiber,
  weeklyAppReleaseApril14th,
  whatSNewCommunityGlucose,
  whatSNewExplainableMealScores,
  whatsNewNewMacroLogging,
  whatsNewVarnekMetabolicHealthVideoSeries,
]);
