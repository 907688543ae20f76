import type { PostSource } from '@/content/writing/postsOf';

export const thyroidAndWeight: PostSource = {
  slug: 'thyroid-and-weight',
  title: 'Is it my thyroid?',
  category: 'Hormones',
  tags: ['Thyroid', 'Weight', 'Energy'],
  published: '2022-03-16',
  description: 'It is the first suspect when the scale goes up, and usually innocent.',
  text: `
The thyroid sets the speed at which cells work. If it is slow, you are cold, tired, constipated and sad, your skin is dry, and you gain weight. How much? Mostly five to ten pounds, and much of it is water and salt. Thirty pounds have other reasons.

One blood value, TSH, answers the question. If it is high, the test is repeated together with free T4. Treatment is a tablet in the morning, on an empty stomach, half an hour before coffee. Iron, calcium and soy should stay four hours away from it.

With the right dose the weight of the illness goes. It does not go further. Taking more than you need costs muscle and bone and harms the heart.

If your thyroid is fine, that is good news and a disappointment at once. Look next at sleep, at medicines that you began in the last year, and at what has become of your steps.
`,
};
