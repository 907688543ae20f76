/**
 * Gives the parameters with which scripts/walkPhone.mjs opens screens that cannot do without them,
 * keyed by the name of the screen. Signed out, a fixed table is enough. Signed in, the table is
 * filled from the running app, whose exports `read` fetches: yesterday's zones, a recipe and a
 * post. That has to happen after the sign-in, because it waits until the app holds entries of that
 * day.
 */
const DAY_MS = 24 * 3_600_000;
const url = 'https://example.com/';
const story = { slug: 'eat-carbs-last' };

export const signedOutParameters = { LearnContent: story, WebModal: { url } };

/** What each screen opens with that needs to be told something. `read` gives what the app's code exports. */
export async function createSampleParameters(read) {
  // Yesterday by UTC: at 2026-01-05T09:30Z this gives 2026-01-04.
  const date = new Date(Date.now() - DAY_MS).toISOString().slice(0, 10);
  // Results without any entry are passed over, so a first, still empty one does not count. The
  // promise stays open until entries come; later results no longer change it.
  const zones = await new Promise((resolve) => {
    read('queryZonesOfDay$')(date).subscribe(
      (found) => found.some(({ entries }) => entries.length) && resolve(found),
    );
  });
  // Always found, since the wait above ends just with a zone that has entries. `entries[0]` below
  // relies on it.
  const meal = zones.find(({ entries }) => entries.length);
  const find = read('getFromAllMaps');
  const recipe = find('air-fryer-salmon-bites');
  const sample = { identifier: 'sample', content: { pagedContent: [{ title: 'A sample' }] } };
  const goal = {
    id: 'goal',
    type: 'WEIGHT_MANAGEMENT',
    startDate: date,
    endDate: null,
    targetValue: 150,
    isActive: true,
  };
  const recipeParameters = {
    storyblokUuid: recipe.uuid,
    recipeContent: recipe.content,
    recipeSlug: recipe.slug,
  };
  // The walk looks up the last name of a way here and wraps the value for the navigators around
  // it: a DayReview one navigator deep is reached with { screen: 'DayReview', params: { date } }.
  // A key must therefore equal the name of its route.
  return {
    AiAssistantConnect: { kind: 'GROK' },
    AiAssistantDetail: { connectionId: 'connection-1' },
    BiomarkerDetail: { biomarkerId: 'a1c' },
    ChallengeDetails: { challengeId: 'apob-challenge', status: 'ACTIVE' },
    CheckInConfigDetail: { configId: 'energy' },
    ConnectAiAssistantConnect: { kind: 'GROK' },
    DailyFoodLogs: { date },
    DayReview: { date },
    EntryDetail: { id: meal.entries[0].id },
    GlucoseResponse: { zoneId: meal.id },
    GoalRecentLogs: { goal },
    HabitConfigurationLive: { metricType: 'total_protein' },
    HabitLoopsOnboarding: { debugMode: true },
    HabitProgressDetails: { date, target: 'total_protein' },
    InsightCardPreviewer: { item: sample },
    InsightContentViewerModal: { insight: { ...sample, id: 'sample', activeAt: date } },
    JoinChallenge: { source: 'onboarding' },
    LearnContent: story,
    LoggingWithMacrosLibraryStoryShow: story,
    LoggingWithMacrosWebModal: { url },
    NewHabitRecommendationFlow: { newMetricType: 'total_fiber', recommendedValue: 30 },
    ProgramFeedback: { program: { title: 'Sample' } },
    SensorConnectionSelection: { configs: [] },
    ShakeReport: { screenshotUri: null, screenName: null },
    StabilityScoreOnboarding: { debugMode: true },
    SupplementCheckInConfigV2: { configId: 'omega-3', selectedIds: ['omega-3'], currentIndex: 0 },
    TrendDetails: { metric: 'GLUCOSE_AVG' },
    TrendsAllData: { metric: 'GLUCOSE_AVG' },
    VideoGuidePlayer: { loomId: 'sample' },
    WaterDetails: { date },
    WebModal: { url },
    WhatsNewModal: { post: Object.values(read('whatsNew'))[0] },
    ZoneCompare: { zones: zones.slice(0, 2) },
    ZoneCompareSelect: { zoneId: meal.id },
    ZoneExplainableScore: { zoneId: meal.id },
    ZoneStatsShowDetails: { scoreInput: 'Glucose Increase' },
    'library/author-show': { postSlug: 'a-cool-dark-bedroom' },
    'library/recipe-show': recipeParameters,
    'library/story-show': story,
    'my-data/recipe-show': recipeParameters,
    'my-data/story-show': story,
  };
}
