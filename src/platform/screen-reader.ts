import { AccessibilityInfo } from 'react-native';
import { getAppState, nextReturn } from './app-state';

/** For what comes by itself, of which TalkBack says nothing. Whoever is in another application hears it on return. */
export async function announce(text: string): Promise<void> {
  if (getAppState() === 'background') await nextReturn();
  AccessibilityInfo.announceForAccessibility(text);
}

/** How long something to press that would leave after `time` has to stay for this user, in milliseconds. */
export const timeToPress = (time: number): Promise<number> =>
  AccessibilityInfo.getRecommendedTimeoutMillis(time);
