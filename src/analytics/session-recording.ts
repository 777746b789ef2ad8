/*
 * Starts session recording and ties it to a user id; a failure to set the id is logged, not
 * thrown.
 */
import { setSessionUserId, startSessionRecording } from '@/platform/session-recording';

export const clarity = () => startSessionRecording();

export function setClarityUserId(id: string) {
  try {
    setSessionUserId(id);
  } catch (error) {
    console.error('Error setting Clarity customer user id:', error);
  }
}
