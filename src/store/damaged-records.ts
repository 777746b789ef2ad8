import type { RootState } from './root-reducer';

/** What a value must be; an "id" is a text or a number. Of a record only the fields named here are looked at. */
type Shape<Value> = Value extends readonly (infer Entry)[]
  ? [Shape<Entry>]
  : Value extends object
    ? { [Field in keyof Value]?: Shape<Value[Field]> }
    : 'string' | 'number' | 'id';

type AnyShape = string | [AnyShape] | { [field: string]: AnyShape };

/**
 * The fields without which a screen would fail. The schemas of the server's answers ask for more than that, and for a
 * large garden they would hold up the start.
 */
const storedLists: { [Name in keyof RootState]?: Shape<RootState[Name]> } = {
  myGarden: {
    gardenGroups: [
      { id: 'id', name: 'string', count: 'number', plants: [{ id: 'string', thumbnail: { url: 'string' } }] },
    ],
    allGardenPlants: [{ _id: 'string', name: 'string', strapiKey: 'string', thumbnail: { url: 'string' } }],
  },
  reminders: {
    reminders: [
      {
        plantId: 'string',
        reminders: [
          {
            reminderType: 'string',
            repeatInterval: { interval: 'number', intervalType: 'string' },
            repeatTime: { hours: 'number', minutes: 'number' },
          },
        ],
      },
    ],
  },
  search: { recentSearches: [{ id: 'id', name: 'string' }] },
  home: {
    trending: [{ id: 'id', name: 'string', thumbnail: { url: 'string' } }],
    categories: [{ id: 'id', title: 'string' }],
    suggestions: [{ id: 'id', title: 'string', thumbnail: { formats: { small: { url: 'string' } } } }],
    trendingPlants: [{ plantId: 'string', name: 'string' }],
  },
  plantNotes: {
    unsentNotes: [
      {
        plantId: 'string',
        text: 'string',
        attachments: [{ id: 'string', slot: 'number', uri: 'string', bucketRefPath: 'string' }],
      },
    ],
  },
  gardenTips: { tips: [{ id: 'id', title: 'string', content: 'string', image: { url: 'string' } }] },
  user: { formerAccounts: [{ formerUid: 'string', uid: 'string' }] },
};

/** Takes out of a slice's lists, and of the lists in their records, what is no such record. */
export function dropDamagedRecords(name: keyof RootState, slice: object) {
  fits(slice, (storedLists[name] ?? {}) as AnyShape);
}

function fits(value: unknown, shape: AnyShape): boolean {
  if (shape === 'id') return typeof value === 'string' || typeof value === 'number';
  if (typeof shape === 'string') return typeof value === shape;
  if (Array.isArray(shape)) return Array.isArray(value) && keepFitting(value, shape[0]);
  if (typeof value !== 'object' || value === null) return false;
  for (const field in shape) {
    if (!fits((value as Record<string, unknown>)[field], shape[field]!)) return false;
  }
  return true;
}

function keepFitting(list: unknown[], shape: AnyShape) {
  const fitting = list.filter((entry) => fits(entry, shape));
  if (fitting.length < list.length) list.splice(0, list.length, ...fitting);
  return true;
}
