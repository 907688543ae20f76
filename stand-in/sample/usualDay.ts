/*
 * Fills a day sketch with ordinary events, drawn from the random function it is given. Hours
 * wander around fixed ones, dishes are picked from lists, and the rest happens by chance. All
 * draws come from one sequence, so adding, removing or moving one changes what the later ones
 * yield.
 */
import { type Dish, DISHES } from './dishes';
import { normal } from './random';
import type { DaySketch } from './sketchDay';

const BREAKFASTS = [DISHES.eggsOnToast, DISHES.oatmeal, DISHES.yogurt, DISHES.peanutToast, DISHES.granola];
const LUNCHES = [DISHES.sandwich, DISHES.chickenSalad, DISHES.soup, DISHES.burger, DISHES.tofuBowl];
const SNACKS = [DISHES.apple, DISHES.banana, DISHES.chocolate, DISHES.hummus];
const DINNERS = [DISHES.salmon, DISHES.spaghetti, DISHES.chickenRice, DISHES.pizza, DISHES.lentils];

/** A day like most others: three or four meals, some water, now and then exercise, a low or a gap. */
export function usualDay(day: DaySketch, random: () => number) {
  // The shift is at most a quarter of an hour either way: about(7.6) lies between 7.35 and 7.85.
  const about = (hour: number) => hour + 0.5 * (random() - 0.5);
  // One number is drawn even if nothing happens; happen may draw more, but only when the chance is
  // met.
  const sometimes = (chance: number, happen: () => void) => random() < chance && happen();
  const eat = (hour: number, dishes: Dish[]) => {
    const dish = dishes[Math.floor(random() * dishes.length)];
    if (dish) day.meal(about(hour), dish);
  };

  day.night(about(-1), about(6.7));
  eat(7.6, BREAKFASTS);
  day.water(about(9.5), 12);
  eat(12.5, LUNCHES);
  day.water(about(14), 16, 'Health Connect');
  sometimes(0.5, () => eat(15.8, SNACKS));
  sometimes(0.25, () => day.exercise(about(17.4), 35, 'Walk'));
  // Drawn apart from the walk, so a day can have both.
  sometimes(0.15, () => day.exercise(about(17.4), 40, 'Run', true));
  eat(19, DINNERS);
  sometimes(0.2, () => {
    const hour = about(21.5);
    day.log('MINDFUL_TIME', hour, { title: 'Meditation', endTimestamp: day.at(hour + 0.25) });
  });
  sometimes(0.15, () => day.log('NOTE', about(20), { title: 'Feeling tired', note: 'Feeling tired' }));
  sometimes(0.15, () => day.swing(about(10.5), 34 + 4 * normal(random)));
  sometimes(0.1, () => day.swing(about(3), -30));
  sometimes(0.12, () => day.gap(about(21), about(22.3)));
}
