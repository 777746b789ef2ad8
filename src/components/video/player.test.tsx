/*
 * Checks when a film that was halted starts again on the return to the front. A row sets the
 * player's duration and clock, mounts the component and calls the newest AppState listener with
 * 'active'.
 */
import { act, render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { AppState } from 'react-native';
import Player from './player';

const part = { startSeconds: 0, endSeconds: 4.04 };

// What is left before the end decides: at 3 of 5 s there are 2 s to go, more than the 0.1 s that
// counts as the end, while at 5 of 5 there is nothing. A loop has no end, and a duration of 0
// counts as none.
it.each([
  { film: { loop: false }, haltedAt: 3, playsOn: true },
  { film: { loop: false }, haltedAt: 5, playsOn: false },
  { film: { loop: true }, haltedAt: 5, playsOn: true },
  { film: { loop: false }, duration: 0, haltedAt: 0, playsOn: true },
  { film: { loop: false, part }, haltedAt: 3, playsOn: true },
  // Android says it less exactly than it was told.
  { film: { loop: false, part }, haltedAt: Math.fround(4.04), playsOn: false },
  { film: { play: false }, haltedAt: 0, playsOn: false },
])(
  '$film, halted by Android at $haltedAt s: plays on $playsOn',
  ({ film, duration = 5, haltedAt, playsOn }) => {
    const onChange = jest.spyOn(AppState, 'addEventListener');
    // The double has one player for all.
    const player = Object.assign(useVideoPlayer(null), { duration, currentTime: haltedAt });
    render(<Player source={null} {...film} />);
    // Cleared after the mount, whose own effect may have called `play` already.
    const play = jest.spyOn(player, 'play').mockClear();
    act(() => onChange.mock.lastCall?.[1]('active'));
    expect(play).toHaveBeenCalledTimes(playsOn ? 1 : 0);
  },
);
