import compare from '@/images/video-guides/compare.webp';
import glucose from '@/images/video-guides/glucose.webp';
import meal from '@/images/video-guides/meal.webp';
import program from '@/images/video-guides/program.webp';
import tour from '@/images/video-guides/tour.webp';

interface Preview {
  /** A built-in picture. */
  thumbnail: number;
  /** Minutes and seconds. */
  duration: string;
}

/** What the list shows of a guide before it is opened, by the guide's id. */
export const VIDEO_GUIDE_PREVIEWS: Readonly<{ [loomId: string]: Preview }> = {
  '4b1f6c0d9a7e4f33b5d2c8e10f6a7b91': { thumbnail: tour, duration: '21:20' },
  a03de58c714b4c0f9e26b7d1508fc342: { thumbnail: meal, duration: '2:22' },
  c92b70ef3d184a65801b4fe7a6d35c08: { thumbnail: program, duration: '15:55' },
  '7e5ac1b84f9043d2a6f80b3c92d71e5f': { thumbnail: glucose, duration: '12:57' },
  '1d86f3a92c5e4b7098ea5c04b7f2d36a': { thumbnail: compare, duration: '15:46' },
};
