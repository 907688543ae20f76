/*
 * Holds the post that explains how trained muscle affects glucose, written as four plain
 * paragraphs with no list or bold text.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * This post shares its category, its date and two tags with strengthAfterFifty, so neither the
 * date nor the category can tell the two apart; the slug does. Don't and similar words need no
 * escaping in text, because a template literal ends at a backtick and not at an apostrophe.
 */
export const strengthAndInsulin: PostSource = {
  slug: 'strength-and-insulin',
  title: 'Why muscle is good for your glucose',
  category: 'Exercise',
  tags: ['Strength', 'Insulin', 'Muscle'],
  published: '2025-04-08',
  description: 'Strength training gives glucose a place to go.',
  text: `
A muscle that has lifted something is hungry. It takes sugar out of the blood to refill its stores, and for a day or two it needs less insulin to do so.

Lifting also builds more of it. In a trial with people who had type 2 diabetes and a normal weight, strength training lowered HbA1c more than running did. For most others the mix of both works best.

What should you lift? Your own weight will do to begin with. The largest muscles count most, so start with legs and back: squats, lunges, bridges, rows. Two sessions a week, with a day between them.

Don't be alarmed if glucose rises while you train. The liver is helping. Look at the next morning instead, and at the hill after an ordinary lunch some weeks later. That is where the work shows.
`,
};
