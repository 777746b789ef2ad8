import type { Permission } from '@/platform/permission';

/**
 * Asks for a permission, and gives nothing when the system shows no question any more. Whoever chose "Ask every time"
 * in Android's settings is asked anew, but Expo's `PermissionsService` goes on saying what it noted when they refused
 * for good: only asking tells.
 */
export async function requestPermission(
  known: Permission | null,
  request: () => Promise<Permission>,
): Promise<Permission | undefined> {
  if (known?.granted) return known;
  const answer = await request();
  // Whoever has just answered with a no needs no second question.
  const wasAsked = known?.canAskAgain !== false || answer.granted || answer.canAskAgain;
  return wasAsked ? answer : undefined;
}
