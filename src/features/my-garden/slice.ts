import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import { DEFAULT_GROUP_ID } from './constants';
import {
  findPlantById,
  mergeIntoDefaultGroup,
  toGardenLink,
  updateGroupsAfterPlantRemoval,
  updateGroupsAfterUndoPlantRemoval,
} from './garden-lists';
import type { GardenGroup, GardenPlant, UpdateGardenPlantRequest } from './schemas';

export type RemoveType = 'delete' | 'remove-from-group';

/** A removal that the server hears of once its undo toast has closed. */
export type PendingPlantDeletion = {
  plant: GardenPlant;
  groupId: string;
  /** The garden record of the plant. */
  plantGroupId: string;
  removeType: RemoveType;
};

export type MyGardenState = {
  gardenGroups: GardenGroup[];
  /** Newest first. */
  allGardenPlants: GardenPlant[];
  /** Until this account's garden has been read, an empty list says nothing. */
  isGardenRead: boolean;
  pendingPlantDeletion: PendingPlantDeletion | null;
  /** Garden records that the server was told to delete. They stay hidden: lists under way may still hold them. */
  deletedPlantIds: string[];
  /** Where the plant detail screen saves without asking. */
  currentGroup: { id: string; name: string; count: number } | null;
  /** Groups that stay hidden unless the server fails to remove them: lists under way may still hold them. */
  removedGroupIds: string[];
};

const initialState: MyGardenState = {
  gardenGroups: [],
  allGardenPlants: [],
  isGardenRead: false,
  pendingPlantDeletion: null,
  deletedPlantIds: [],
  currentGroup: null,
  removedGroupIds: [],
};

const newestFirst = (plants: GardenPlant[]) =>
  plants
    .map((plant) => ({ plant, time: Date.parse(plant.updatedAt) || 0 }))
    .sort((a, b) => b.time - a.time)
    .map(({ plant }) => plant);

const pendingDeletion = ({ pendingPlantDeletion }: MyGardenState) =>
  pendingPlantDeletion?.removeType === 'delete' ? pendingPlantDeletion : null;

/** Garden records that lists must not show, whatever the server says of them. */
const hiddenPlantIds = createSelector(
  [pendingDeletion, ({ deletedPlantIds }: MyGardenState) => deletedPlantIds],
  (pending, deleted) => (pending ? [...deleted, pending.plantGroupId] : deleted),
);

function putBack(state: MyGardenState, { plant, groupId, plantGroupId, removeType }: PendingPlantDeletion) {
  if (removeType === 'delete') state.allGardenPlants = newestFirst([...state.allGardenPlants, plant]);
  state.gardenGroups = updateGroupsAfterUndoPlantRemoval(
    state.gardenGroups,
    groupId,
    plantGroupId,
    plant.thumbnail,
  );
}

