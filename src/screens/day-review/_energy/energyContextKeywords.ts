/**
 * Turns a free note into a category and an effect on energy by looking for set phrases. The table
 * holds groups of phrases, each with one category, one impact and one priority. It is sorted once
 * on load, and a note is tested against the groups in that order until one matches. That first
 * match is the whole answer: further phrases are neither counted nor weighed against it, so the
 * rank of a group matters as much as its words.
 */
type EnergyImpact = 'positive' | 'negative';

/**
 * A group of phrases with one outcome. Category and impact may recur in several groups that differ
 * in priority: "overate" and "big meal" are both food with a negative impact, but the first ranks
 * at 9 and the second at 8.
 */
interface EnergyContextKeywords {
  category: 'food' | 'activity' | 'sleep' | 'physical' | 'work' | 'mood' | 'social' | 'environment';
  /**
   * Holds for the whole group, so a phrase of the opposite effect needs a group of its own.
   */
  energyImpact: EnergyImpact;
  /** The higher one is looked for first. */
  priority: number;
  /**
   * Have to be in lower case, because only the note is lowered before the comparison. Their order
   * within a group changes nothing, as each leads to the same result. A short phrase covers the
   * longer ones that contain it: "jog" already finds "jogging".
   */
  keywords: readonly string[];
}

/** Phrases that tell what gave or took energy. */
const ENERGY_CONTEXT_KEYWORDS: readonly EnergyContextKeywords[] = [
  {
    category: 'food',
    energyImpact: 'positive',
    priority: 9,
    keywords: ['coffee', 'caffeine', 'espresso', 'latte', 'energy drink'],
  },
  {
    category: 'food',
    energyImpact: 'negative',
    priority: 9,
    keywords: ['ate too much', 'overate', 'stuffed', 'too full', 'heavy meal'],
  },
  {
    category: 'food',
    energyImpact: 'negative',
    priority: 8,
    keywords: ['hungry', 'starving', 'need food', 'low blood sugar', 'hangry'],
  },
  {
    category: 'food',
    energyImpact: 'positive',
    priority: 7,
    keywords: ['light meal', 'healthy meal', 'good food', 'nutritious'],
  },
  {
    category: 'food',
    energyImpact: 'negative',
    priority: 8,
    keywords: ['sugar crash', 'food coma', 'heavy lunch', 'big meal'],
  },
  {
    category: 'activity',
    energyImpact: 'positive',
    priority: 8,
    keywords: [
      'just worked out',
      'after workout',
      'post exercise',
      'gym session',
      'finished run',
      'after run',
    ],
  },
  {
    category: 'activity',
    energyImpact: 'positive',
    priority: 7,
    keywords: [
      'took a walk',
      'went for walk',
      'walking',
      'fresh air',
      'outside',
      'after walk',
      'morning walk',
      'evening walk',
      'quick walk',
    ],
  },
  {
    category: 'activity',
    energyImpact: 'positive',
    priority: 7,
    keywords: [
      'running',
      'after running',
      'went running',
      'morning run',
      'jog',
      'jogging',
      'cycling',
      'bike ride',
      'swimming',
      'swim',
      'yoga',
      'pilates',
      'strength training',
      'weightlifting',
      'cardio',
      'hiit',
      'elliptical',
      'rowing',
      'climbing',
      'hiking',
      'tennis',
      'basketball',
      'soccer',
      'football',
      'volleyball',
      'boxing',
      'kickboxing',
      'martial arts',
      'dance',
      'barre',
      'core workout',
      'stretching',
      'flexibility',
      'jump rope',
      'stair climbing',
      'cross training',
      'treadmill',
      'stationary bike',
      'indoor cycling',
    ],
  },
  {
    category: 'activity',
    energyImpact: 'negative',
    priority: 7,
    keywords: ['exhausted from workout', 'tired from exercise', 'overdid it', 'sore from workout'],
  },
  {
    category: 'activity',
    energyImpact: 'negative',
    priority: 6,
    keywords: ['sedentary', 'sitting all day', 'no movement', 'been sitting', 'desk all day'],
  },
  {
    category: 'sleep',
    energyImpact: 'positive',
    priority: 8,
    keywords: ['just napped', 'after nap', 'power nap', 'quick nap'],
  },
  {
    category: 'sleep',
    energyImpact: 'negative',
    priority: 8,
    keywords: ['need sleep', 'tired', 'sleepy', 'exhausted', 'drained'],
  },
  {
    category: 'sleep',
    energyImpact: 'positive',
    priority: 7,
    keywords: ['well rested', 'good sleep', 'slept well', 'refreshed'],
  },
  {
    category: 'sleep',
    energyImpact: 'negative',
    priority: 8,
    keywords: ['bad sleep', 'insomnia', 'restless night', 'woke up tired'],
  },
  {
    category: 'physical',
    energyImpact: 'negative',
    priority: 8,
    keywords: [
      'headache',
      'migraine',
      'head hurts',
      'head pain',
      'tension headache',
      'cluster headache',
      'pounding head',
      'throbbing head',
      'head pressure',
      'sinus headache',
      'brain fog',
      'foggy head',
    ],
  },
  {
    category: 'physical',
    energyImpact: 'negative',
    priority: 7,
    keywords: ['sick', 'feeling ill', 'under weather', 'not well', 'coming down with something'],
  },
  {
    category: 'physical',
    energyImpact: 'negative',
    priority: 6,
    keywords: ['dehydrated', 'need water', 'thirsty', 'dry mouth', 'parched'],
  },
  {
    category: 'physical',
    energyImpact: 'negative',
    priority: 6,
    keywords: ['pain', 'sore', 'aching', 'hurts', 'stiff', 'cramping', 'muscle pain'],
  },
  {
    category: 'work',
    energyImpact: 'negative',
    priority: 6,
    keywords: ['stressful meeting', 'difficult meeting', 'long meeting'],
  },
  {
    category: 'work',
    energyImpact: 'negative',
    priority: 6,
    keywords: ['deadline', 'pressure', 'overwhelmed', 'busy'],
  },
  {
    category: 'work',
    energyImpact: 'positive',
    priority: 5,
    keywords: ['productive', 'accomplished', 'finished project'],
  },
  {
    category: 'work',
    energyImpact: 'negative',
    priority: 5,
    keywords: ['frustrating', 'annoying', 'difficult'],
  },
  {
    category: 'mood',
    energyImpact: 'positive',
    priority: 6,
    keywords: ['happy', 'excited', 'great mood', 'feeling good'],
  },
  {
    category: 'mood',
    energyImpact: 'negative',
    priority: 6,
    keywords: ['anxious', 'worried', 'stressed', 'nervous'],
  },
  {
    category: 'mood',
    energyImpact: 'negative',
    priority: 6,
    keywords: ['sad', 'down', 'depressed', 'low mood'],
  },
  {
    category: 'mood',
    energyImpact: 'positive',
    priority: 5,
    keywords: ['calm', 'peaceful', 'relaxed', 'zen'],
  },
  {
    category: 'social',
    energyImpact: 'positive',
    priority: 4,
    keywords: ['great conversation', 'fun time', 'socializing'],
  },
  {
    category: 'social',
    energyImpact: 'negative',
    priority: 5,
    keywords: ['argument', 'conflict', 'drama', 'difficult person'],
  },
  {
    category: 'environment',
    energyImpact: 'positive',
    priority: 3,
    keywords: ['sunny', 'beautiful day', 'nice weather'],
  },
  {
    category: 'environment',
    energyImpact: 'negative',
    priority: 3,
    keywords: ['cold', 'dark', 'gloomy', 'rainy'],
  },
];

