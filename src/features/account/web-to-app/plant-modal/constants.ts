/** What the plant modal can show, as its route's `type` says. */
export const PlantModalEnum = { W2W_CLIPBOARD_PERMISSION: 0 } as const;
