/**
 * The app's mark on a grid of 24 by 24: a disc, parted by the line that glucose draws after a meal.
 * The icons in the app, the app's own icon and the brand logo are all made of it.
 */
export const mark = {
  above:
    'M2.36 14.64Q3.88 13.4 5.41 11.04Q8.02 7 10.2 7Q12.17 7 14.54 9.39Q17.59 12.46 21.97 12.72A10 10 0 1 0 2.36 14.64Z',
  below:
    'M3.11 16.58Q5.16 15.11 7.09 12.12Q9.11 9 10.2 9Q11.34 9 13.12 10.8Q16.65 14.35 21.63 14.71A10 10 0 0 1 3.11 16.58Z',
};
