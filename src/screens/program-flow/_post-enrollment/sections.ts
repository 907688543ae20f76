/*
 * Holds the texts of the post-enrollment page as plain data, kept apart from the components that
 * draw them. The order of the list is the order on screen. The optional fields decide how much of
 * a section is drawn, from a bare heading to text with bullets or an example preview.
 */
import type { TideraCommunityIconProps } from '@/design-system/icons/TideraCommunityIcon';

/**
 * One entry of the page. Only `key`, `icon` and `title` are required.
 */
export interface PostEnrollmentSection {
  /**
   * Has to be unique, as it is the React key of the section. It also ends the section's test id,
   * as in `glp1PostEnrollment.section.about`, so renaming it changes what tests look for.
   */
  key: string;
  /**
   * Typed by the icon component's own `name` prop, so a name that the component does not accept
   * fails to compile.
   */
  icon: TideraCommunityIconProps['name'];
  title: string;
  /**
   * Without a body the section is a heading only, and its bullets and visual are left out too.
   */
  body?: string;
  /**
   * Each text doubles as its React key, so no two bullets of a section may be the same.
   */
  bullets?: readonly string[];
  /**
   * Selects the preview below the text. 'check-ins' and 'habits' are matched by name and 'glucose'
   * is what remains, so a further value needs its own branch in `SectionVisual`.
   */
  visual?: 'glucose' | 'habits' | 'check-ins';
}

/** What a member reads who has joined the GLP-1 program. */
export const SECTIONS: readonly PostEnrollmentSection[] = [
  {
    key: 'about',
    icon: 'needle',
    title: 'About the program…',
    body: 'This companion places your GLP-1 treatment inside the full context of your Tidera data — glucose, meals, movement, and symptoms — for a more holistic look at your health. Use it to stay on track with doses, logging, and the routines that support your treatment over time.',
    bullets: [
      'Log your doses and symptoms',
      'Track your nutrition and glucose',
      'Track your weight, if you choose',
      'See how your treatment, meals, movement, and symptoms connect in your Tidera data',
    ],
  },
  {
    key: 'schedule',
    icon: 'calendar-clock',
    title: 'Stay on schedule',
    body: "Receive dose reminders to help you stay consistent — so you never miss a log, and so Tidera can time each day's guidance to your dose rhythm. Steady dosing and logging are what let us spot patterns around your dose day, from appetite dips to side effects.",
  },
  {
    key: 'glucose',
    icon: 'chart-timeline-variant',
    title: 'The glucose + GLP-1 connection',
    body: 'See how your GLP-1 medication interacts with your glucose patterns. Your CGM data unlocks metabolic insights unique to you — which meals sit well, which spike, and how your body responds as your treatment progresses.',
    visual: 'glucose',
  },
  {
    key: 'habits',
    icon: 'sync',
    title: 'Build your habit loops',
    body: "Three habits help you stay consistent with the routines that matter on GLP-1. You'll set these up just like in your current program.",
    visual: 'habits',
  },
  {
    key: 'weight',
    icon: 'scale-bathroom',
    title: 'Support your weight-loss journey',
    body: 'If weight is part of your treatment goal, log it to follow your progress over time — with guidance along the way from nutrition support, glucose insights, and activity, so the scale is just one part of a fuller, higher-quality picture.',
  },
  {
    key: 'check-ins',
    icon: 'tag-outline',
    title: 'Simple check-ins',
    body: "Managing the key parts of your treatment is quick and easy. Use tags to see how your treatment and Tidera data connect to how you're feeling — keep track over time, follow your progress, and spot patterns as you go.",
    visual: 'check-ins',
  },
  {
    key: 'guidance',
    icon: 'lightbulb-outline',
    title: 'Personalized guidance',
    body: 'As you log your doses, weight, nutrition, and experiences throughout treatment, Tidera generates personalized insights that adapt to your unique journey over time.',
  },
  { key: 'all-set', icon: 'check-circle-outline', title: 'All set!' },
];
