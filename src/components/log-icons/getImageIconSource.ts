/*
 * Maps the type of a log to a bundled image; a type that is not listed gives undefined, which
 * callers use to tell whether there is a picture at all.
 */
import heart from '@/images/heart.png';
import lifestyle from '@/images/lifestyle.png';
import mindful from '@/images/mindful.png';
import pencil from '@/images/pencil_icon.png';
import plate from '@/images/plate.png';
import flower from '@/images/reproductive_flower.png';
import sleep from '@/images/sleep_icon.png';
import water from '@/images/water.png';

/**
 * Both kinds of food share the plate.
 */
const PICTURES = new Map([
  ['EXERCISE', heart],
  ['FOOD', plate],
  ['FOOD_WITH_MACROS', plate],
  ['NOTE', pencil],
  ['SLEEP', sleep],
  ['WATER_INTAKE', water],
  ['MINDFUL_TIME', mindful],
  ['LIFESTYLE', lifestyle],
  ['REPRODUCTIVE', flower],
]);

/** The built-in picture of a kind of log. */
export const getImageIconSource = (type: string): number | undefined => PICTURES.get(type);
