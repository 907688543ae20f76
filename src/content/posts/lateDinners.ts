import type { PostSource } from '@/content/writing/postsOf';

export const lateDinners: PostSource = {
  slug: 'late-dinners',
  title: 'What late dinners do to your night',
  category: 'Sleep & Stress',
  published: '2025-09-09',
  minutes: 3,
  description: 'Three hours between dinner and bed make a calmer curve.',
  text: 'In the evening your cells respond less to insulin, so the same plate raises glucose more at nine than at six. The rise can reach into your sleep and make it lighter. If you come home late, eat the larger meal at noon and keep the evening to soup, eggs or a salad with protein.',
};
