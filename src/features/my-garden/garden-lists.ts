import { DEFAULT_GROUP_ID } from './constants';
import type { GardenGroup, GardenPlant } from './schemas';

export const findPlantById = (plants: GardenPlant[], catalogueId: string) =>
  plants.find((plant) => plant.strapiKey === catalogueId);

/**
 * The user's copy of a plant: of several, the one that the catalogue's record names. A cache on the way may have kept
 * somebody else's record, whose copy isn't in this garden.
 */
export const findCopy = (plants: GardenPlant[], catalogueId: string, named?: string | null) =>
  plants.find(({ _id }) => _id === named) ?? findPlantById(plants, catalogueId);

/** The user's copy of a plant, as the catalogue's record of the plant names it. */
export const toGardenLink = ({ _id, name, groupId }: GardenPlant) => ({
  plantId: _id,
  plantName: name,
  groupId: groupId ?? DEFAULT_GROUP_ID,
});

/** A group that never changed comes last. */
export const newestGroupsFirst = (groups: GardenGroup[]) => {
  const time = ({ updatedAt }: GardenGroup) => Date.parse(updatedAt ?? '') || 0;
  return [...groups].sort((a, b) => time(b) - time(a));
};

export const getPreviews = ({ plants }: GardenGroup) => plants.map(({ thumbnail }) => thumbnail.url);

export function updateGroupsAfterPlantRemoval(
  groups: GardenGroup[],
  groupId: string,
  plantGroupId: string,
): GardenGroup[] {
  return groups.map((group) =>
    String(group.id) === groupId
      ? {
          ...group,
          plants: group.plants.filter((plant) => plant.id !== plantGroupId),
          count: Math.max(0, group.count - 1),
          updatedAt: new Date().toISOString(),
        }
      : group,
  );
}

export function updateGroupsAfterUndoPlantRemoval(
  groups: GardenGroup[],
  groupId: string,
  plantGroupId: string,
  thumbnail?: { url: string },
): GardenGroup[] {
  return groups.map((group) =>
    String(group.id) === groupId && !group.plants.some((plant) => plant.id === plantGroupId)
      ? {
          ...group,
          plants: [...group.plants, { id: plantGroupId, thumbnail: thumbnail ?? { url: '' } }],
          count: group.count + 1,
          updatedAt: new Date().toISOString(),
        }
      : group,
  );
}

/** The groups without one of them: its plants now belong to the default group. */
export function mergeIntoDefaultGroup(groups: GardenGroup[], groupId: string): GardenGroup[] {
  const removed = groups.find(({ id }) => String(id) === groupId);
  const isDefault = ({ id }: GardenGroup) => String(id) === DEFAULT_GROUP_ID;
  if (!removed || !groups.some(isDefault)) return groups;
  return groups
    .filter((group) => group !== removed)
    .map((group) =>
      isDefault(group)
        ? { ...group, count: group.count + removed.count, plants: [...removed.plants, ...group.plants] }
        : group,
    );
}
