/** The codes that a failed garden call carries in the body's `data`. */
export const MyGardenErrorCodes = {
  GARDEN_GROUP_SAVE_LIMIT_REACHED: '99c83e7c-d14f-4553-83d4-a71bef66eec0',
} as const;

/** The group that every garden has; it can be neither renamed nor deleted. */
export const DEFAULT_GROUP_ID = '0';

export const LARGEST_GROUP_COUNT = 20;

/** The pages of the garden tab, in their order. */
export const MyGardenTabs = { GARDEN: 'garden', TASKS: 'tasks', HISTORY: 'history' } as const;
export type MyGardenTabs = (typeof MyGardenTabs)[keyof typeof MyGardenTabs];
