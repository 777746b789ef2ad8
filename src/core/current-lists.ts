import type { BaseQuery } from './base-query';
import { hasFailed } from './query-errors';

/** How many changes the server has confirmed since the start. */
const confirmedChanges = { gardenGroups: 0, gardenPlants: 0, reminders: 0 };

type List = keyof typeof confirmedChanges;

/** What an endpoint says of itself in its `extraOptions`. */
export type ListOptions = { readsList?: List; changesLists?: List[] };

/**
 * The device shows a change as soon as it is confirmed, and a list that was asked for before would undo it. So that one
 * is asked for anew before anybody sees it: the library would first store it.
 */
export const withCurrentLists =
  (query: BaseQuery): BaseQuery =>
  async (args, api, options) => {
    const { readsList, changesLists = [] }: ListOptions = options ?? {};
    for (;;) {
      const changesBefore = readsList && confirmedChanges[readsList];
      const answer = await query(args, api, options);
      if (!hasFailed(answer)) for (const list of changesLists) confirmedChanges[list] += 1;
      if (answer.error || !readsList || confirmedChanges[readsList] === changesBefore) return answer;
    }
  };
