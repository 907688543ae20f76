interface StepSample {
  startDate: Date;
  endDate: Date;
  quantity: number;
}

/** Times that lie closer together count as one. */
const TOLERANCE_MS = 1;

const isSame = (one: Date, other: Date) => Math.abs(one.getTime() - other.getTime()) < TOLERANCE_MS;
const hasSameSpan = (one: StepSample, other: StepSample) =>
  isSame(one.startDate, other.startDate) && isSame(one.endDate, other.endDate);
const overlapOf = (one: StepSample, other: StepSample) =>
  Math.min(one.endDate.getTime(), other.endDate.getTime()) -
  Math.max(one.startDate.getTime(), other.startDate.getTime());
const liesWithin = (inner: StepSample, outer: StepSample) =>
  inner.startDate >= outer.startDate && inner.endDate <= outer.endDate;

/** Adds a sample without the steps that others have counted; nothing is left of one that lies under them. */
function accept<Sample extends StepSample>(accepted: Sample[], sample: Sample): void {
  const duration = sample.endDate.getTime() - sample.startDate.getTime();
  let { quantity } = sample;
  for (let index = accepted.length - 1; index >= 0; index--) {
    const other = accepted[index];
    if (!other) continue;
    const overlap = overlapOf(sample, other);
    if (overlap < TOLERANCE_MS) continue;
    if (hasSameSpan(sample, other)) {
      if (quantity <= other.quantity) return;
      accepted.splice(index, 1);
    } else if (other.quantity === 0) {
      if (liesWithin(sample, other)) return;
    } else if (quantity === 0) return;
    else {
      quantity *= 1 - overlap / duration;
      if (quantity <= 0) return;
    }
  }
  if (quantity > 0 || (quantity === 0 && !accepted.some((other) => hasSameSpan(sample, other))))
    accepted.push({ ...sample, quantity });
}

/** A phone and a watch count the same steps: what they recorded over the same time counts once. */
export function calculateStepsAndRecords<Sample extends StepSample>(samples: Sample[] = []) {
  const accepted: Sample[] = [];
  for (const sample of samples.toSorted((one, other) => one.startDate.getTime() - other.startDate.getTime()))
    accept(accepted, sample);
  return {
    totalSteps: Math.round(accepted.reduce((sum, { quantity }) => sum + quantity, 0)),
    nonOverlappingSteps: accepted.map((sample) => ({ ...sample, quantity: Math.round(sample.quantity) })),
  };
}
