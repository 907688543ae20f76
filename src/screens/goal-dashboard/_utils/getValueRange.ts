/**
 * Finds the value range of a chart, with a margin around the values; no values give 0 to 0.
 */
const MARGIN = 0.1;
const MARGIN_OF_EQUAL_VALUES = 0.2;
const MARGIN_OF_ZEROS = 50;

/** From where to where a chart of these values reaches. */
export function getValueRange(values: readonly number[]): [lowest: number, highest: number] {
  if (!values.length) return [0, 0];
  const [min, max] = [Math.min(...values), Math.max(...values)];
  if (min === max) {
    // A lone 50 gets a margin of 10, thus 40 to 60; without one the range would have no height.
    const margin = min === 0 ? MARGIN_OF_ZEROS : Math.abs(min * MARGIN_OF_EQUAL_VALUES);
    return [min - margin, max + margin];
  }
  // 70 and 80 give a margin of 1, thus 69 to 81.
  const margin = (max - min) * MARGIN;
  return [min > 0 ? min - margin : 0, max + margin];
}
