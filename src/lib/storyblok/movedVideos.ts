interface MovedVideo {
  playbackId: string;
  /** Its file on the stream host. */
  mp4Name: string;
}

/** Films that have left Vimeo, by their numbers there. */
export const movedVideos: Readonly<{ [vimeoId: string]: MovedVideo }> = {
  '503418265': { playbackId: 'h7Qm2sXvT9cLr4WnB6kYp1ZaJd8GfE3uHo5RiN0tVqA', mp4Name: 'high.mp4' },
  '611870342': { playbackId: 'c3Vb9LkPz7TqX1mRw5NsYh8JfD2GaE6uKo4CiH0rWnM', mp4Name: 'medium.mp4' },
};
