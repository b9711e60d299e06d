/*
 * Runs `VideoPlayer` on a mocked `expo-video`. The tests press buttons, change props or let the
 * mock tell of events, then look at the mock's fields and at what the callbacks heard. One player
 * serves all tests and keeps its fields from one to the next, unless something sets them again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { VideoPlayer } from './VideoPlayer';

type Listener = (event: object) => void;

/** A player that tells of what it does, as the phone's does. */
const mockPlayer = {
  status: 'readyToPlay',
  playing: false,
  loop: true,
  currentTime: 0,
  duration: 12,
  listeners: new Map<string, Set<Listener>>(),
  showFirstFrame() {},
  addListener(name: string, listener: Listener) {
    const of = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, of.add(listener));
    return { remove: () => of.delete(listener) };
  },
  tell(name: string, event: object = {}) {
    for (const listener of this.listeners.get(name) ?? []) listener(event);
  },
  set(isPlaying: boolean) {
    // Set before the event, so that a listener that reads the player finds the new state.
    this.playing = isPlaying;
    this.tell('playingChange', { isPlaying });
  },
  play() {
    this.set(true);
  },
  pause() {
    this.set(false);
  },
};

// Jest lifts this call above the imports, and lets the factory use `mockPlayer` because its name
// begins with `mock`.
jest.mock('expo-video', () => ({
  useVideoPlayer: (_source: unknown, setUp: (made: typeof mockPlayer) => void) => {
    // Runs at every render here, on the same player, so what `setUp` assigns is assigned anew.
    setUp(mockPlayer);
    return mockPlayer;
  },
  VideoView({ onFirstFrameRender }: { onFirstFrameRender: () => void }) {
    // Kept so that a test can decide when the first picture appears.
    mockPlayer.showFirstFrame = onFirstFrameRender;
    return null;
  },
}));

const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('it obeys its screen, which hears what the user does, and plays on when it is shown again', () => {
  const onPlayingChange = jest.fn();
  const show = (isPaused: boolean) => <VideoPlayer url="a.mp4" isPaused={isPaused} onPlayingChange={onPlayingChange} />;
  render(show(true));
  expect(mockPlayer.playing).toBe(false);
  screen.rerender(show(false));
  expect(mockPlayer.playing).toBe(true);
  tap('暂停');
  // In order: mounted paused, released by the screen, paused by the tap.
  expect(onPlayingChange.mock.calls).toEqual([[false], [true], [false]]);
  // The user's pause doesn't outlast a pause and release by the screen.
  screen.rerender(show(true));
  screen.rerender(show(false));
  expect(mockPlayer.playing).toBe(true);

  // Waits for more of the video, and means to play.
  mockPlayer.status = 'loading';
  act(() => mockPlayer.set(false));
  expect(onPlayingChange).toHaveBeenLastCalledWith(true);
  // The player is shared, so the next test would otherwise find it loading.
  mockPlayer.status = 'readyToPlay';
});

test('it stops at its end if asked to, and a tap begins anew', () => {
  render(<VideoPlayer url="a.mp4" endsOnce />);
  expect(mockPlayer.loop).toBe(false);
  // An end as the player reports it: at 12 of 12 seconds it stops, then tells of the end.
  act(() => {
    mockPlayer.currentTime = 12;
    mockPlayer.set(false);
    mockPlayer.tell('playToEnd');
  });
  tap('播放');
  expect(mockPlayer).toMatchObject({ playing: true, currentTime: 0 });
});

test('it tells apart whether its picture moves and whether it only means to play', () => {
  const onRunningChange = jest.fn();
  render(<VideoPlayer url="a.mp4" onRunningChange={onRunningChange} />);
  act(() => mockPlayer.showFirstFrame());
  act(() => mockPlayer.tell('statusChange', { status: 'loading' }));
  act(() => mockPlayer.tell('statusChange', { status: 'readyToPlay' }));
  tap('暂停');
  // One call at the start, before any picture, then one for each step: first picture, loading,
  // ready, tap.
  expect(onRunningChange.mock.calls).toEqual([[false], [true], [false], [true], [false]]);
});

test('a film that has failed is tried again from where it stood', () => {
  render(<VideoPlayer url="a.mp4" />);
  act(() => {
    mockPlayer.tell('timeUpdate', { currentTime: 5 });
    mockPlayer.tell('statusChange', { status: 'error' });
  });
  // The player has lost its place, so the 5 expected below must come from the `timeUpdate` told
  // before the failure.
  mockPlayer.currentTime = 0;
  fireEvent.press(screen.getByText('视频加载失败，点击重试'));
  expect(screen.queryByText('视频加载失败，点击重试')).toBeNull();
  expect(mockPlayer).toMatchObject({ playing: true, currentTime: 5 });
});
