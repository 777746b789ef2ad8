import { dispatch, getState } from '@/core/app-store';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { withinTime } from '@/core/within-time';
import { remindersAPI } from './endpoints';
import { findReminder } from './reminder-list';
import type { ReminderWithPeriod } from './schemas';
import { isDone } from './task-dates';

const { completeReminder, updateReminder } = remindersAPI.endpoints;

/** How long a slow list keeps a completion from its end, in milliseconds. */
const LONGEST_WAIT = 10_000;

/** Completions on their way. The stored reminder says that it is done only with the last answer. */
const underWay = new Map<string, Promise<boolean>>();

/** The list that a completion causes to be asked for anew. */
const listUnderWay = async () => dispatch(remindersAPI.util.getRunningQueryThunk('getReminders', undefined));

/** Waits for the answers to other changes of the reminder, its deletion included. */
async function untilUnchanged(reminderId: string) {
  const changes = dispatch(remindersAPI.util.getRunningMutationsThunk()).filter(({ arg }) => {
    const changed = arg.originalArgs as string | { reminderId?: string } | undefined;
    return changed === reminderId || (typeof changed === 'object' && changed.reminderId === reminderId);
  });
  if (changes.length === 0) return;
  await Promise.all(changes);
  await untilUnchanged(reminderId);
}

/**
 * Marks a reminder of a garden plant done, once however often it is pressed. False when it was not done, so that the
 * caller takes the tick back.
 */
export async function completeTask(
  reminderId: string | undefined,
  onCompleted?: (completedAt: string) => void,
): Promise<boolean> {
  const { reminders, myGarden } = getState();
  const reminder = findReminder(reminders.reminders, reminderId);
  const isInGarden = myGarden.allGardenPlants.some(({ _id }) => _id === reminder?.plantId);
  if (!reminderId || !reminder || !isInGarden) return false;
  if (isDone(reminder)) return true;
  const completion =
    underWay.get(reminderId) ??
    complete(reminder, reminderId, onCompleted).finally(() => underWay.delete(reminderId));
  underWay.set(reminderId, completion);
  return completion;
}

async function complete(
  reminder: ReminderWithPeriod,
  reminderId: string,
  onCompleted?: (completedAt: string) => void,
): Promise<boolean> {
  try {
    const lastCompletedAt = new Date().toISOString().replace(/\.\d+/, '');
    const completion = await dispatch(completeReminder.initiate(reminder));
    if (hasFailed(completion)) throw completion;
    // The next request repeats the whole reminder, and would undo what another device has changed since the last list,
    // or this one while the completion was on its way.
    await withinTime(listUnderWay(), LONGEST_WAIT);
    await untilUnchanged(reminderId);
    const stored = findReminder(getState().reminders.reminders, reminderId);
    if (!stored) return true;
    const update = await dispatch(updateReminder.initiate({ ...stored, reminderId, lastCompletedAt }));
    if (hasFailed(update)) throw update;
    onCompleted?.(lastCompletedAt);
    return true;
  } catch (error) {
    console.error('Failed to complete and update reminder:', error);
    showFailure();
    return false;
  }
}
