/*
 * Contains the family dinner post, filed under Nutrition and made of literals only.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description stands on its own line merely because it is long; the break lies outside the
 * quotes and adds nothing to the string. The opening idea carries the rest: shared bowls let one
 * person take rice twice and another vegetables twice, so one pot serves different carb needs.
 */
export const cookOnceForAFamily: PostSource = {
  slug: 'cook-once-for-a-family',
  title: 'One dinner for everybody',
  category: 'Nutrition',
  tags: ['Family', 'Cooking', 'Meals'],
  published: '2023-05-22',
  description:
    'You eat fewer carbs, your son grows, your partner is bored by salad. It can still be one pot.',
  text: `
Put the meal on the table in bowls instead of on plates. Taco night does it, and so do stir-fries, curries, salad bars and baked potatoes with toppings. Everybody builds their own from the same parts: one takes rice twice, another takes vegetables twice.

Cook the base without sugar or much salt, and let each one season it. Keep one safe thing on the table that a picky child always eats, and say nothing about the rest. Children often need ten or more meetings with a vegetable before they like it, and pressure makes it worse.

Avoid calling your food a diet. Children learn how to eat by looking at you, and "I like this" teaches more than "I am not allowed to". If somebody asks why you take less pasta, the true answer is good enough: "I feel better in the afternoon."
`,
};
