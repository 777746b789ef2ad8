import { randomBytes } from 'node:crypto';
import type { Shelf, StateFolder } from '../state';

interface GardenGroup {
  id: string;
  name: string;
  updatedAt: string;
}

export interface GardenPlant {
  _id: string;
  /** The catalogue plant. */
  plantId: number;
  name: string;
  groupId: string;
  location?: string;
  createdAt: string;
  updatedAt: string;
}

export interface Note {
  _id: string;
  plantId: string;
  body: string | null;
  imagePaths: string[];
  createdAt: string;
  updatedAt: string;
}

export const CARE_TYPES = ['watering', 'misting', 'fertilizing', 'rotating', 'cutting', 'caring'] as const;
export type CareType = (typeof CARE_TYPES)[number];

export interface Reminder {
  _id: string;
  plantId: string;
  reminderType: CareType;
  repeatInterval: { interval: number; intervalType: 'days' | 'weeks' | 'months' };
  repeatTime: { hours: number; minutes: number };
  autoRemindersEnabled: boolean;
  lastCompletedAt?: string;
  createdAt: string;
  updatedAt: string;
}

export interface Identification {
  processId: string;
  kind: string;
  resultId: number;
  createdAt: string;
  /** Deleted from the history; it still counts in the statistics. */
  isHidden?: boolean;
}

/** What the REST server keeps of one user. */
export interface UserRecord {
  groups: GardenGroup[];
  plants: GardenPlant[];
  notes: Note[];
  reminders: Reminder[];
  careDone: { plantId: string; careType: CareType; at: string }[];
  identifications: Identification[];
  /** Credits used up on `day`; the balance is full again on the next. */
  spent: { day: string; credits: Record<string, number> };
}

export const DEFAULT_GROUP = '0';

export class UserRecords {
  private readonly shelf: Shelf<Record<string, UserRecord>>;

  constructor(
    state: StateFolder,
    private readonly now: () => number,
  ) {
    this.shelf = state.shelf('garden', () => ({}));
  }

  /** The record of a user, made when first asked for. Change it, then `save()`. */
  of(uid: string): UserRecord {
    this.shelf.value[uid] ??= {
      groups: [{ id: DEFAULT_GROUP, name: 'My Garden', updatedAt: this.time() }],
      plants: [],
      notes: [],
      reminders: [],
      careDone: [],
      identifications: [],
      spent: { day: '', credits: {} },
    };
    return this.shelf.value[uid];
  }

  save(): void {
    this.shelf.save();
  }

  remove(uid: string): void {
    delete this.shelf.value[uid];
    this.save();
  }

  reset(): void {
    this.shelf.reset();
  }

  time(): string {
    return new Date(this.now()).toISOString();
  }

  /** How often each catalogue plant was identified, by anybody. */
  identifiedCount(plantId: number): number {
    return Object.values(this.shelf.value)
      .flatMap((record) => record.identifications)
      .filter(({ kind, resultId }) => kind !== 'disease' && kind !== 'mushroom' && resultId === plantId)
      .length;
  }

  /** Gives one user everything of another: the garden of an anonymous account goes with its owner to a new one. */
  move(from: string, to: string): void {
    const source = this.shelf.value[from];
    if (!source) return;
    const target = this.of(to);
    const newIds = new Map<string, string>();
    for (const plant of source.plants) {
      // A garden holds each catalogue plant once, so notes and reminders of a second one join the first.
      const twin = target.plants.find(({ plantId }) => plantId === plant.plantId);
      if (twin) newIds.set(plant._id, twin._id);
      else target.plants.push(plant);
    }
    const moved = <T extends { plantId: string }>(items: T[]) =>
      items.map((item) => ({ ...item, plantId: newIds.get(item.plantId) ?? item.plantId }));
    target.groups.push(...source.groups.filter(({ id }) => id !== DEFAULT_GROUP));
    target.notes.push(...moved(source.notes));
    target.careDone.push(...moved(source.careDone));
    target.identifications.push(...source.identifications);
    for (const reminder of moved(source.reminders)) {
      const isKnown = target.reminders.some(
        ({ plantId, reminderType }) => plantId === reminder.plantId && reminderType === reminder.reminderType,
      );
      if (!isKnown) target.reminders.push(reminder);
    }
    this.remove(from);
  }

  overview() {
    const entries = Object.entries(this.shelf.value);
    return {
      garden: Object.fromEntries(entries.map(([uid, { reminders, spent, ...garden }]) => [uid, garden])),
      reminders: Object.fromEntries(entries.map(([uid, { reminders }]) => [uid, reminders])),
    };
  }
}

export function newId(): string {
  return randomBytes(12).toString('hex');
}
