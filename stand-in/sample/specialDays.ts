import { DISHES } from './dishes';
import type { DaySketch } from './sketchDay';

/** What a feature or a test wants to find in the last days, counted back from the day on which the world began. */
export const SPECIAL_DAYS: Record<number, (day: DaySketch) => void> = {
  0(day) {
    day.night(-1.2, 6.6);
    day.swing(3.2, -20); // a dip, but never so low that the app warns of it at each start
    day.ignore(2.75, 3.75);
    day.swing(5.2, 42);
    day.meal(7.4, DISHES.granola);
    day.water(9, 12);
    day.meal(12.4, DISHES.threeSources);
    day.exercise(13.1, 35, 'Walk');
    day.water(15, 16, 'Health Connect');
    day.meal(18.8, DISHES.salmon);
  },
  1(day) {
    day.night(-1, 7);
    day.swing(2.5, -42);
    day.swing(4.9, 44);
    day.meal(7.5, DISHES.eggsOnToast, { title: null });
    day.log('NOTE', 8.2, { note: 'slept badly' });
    day.meal(10.4, DISHES.twoEggs, { machineState: 'UNREVIEWED' });
    day.gap(10.6, 11.35);
    day.meal(12.6, DISHES.sandwich);
    day.meal(15.5, DISHES.sugarFeast);
    day.exercise(17.8, 40, 'Run', true);
    day.meal(19, DISHES.spaghetti);
    day.ignore(21, 22);
  },
  2(day) {
    day.night(-0.4, 6.5);
    day.meal(7, DISHES.oatmeal);
    day.exercise(10, 45, 'Walk');
    day.meal(12.5, DISHES.soup, { type: 'FOOD', foods: [] });
    day.meal(15.6, DISHES.chocolate, { title: 'Something sweet', foods: [] });
    const dinner = day.meal(18.8, DISHES.lentils);
    const [unknown] = dinner.foods;
    if (unknown) {
      const macros = { ...unknown.macros, fiber: null, sugar: null };
      Object.assign(unknown, { unit: null, quantity: null, massGrams: null, macros });
    }
    day.log('LIFESTYLE', 21, { title: 'Sauna', note: 'Sauna', endTimestamp: day.at(21.4) });
  },
  3(day) {
    day.night(-1.3, 6.8);
    day.meal(7.6, DISHES.yogurt);
    day.meal(12.5, DISHES.chickenSalad);
    day.gap(12.6, 14.4);
    day.meal(19.1, DISHES.pizza);
  },
  /** Forty logs. */
  6(day) {
    day.night(-1, 6);
    for (let hour = 7; hour < 20; hour++) {
      day.water(hour + 0.1, 8);
      day.log('NOTE', hour + 0.4, { title: 'Busy', note: 'Busy' });
      if (hour % 4 === 0) day.meal(hour + 0.6, DISHES.apple);
      else day.log('MINDFUL_TIME', hour + 0.7, { title: 'Deep breath', endTimestamp: day.at(hour + 0.8) });
    }
  },
  /** Readings, but no log. */
  8() {},
  /** The sensor was off. */
  33: (day) => day.gap(0, 24),
  34: (day) => day.gap(0, 24),
};
