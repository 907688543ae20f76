/*
 * Presents the egg post, answering the question in its title through metadata and body alike.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description says yes for most and points to those who should ask; the second paragraph names
 * them, people with diabetes or high LDL. Never cut it alone. Two eggs come to about 370
 * milligrams of cholesterol, yet the text judges the meal by what lies beside them.
 */
export const eggsAndCholesterol: PostSource = {
  slug: 'eggs-and-cholesterol',
  title: 'Can I eat eggs every day?',
  category: 'Foods',
  tags: ['Protein', 'Cholesterol', 'Breakfast'],
  published: '2024-06-20',
  description: 'For most people the answer is yes. Here is who should ask first.',
  text: `
The yolk of one egg has about 185 milligrams of cholesterol, which once sounded like a lot. But the body makes most of its own and slows down when you eat more. In large studies, up to an egg a day was not linked with more heart disease in healthy people.

There are exceptions. Some people absorb more cholesterol than others, and in several studies people with diabetes who ate many eggs did have more heart trouble. If that is you, or if your LDL runs high, talk about eggs with your doctor and look at your next blood test, not at a headline.

What comes with the eggs matters more than their number. Two eggs with spinach and tomatoes keep you full until lunch. The same two between buttered toast and bacon are another breakfast altogether, and the eggs get the blame.
`,
};
