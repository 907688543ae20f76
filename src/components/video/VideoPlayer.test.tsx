/*
 * Tests VideoPlayer with the native film replaced by a stub that draws nothing. The stub keeps its
 * latest props in mockFilm, so a test plays the part of the film by calling onLoad, onProgress,
 * onEnd or onError inside act. It also fills the ref, so that seeks land in mockSeek. As a new
 * render replaces mockFilm, its isPlaying shows what the player currently asks of the film.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { FilmPlayerProps } from '@/platform/FilmPlayer';

import { VideoPlayer, type VideoPlayerProps } from './VideoPlayer';

/**
 * Jest hoists jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockSeek = jest.fn();
let mockFilm: FilmPlayerProps;
jest.mock('@/platform/FilmPlayer', () => ({
  FilmPlayer(props: FilmPlayerProps) {
    mockFilm = props;
    if (props.ref && 'current' in props.ref)
      props.ref.current = { seek: mockSeek, enterFullscreen: () => {}, pause: () => {} };
    return null;
  },
}));

const URL = 'https://videos.test/mockFilm.mp4';
/**
 * The player calls useNavigation, which throws outside a navigation container.
 */
const open = (props: Partial<VideoPlayerProps> = {}) =>
  render(
    <NavigationContainer>
      <VideoPlayer autohideControls url={URL} {...props} />
    </NavigationContainer>,
  );
const press = (id: string) => fireEvent.press(screen.getByTestId(`VideoPlayer.${id}`));
const areControlsShown = () => !!screen.queryByTestId('VideoPlayer.toggle');

test('the controls hide when the film starts, come back at a tap, and at its end the film starts anew', () => {
  const onStart = jest.fn();
  open({ onStateChangedToPlay: onStart, thumbnailUrl: 'https://pictures.test/1.jpg' });
  press('poster');
  expect(mockFilm.isPlaying).toBe(false); // there is nothing to play yet

  act(() => mockFilm.onLoad?.(142));
  press('picture');
  expect([mockFilm.isPlaying, areControlsShown(), onStart.mock.calls.length]).toEqual([true, false, 1]);
  press('picture');
  expect([mockFilm.isPlaying, areControlsShown()]).toEqual([true, true]);
  expect(screen.getByText('2:22')).toBeTruthy();

  // Both numbers round to 142, so the player already takes this report for the end.
  act(() => mockFilm.onProgress?.(141.8, 142));
  act(() => mockFilm.onEnd?.());
  expect([mockFilm.isPlaying, areControlsShown()]).toEqual([false, true]);
  press('toggle');
  expect(mockSeek).toHaveBeenLastCalledWith(0);
  expect(mockFilm.isPlaying).toBe(true);
});

test('a film that was moved rests there, and goes on from there', () => {
  open({ autohideControls: false, autoplay: true });
  act(() => mockFilm.onLoad?.(60));
  // The tests share mockSeek, and the check below compares the complete list of calls, so earlier
  // ones have to go.
  mockSeek.mockClear();
  const slider = screen.getByLabelText('Position in the video');
  fireEvent(slider, 'slidingStart', 10);
  fireEvent(slider, 'slidingComplete', 30);
  expect(mockFilm.isPlaying).toBe(false);
  press('toggle');
  // There is one seek only: 30 of 60 is not the end, so pressing play adds no seek to 0.
  expect(mockSeek.mock.calls).toEqual([[30]]);
  expect(mockFilm.isPlaying).toBe(true);
});

test('a film that cannot be loaded says so', () => {
  open();
  act(() => mockFilm.onError('404'));
  expect(screen.getByRole('alert')).toHaveTextContent('The video could not be played.');
});
