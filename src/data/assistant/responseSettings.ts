/**
 * Holds the choices for how the assistant answers and the ready-made combinations of them. The
 * keys of SETTING_OPTIONS give the Setting type, Style demands a value under each of those keys,
 * and PRESETS is checked against Style. A setting added to the table therefore does not compile
 * until each preset has a value for it. What is stored is a flat Style plus activePreset, which is
 * the key of a preset or 'custom'.
 */
interface Option {
  value: string;
  label: string;
  description: string;
}

const option = (value: string, label: string, description: string): Option => ({ value, label, description });

/** How the assistant can answer, in the order of the screen. */
export const SETTING_OPTIONS = {
  responseLength: [
    option('short', 'Short', 'Brief, bullet-point responses'),
    option('balanced', 'Balanced', 'Moderate detail (default)'),
    option('detailed', 'Detailed', 'In-depth explanations'),
  ],
  tone: [
    option('neutral', 'Neutral', 'Professional, balanced'),
    option('friendly', 'Friendly', 'Warm, approachable (default)'),
    option('encouraging', 'Encouraging', 'Supportive, motivating'),
    option('direct', 'Direct', 'Straightforward, no-nonsense'),
    option('clinical', 'Clinical', 'Medical precision'),
  ],
  motivationStyle: [
    option('coach', 'Coach', 'Supportive, encouraging (default)'),
    option('analyst', 'Analyst', 'Data-first, objective'),
    option('accountability', 'Accountability', 'Firm, goal-oriented'),
    option('handsOff', 'Hands-off', 'Minimal commentary'),
  ],
  adviceLevel: [
    option('insightsOnly', 'Insights Only', 'Observations without advice'),
    option('lightGuidance', 'Light Guidance', 'Gentle suggestions (default)'),
    option('actionableAdvice', 'Actionable', 'Clear next steps'),
  ],
  explanationStyle: [
    option('whyOnly', 'Why Only', 'Focus on reasons'),
    option('howOnly', 'How Only', 'Focus on actions'),
    option('whyAndHow', 'Why & How', 'Both reasons and actions (default)'),
    option('skipExplanations', 'Skip', 'Just the facts'),
  ],
  languageComplexity: [
    option('plainEnglish', 'Plain English', 'Avoids jargon (default)'),
    option('mixed', 'Mixed', 'Some terms with explanations'),
    option('technical', 'Technical', 'Full medical terminology'),
  ],
  formattingStyle: [
    option('bullets', 'Bullets', 'List format'),
    option('paragraphs', 'Paragraphs', 'Prose format'),
    option('mixed', 'Mixed', 'Context-dependent (default)'),
  ],
} satisfies Record<string, Option[]>;

/**
 * The keys stay literal because `satisfies` checks the table without widening it. With a
 * Record<string, Option[]> annotation this type would become plain string, and Style would no
 * longer demand any key.
 */
export type Setting = keyof typeof SETTING_OPTIONS;
/**
 * The keys are checked but the values are plain strings, so a value in a preset has to be matched
 * by hand to one in SETTING_OPTIONS.
 */
type Style = Record<Setting, string>;

/** Whole ways to answer that the member can choose at once. */
export const PRESETS = {
  quickAnswers: {
    responseLength: 'short',
    tone: 'direct',
    motivationStyle: 'handsOff',
    adviceLevel: 'insightsOnly',
    explanationStyle: 'skipExplanations',
    languageComplexity: 'plainEnglish',
    formattingStyle: 'bullets',
  },
  supportiveCoach: {
    responseLength: 'balanced',
    tone: 'friendly',
    motivationStyle: 'coach',
    adviceLevel: 'lightGuidance',
    explanationStyle: 'whyAndHow',
    languageComplexity: 'plainEnglish',
    formattingStyle: 'mixed',
  },
  dataNerd: {
    responseLength: 'detailed',
    tone: 'neutral',
    motivationStyle: 'analyst',
    adviceLevel: 'actionableAdvice',
    explanationStyle: 'whyAndHow',
    languageComplexity: 'technical',
    formattingStyle: 'mixed',
  },
  minimalist: {
    responseLength: 'short',
    tone: 'neutral',
    motivationStyle: 'handsOff',
    adviceLevel: 'insightsOnly',
    explanationStyle: 'skipExplanations',
    languageComplexity: 'plainEnglish',
    formattingStyle: 'bullets',
  },
  deepLearning: {
    responseLength: 'detailed',
    tone: 'clinical',
    motivationStyle: 'analyst',
    adviceLevel: 'actionableAdvice',
    explanationStyle: 'whyAndHow',
    languageComplexity: 'technical',
    formattingStyle: 'paragraphs',
  },
} satisfies Record<string, Style>;
export type Preset = keyof typeof PRESETS;

export interface PresetInfo {
  id: Preset;
  label: string;
  description: string;
  icon: string;
}

/**
 * An array, so the compiler does not notice a preset without an entry. A new preset has to be
 * added both to PRESETS and here.
 */
export const PRESET_DISPLAY_INFO: PresetInfo[] = [
  { id: 'quickAnswers', label: 'Quick Answers', description: 'Fast, concise responses', icon: '⚡' },
  { id: 'supportiveCoach', label: 'Supportive Coach', description: 'Warm, encouraging guidance', icon: '🤝' },
  { id: 'dataNerd', label: 'Data Nerd', description: 'Detailed analysis with depth', icon: '📊' },
  { id: 'minimalist', label: 'Minimalist', description: 'Just the essentials', icon: '🎯' },
  { id: 'deepLearning', label: 'Deep Learning', description: 'Comprehensive explanations', icon: '🔬' },
];

/** As it is stored, always whole. */
export type TideraGuideResponseSettings = Style & { activePreset: Preset | 'custom' };

/**
 * Spread from the preset, so the defaults follow any change to it and activePreset stays true. The
 * options described as '(default)' above are these same values (balanced, friendly, coach,
 * lightGuidance, whyAndHow, plainEnglish, mixed), but that is only text and has to be changed
 * along with them.
 */
export const DEFAULT_SETTINGS: TideraGuideResponseSettings = {
  ...PRESETS.supportiveCoach,
  activePreset: 'supportiveCoach',
};