/**
 * The sort is stable, so groups of equal priority keep their order in the table, and that order
 * breaks ties. "Stressed and thirsty" hits two groups of priority 6 and comes out as physical,
 * because that group stands before the one for mood. Moving a group can thus change results even
 * when its priority stays the same.
 */
const BY_PRIORITY = ENERGY_CONTEXT_KEYWORDS.toSorted((one, other) => other.priority - one.priority);

/**
 * The outcome of the matching group, without the phrase that was found.
 */
export interface EnergyContextAnalysis {
  category: EnergyContextKeywords['category'];
  impact: EnergyImpact;
  /**
   * Passed on from the group, which lets the results of several notes be ranked against each
   * other.
   */
  priority: number;
}

/** What the member's own words say about her energy. A phrase counts wherever it stands, also within a word. */
export function analyzeContext(text?: string | null): EnergyContextAnalysis | null {
  // Null and undefined become an empty string, in which no phrase is found, so they end in null
  // like a note without a known phrase.
  const words = text?.toLowerCase() ?? '';
  // Stops at the first group with a hit. "Tired, but walking helped" contains "tired" at priority
  // 8 and "walking" at 7, so the result is sleep with a negative impact, and the walk is not
  // looked at.
  const match = BY_PRIORITY.find(({ keywords }) => keywords.some((keyword) => words.includes(keyword)));
  // Builds a new object, so callers do not get hold of the shared table entry. Null means that no
  // phrase was recognised, not that the effect was neutral.
  return match ? { category: match.category, impact: match.energyImpact, priority: match.priority } : null;
}
