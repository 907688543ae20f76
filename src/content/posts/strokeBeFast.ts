/*
 * Carries the post that teaches stroke signs, with the memory aid first and the treatment times
 * and warnings after it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The bold markers enclose single letters that spell BE FAST in reading order, so reordering the
 * signs breaks the title's promise. "That hour" in the next paragraph points back to the time the
 * person was last well, the last item of the first paragraph. Keep those two paragraphs next to
 * each other.
 */
export const strokeBeFast: PostSource = {
  slug: 'stroke-be-fast',
  title: 'Learn two words: BE FAST',
  category: 'Heart Health',
  tags: ['Emergency', 'Stroke', 'Safety'],
  published: '2024-01-29',
  description: 'Every minute costs two million brain cells. The test takes ten seconds.',
  text: `
**B**alance: suddenly dizzy or unable to walk straight. **E**yes: sight gone, or double. **F**ace: one side hangs when they smile. **A**rm: one sinks when both are lifted. **S**peech: slurred, or the wrong words. **T**ime: call 911, and note when the person was last well.

That hour decides which treatment is possible. A clot can be dissolved for about four and a half hours, and pulled out for up to a day in some people.

Give nothing to eat, to drink or to swallow, not even aspirin. It could be a bleeding. If it all disappears after ten minutes, call anyway. It was a warning, and the risk is highest in the next two days.

A very low glucose can look just like a stroke. If you have a meter or see a sensor, tell the crew the number.

Four of five strokes could be prevented. Blood pressure is by far the most important thing to know about yourself.
`,
};
