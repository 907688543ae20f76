/** Two wordings: one for members whose glucose is known, one for all others. */
interface Pair {
  /**
   * Used when the member has no active glucose values, so it should make sense without them: it
   * asks about nutrition, energy or goals instead of glucose responses.
   */
  neutral: string;
  glucose: string;
}
/**
 * A plain string is for text that suits both groups. TideraGuideModal tells the two forms apart
 * with a typeof check and reads anything that is not a string as a Pair, so a third form would
 * need a change there as well.
 */
export type GuideText = string | Pair;

/**
 * One block of the guide. Sections and their prompts appear in the order in which they are listed,
 * so moving an entry moves it on screen.
 */
interface GuideSection {
  /**
   * Also the section's React key, so no two sections may share a title.
   */
  title: string;
  /**
   * Only displayed and never sent, which is why it speaks to the member, while the prompts are
   * worded as the member would put them.
   */
  description: GuideText;
  /**
   * Each one becomes a button, and its chosen wording is sent to the chat exactly as written. That
   * wording is also the button's key, so within a section the texts must differ for both groups of
   * members. The first section has four pairs and one plain string, which gives five buttons with
   * or without glucose.
   */
  prompts: GuideText[];
}

/** What the assistant can be asked, by subject. */
export const GUIDE_SECTIONS: GuideSection[] = [
  {
    title: '📊 Your Health Data',
    description: {
      neutral: 'Review your nutrition, exercise, sleep, and health patterns.',
      glucose: 'Review your glucose, nutrition, exercise, and sleep patterns.',
    },
    prompts: [
      {
        neutral: 'What patterns do you see in my nutrition this week?',
        glucose: 'Which foods caused my glucose spikes this week?',
      },
      {
        neutral: 'How did my breakfast today fit my goals?',
        glucose: 'How did my glucose respond to breakfast today?',
      },
      { neutral: 'What did I eat yesterday?', glucose: 'How did my meals score yesterday?' },
      {
        neutral: 'Do you see patterns in my sleep and my energy?',
        glucose: 'Do you see patterns in my sleep and my glucose?',
      },
      'How often did I have coffee per day over the past month?',
    ],
  },
  {
    title: '🔍 Personalized Food Analysis',
    description: 'Get insights about which foods work best for your unique metabolism.',
    prompts: [
      {
        neutral: 'Which of the foods I logged serve my goals best?',
        glucose: 'Which of the foods I logged worsen my glucose response?',
      },
      'Which foods should I avoid, going by my data?',
      'Which of my meals score best again and again?',
      {
        neutral: 'Which meals give me steady energy?',
        glucose: 'Which foods keep my glucose most stable?',
      },
    ],
  },
  {
    title: '🔄 Smart Food Swaps & Optimization',
    description: 'Learn how to optimize your meals for better metabolic outcomes.',
    prompts: [
      {
        neutral: 'What could I swap in the meals I eat regularly?',
        glucose: 'What could I swap in my regular meals to improve my glucose?',
      },
      'How can I make my breakfast more metabolically friendly?',
      {
        neutral: 'Which healthier alternatives fit my goals?',
        glucose: 'What can I eat in place of the foods that spike me most?',
      },
      'Which simple substitutions would have the biggest impact?',
    ],
  },
  {
    title: '📋 Custom Foods & Recipes',
    description: 'Use your saved foods and recipes for personalized meal planning.',
    prompts: [
      'List my saved custom foods',
      'Show me my custom recipes',
      'Make a meal plan from my custom foods and recipes only',
      'Which of my saved foods are highest in fiber?',
      'Plan a high-protein day from my custom foods',
    ],
  },
  {
    title: '🍳 Recipe Ideas & Meal Planning',
    description: 'Get personalized recipe suggestions based on your health goals.',
    prompts: [
      'Suggest recipes that are low in saturated fat',
      {
        neutral: 'Which balanced breakfast recipes could I try?',
        glucose: 'Which glucose-friendly breakfast recipes could I try?',
      },
      'Give me anti-inflammatory meal ideas for recovery',
      'What are satisfying low-carb dinners?',
    ],
  },
  {
    title: '📈 Health Goals & Biomarkers',
    description: 'Understand what changes can improve your health markers and program progress.',
    prompts: [
      'Which changes in my diet move my cholesterol?',
      'What should I eat for better insulin sensitivity?',
      'How am I doing in my current program?',
      'What should I focus on for my metabolic health?',
    ],
  },
  {
    title: '🏃‍♂️ Lifestyle & Habits',
    description: 'Get practical advice for building sustainable healthy habits.',
    prompts: [
      'How can I fit in more exercise to close my habit loops?',
      {
        neutral: 'When should I eat my meals?',
        glucose: 'When should I eat my meals for better glucose control?',
      },
      'How can I stay consistent with my program?',
      'Which habits help before and after meals?',
    ],
  },
];