const myGardenSlice = createSlice({
  name: 'myGarden',
  initialState,
  reducers: {
    setGardenGroups(state, { payload }: PayloadAction<GardenGroup[]>) {
      const hidden = [...state.deletedPlantIds, state.pendingPlantDeletion?.plantGroupId];
      const groups = payload.map((group) => ({
        ...group,
        plants: group.plants.filter(({ id }) => !hidden.includes(id)),
      }));
      state.gardenGroups = state.removedGroupIds.reduce(mergeIntoDefaultGroup, groups);
      const current = groups.find(({ id }) => String(id) === state.currentGroup?.id);
      // The group on view may have been deleted on another device.
      if (!current) state.currentGroup = null;
      else if (state.currentGroup) state.currentGroup.name = current.name;
    },
    setAllGardenPlants(state, { payload }: PayloadAction<GardenPlant[]>) {
      const pending = pendingDeletion(state)?.plant.strapiKey;
      state.allGardenPlants = newestFirst(
        payload.filter(({ _id, strapiKey }) => strapiKey !== pending && !state.deletedPlantIds.includes(_id)),
      );
      state.isGardenRead = true;
    },
    /** A changed plant comes first at once: with the server's next list, it would move from under a finger. */
    changePlant(
      state,
      { payload }: PayloadAction<{ plantGroupId: string; change: UpdateGardenPlantRequest }>,
    ) {
      const plant = state.allGardenPlants.find(({ _id }) => _id === payload.plantGroupId);
      if (!plant) return;
      Object.assign(plant, payload.change, {
        strapiKey: plant.strapiKey,
        updatedAt: new Date().toISOString(),
      });
      state.allGardenPlants = [plant, ...state.allGardenPlants.filter((other) => other !== plant)];
    },
    deletePlant(
      state,
      { payload }: PayloadAction<{ plantId: string } & Omit<PendingPlantDeletion, 'plant'>>,
    ) {
      const { plantId, ...removal } = payload;
      const plant =
        state.allGardenPlants.find(({ _id }) => _id === removal.plantGroupId) ??
        findPlantById(state.allGardenPlants, plantId);
      if (!plant) return;
      state.pendingPlantDeletion = { plant, ...removal };
      if (removal.removeType === 'delete') {
        state.allGardenPlants = state.allGardenPlants.filter((other) => other.strapiKey !== plantId);
      }
      state.gardenGroups = updateGroupsAfterPlantRemoval(
        state.gardenGroups,
        removal.groupId,
        removal.plantGroupId,
      );
    },
    undoDeletePlant(state) {
      if (state.pendingPlantDeletion) putBack(state, state.pendingPlantDeletion);
      state.pendingPlantDeletion = null;
    },
    /** The removal has been sent, or another change carries it out. */
    clearPendingPlantDeletion(state) {
      const deletion = pendingDeletion(state);
      if (deletion) state.deletedPlantIds.push(deletion.plantGroupId);
      state.pendingPlantDeletion = null;
    },
    /** The server has failed to delete the plant. */
    restorePlant(state, { payload }: PayloadAction<PendingPlantDeletion>) {
      const { deletedPlantIds } = state;
      // Another account has begun its own garden.
      if (!deletedPlantIds.includes(payload.plantGroupId)) return;
      state.deletedPlantIds = deletedPlantIds.filter((id) => id !== payload.plantGroupId);
      putBack(state, payload);
    },
    /** The server has deleted the plant, whichever way it was asked to. */
    forgetPlant(state, { payload }: PayloadAction<string>) {
      state.deletedPlantIds.push(payload);
      const plant = state.allGardenPlants.find(({ _id }) => _id === payload);
      if (!plant) return;
      state.allGardenPlants = state.allGardenPlants.filter(({ _id }) => _id !== payload);
      state.gardenGroups = updateGroupsAfterPlantRemoval(
        state.gardenGroups,
        toGardenLink(plant).groupId,
        payload,
      );
    },
    /** Hides a group from now on, whatever the server says of it. */
    hideGroup(state, { payload }: PayloadAction<string>) {
      state.removedGroupIds.push(payload);
      state.gardenGroups = mergeIntoDefaultGroup(state.gardenGroups, payload);
      if (state.currentGroup?.id === payload) state.currentGroup = null;
    },
    /** Lets a hidden group show again. The next list of the server tells whether it is still there. */
    unhideGroup(state, { payload }: PayloadAction<string>) {
      state.removedGroupIds = state.removedGroupIds.filter((id) => id !== payload);
    },
    setCurrentGroup(state, { payload }: PayloadAction<MyGardenState['currentGroup']>) {
      state.currentGroup = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
  selectors: {
    selectMyGarden: (state) => state,
    selectGardenGroups: (state) => state.gardenGroups,
    /** The group that a plant names. It may have been removed, and the plants' list is yet to come anew. */
    selectGroupOfPlant({ gardenGroups, removedGroupIds }, groupId = '') {
      const shownId = removedGroupIds.includes(groupId) ? DEFAULT_GROUP_ID : groupId;
      return gardenGroups.find(({ id }) => String(id) === shownId);
    },
    selectPendingDeletePlant: pendingDeletion,
    selectHiddenPlantIds: hiddenPlantIds,
  },
});

export const {
  setGardenGroups,
  setAllGardenPlants,
  changePlant,
  deletePlant,
  undoDeletePlant,
  clearPendingPlantDeletion,
  restorePlant,
  forgetPlant,
  hideGroup,
  unhideGroup,
  setCurrentGroup,
} = myGardenSlice.actions;
export const {
  selectMyGarden,
  selectGardenGroups,
  selectGroupOfPlant,
  selectPendingDeletePlant,
  selectHiddenPlantIds,
} = myGardenSlice.selectors;
export const myGardenReducer = myGardenSlice.reducer;
