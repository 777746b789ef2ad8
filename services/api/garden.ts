/*
 * Keeps a user's garden: groups, the plants in them, and the notes on those plants, with a summary
 * of care and identifications. Everything is read from and written to the caller's own record, so
 * an id from another garden is simply not found. Handlers that change something validate their
 * input first, then alter the record in memory and save it once, so a refused request leaves it as
 * it was. A garden plant has its own _id, while its plantId points to the catalogue, from which
 * names and pictures are added to each answer.
 */
import { findPlant } from '../catalogue';
import { media } from '../catalogue/media';
import { downloadAddress } from '../files';
import { type Call, jsonRecord, type RouteTable } from '../http';
import type { ApiContext } from './context';
import { CARE_TYPES, DEFAULT_GROUP, type GardenPlant, type Note, newId } from './user-records';

/** The application knows this code: it asks the user for another group. */
const GROUP_IS_FULL = '99c83e7c-d14f-4553-83d4-a71bef66eec0';
const PLANTS_PER_GROUP = 50;
const PREVIEWS = 4;

export const gardenRoutes: RouteTable<ApiContext> = {
  'GET /my-garden/group': (_call, _, context) =>
    context.ok(
      context.record.groups.map((group) => {
        // Most recently changed plants come first, so the previews show the latest four, while the
        // count covers the whole group.
        const plants = plantsOf(context, group.id);
        return {
          ...group,
          status: 1,
          count: plants.length,
          plants: plants
            .slice(0, PREVIEWS)
            .map(({ _id, plantId }) => ({ id: _id, thumbnail: thumbnail(plantId, context) })),
        };
      }),
    ),

  'POST /my-garden/group': (call, _, context) => {
    const group = { id: newId(), name: readName(call, context), updatedAt: context.time };
    context.record.groups.push(group);
    context.world.records.save();
    return context.ok({ ...group, status: 1, count: 0, plants: [] });
  },

  'PUT /my-garden/group/:id': (call, { id }, context) => {
    // The default group has to stay: plants added without a group go there, as do those whose
    // group is deleted.
    if (id === DEFAULT_GROUP) throw context.refusal(403, 'default_group');
    const group = context.find(context.record.groups, (known) => known.id === id);
    // readName runs before anything is assigned, so a missing name leaves the group untouched.
    Object.assign(group, { name: readName(call, context), updatedAt: context.time });
    context.world.records.save();
    return context.ok(group);
  },

  'DELETE /my-garden/group/:id': (_call, { id }, context) => {
    const { record, world } = context;
    if (id === DEFAULT_GROUP) throw context.refusal(403, 'default_group');
    const group = context.find(record.groups, (known) => known.id === id);
    record.groups = record.groups.filter((known) => known !== group);
    // Deleting a group keeps its plants. They must move before the save, or they would point to a
    // group that is gone and show up in none.
    for (const plant of record.plants) if (plant.groupId === id) plant.groupId = DEFAULT_GROUP;
    world.records.save();
    return context.ok({ id });
  },

  'GET /my-garden/plant': (_call, _, context) =>
    context.ok(context.record.plants.map((plant) => describe(plant, context))),

  'GET /my-garden/plant/:groupId': (call, { groupId = '' }, context) => {
    // Page 3 with a limit of 10 takes the plants 20 to 29. An unknown group gives an empty list,
    // not a 404.
    const page = Math.max(1, Number(call.query.get('page')) || 1);
    const limit = Math.max(1, Number(call.query.get('pageLimit')) || 10);
    const plants = plantsOf(context, groupId).slice((page - 1) * limit, page * limit);
    return context.ok(plants.map((plant) => describe(plant, context)));
  },

  'POST /my-garden/plant': (call, _, context) => {
    const { strapiKey, name, groupId } = jsonRecord(call);
    // What the application calls strapiKey is the catalogue's id; describe sends it back under the
    // same name.
    const catalogued = findPlant(Number(strapiKey));
    if (!catalogued) throw context.refusal(404, 'plant_not_found');
    // Without a groupId the plant goes to the default group; a groupId that isn't in the record
    // ends in a 404.
    const group = context.find(context.record.groups, ({ id }) => id === String(groupId ?? DEFAULT_GROUP));
    // With 50 plants in the group, the 51st is refused before it is created.
    refuseWhenFull(context, group.id);
    const time = context.time;
    const plant: GardenPlant = {
      _id: newId(),
      plantId: catalogued.id,
      name: String(name || catalogued.name),
      groupId: group.id,
      createdAt: time,
      updatedAt: time,
    };
    context.record.plants.push(plant);
    group.updatedAt = time;
    context.world.records.save();
    return context.ok(describe(plant, context));
  },

  'PUT /my-garden/plant/:id': (call, { id }, context) => {
    const { record, time, world } = context;
    const plant = context.find(record.plants, ({ _id }) => _id === id);
    const { name, groupId, location } = jsonRecord(call);
    // Without a groupId the plant stays where it is.
    const group = context.find(record.groups, (known) => known.id === String(groupId ?? plant.groupId));
    // The limit matters only for a move. Checked always, it would forbid renaming a plant in a
    // full group.
    if (group.id !== plant.groupId) refuseWhenFull(context, group.id);
    // An empty name keeps the old one, but an empty location is accepted, so a location can be
    // cleared.
    Object.assign(plant, {
      name: typeof name === 'string' && name ? name : plant.name,
      groupId: group.id,
      location: typeof location === 'string' ? location : plant.location,
      updatedAt: time,
    });
    group.updatedAt = time;
    world.records.save();
    return context.ok(describe(plant, context));
  },

  'DELETE /my-garden/plant/:id': (_call, { id }, context) => {
    const { record, world } = context;
    const plant = context.find(record.plants, ({ _id }) => _id === id);
    record.plants = record.plants.filter((known) => known !== plant);
    // Notes and reminders refer to the garden plant's _id, not to the catalogue's number, so those
    // of another plant of the same species remain.
    record.notes = record.notes.filter(({ plantId }) => plantId !== id);
    record.reminders = record.reminders.filter(({ plantId }) => plantId !== id);
    world.records.save();
    return context.ok({ id });
  },

  'GET /my-garden/reminder/summary': (_call, _, context) => {
    const today = new Date(context.world.now());
    /** As the application's headings say: from the first of a month, the current one counting as one. */
    const monthsUntilToday = (count: number) =>
      new Date(today.getFullYear(), today.getMonth() - count + 1).toISOString();
    // On 15 March the periods start on 1 March, 1 January and 1 October of the year before: Date
    // carries a negative month over into the previous year.
    return context.ok({
      last1Month: summary(context, monthsUntilToday(1)),
      last3Months: summary(context, monthsUntilToday(3)),
      last6Months: summary(context, monthsUntilToday(6)),
      total: summary(context, ''),
    });
  },

  'GET /my-garden/plant/:id/notes': (call, { id }, context) => {
    const page = Math.max(1, Number(call.query.get('page')) || 1);
    const size = Math.max(1, Number(call.query.get('pageSize')) || 10);
    // The newest page first, but oldest first within it: the application shows a page in reverse.
    const notes = context.record.notes.filter(({ plantId }) => plantId === id).reverse();
    // With 12 notes and a size of 5, page 1 holds the notes 8 to 12 and page 3 the notes 1 and 2,
    // each in that order.
    const shown = notes.slice((page - 1) * size, page * size).reverse();
    return context.ok(shown.map((note) => describeNote(note, context)));
  },

  'POST /my-garden/note': (call, _, context) => {
    const { record, time, world } = context;
    const { plantId } = jsonRecord(call);
    // The plant must be in the caller's garden, so no note can be attached to an unknown one.
    const plant = context.find(record.plants, ({ _id }) => _id === plantId);
    const content = readNote(call, context);
    const note: Note = { _id: newId(), plantId: plant._id, ...content, createdAt: time, updatedAt: time };
    record.notes.push(note);
    world.records.save();
    return context.ok(describeNote(note, context));
  },

  'PUT /my-garden/note/:id': (call, { id }, context) => {
    const note = context.find(context.record.notes, ({ _id }) => _id === id);
    // readNote returns both fields, so a change replaces the note's whole content: a request
    // without imagePaths leaves it without photos.
    Object.assign(note, readNote(call, context), { updatedAt: context.time });
    context.world.records.save();
    return context.ok(describeNote(note, context));
  },

  'DELETE /my-garden/note/:id': (_call, { id }, context) => {
    const { record, world } = context;
    const note = context.find(record.notes, ({ _id }) => _id === id);
    record.notes = record.notes.filter((known) => known !== note);
    world.records.save();
    return context.ok({ id });
  },
};

function plantsOf(context: ApiContext, groupId: string): GardenPlant[] {
  // Sorting works on the filtered copy. Times are compared as text, newest first, which is why
  // each change to a plant has to renew its updatedAt.
  return context.record.plants
    .filter((plant) => plant.groupId === groupId)
    .sort((a, b) => b.updatedAt.localeCompare(a.updatedAt));
}

function refuseWhenFull(context: ApiContext, groupId: string): void {
  if (plantsOf(context, groupId).length >= PLANTS_PER_GROUP) throw context.refusal(409, GROUP_IS_FULL);
}

function readName(call: Call, context: ApiContext): string {
  const { name } = jsonRecord(call);
  // A name of nothing but spaces counts as missing.
  if (typeof name !== 'string' || !name.trim()) throw context.refusal(400, 'name_missing');
  return name.trim();
}

/**
 * plantId is taken out of the rest, so it leaves only as strapiKey. If the catalogue doesn't know
 * the plant, the user's own name for it stands in as cmsName.
 */
function describe({ plantId, ...plant }: GardenPlant, context: ApiContext) {
  const catalogued = findPlant(plantId);
  return {
    ...plant,
    strapiKey: String(plantId),
    cmsName: catalogued?.name ?? plant.name,
    botanicalName: catalogued?.botanicalName ?? '',
    thumbnail: thumbnail(plantId, context),
    userId: context.user.uid,
    status: 1,
  };
}

function thumbnail(plantId: number, { origin }: ApiContext) {
  const plant = findPlant(plantId);
  return media(plant?.picture ?? 'unknown', plant?.name ?? '', origin);
}

function readNote(call: Call, context: ApiContext): Pick<Note, 'body' | 'imagePaths'> {
  const { body, imagePaths } = jsonRecord(call);
  // No list of paths means no photos, which passes the ownership check below.
  const paths = Array.isArray(imagePaths) ? imagePaths.map(String) : [];
  // The third segment of a path is the owner's uid: in "a/b/c/d.jpg" it is "c". A single path that
  // fails refuses the whole note.
  const isOwn = (path: string) => context.world.accounts.owns(context.user, path.split('/')[2] ?? '');
  // A note answers with addresses that open its photos, so it must not name somebody else's.
  if (!paths.every(isOwn)) throw context.refusal(403, 'permission_denied');
  return { body: typeof body === 'string' ? body : null, imagePaths: paths };
}

function describeNote(note: Note, { world, user, origin }: ApiContext) {
  // Only paths are stored; the addresses are made anew for each answer, with the origin of the
  // current request.
  const imageUrls = note.imagePaths.map((path) => downloadAddress(world.files, path, origin));
  return { ...note, userId: user.uid, status: 1, imageUrls };
}

function summary({ record }: ApiContext, since: string) {
  // Compares times as text, which follows the calendar as long as both sides are ISO times in UTC.
  const done = record.careDone.filter(({ at }) => at >= since);
  const identified = record.identifications.filter(({ createdAt }) => createdAt >= since);
  // Whatever is neither a disease nor a mushroom counts as a plant, so a new kind would be counted
  // here too unless it is excluded.
  const plants = identified.filter(({ kind }) => kind !== 'disease' && kind !== 'mushroom');
  // Each care type appears, with 0 if nothing was done. The recent plants are the last ten in the
  // record, in reverse order.
  return {
    reminderActivity: Object.fromEntries(
      CARE_TYPES.map((type) => [type, done.filter(({ careType }) => careType === type).length]),
    ),
    identify: {
      plant: plants.length,
      disease: identified.filter(({ kind }) => kind === 'disease').length,
      recentPlants: plants
        .slice(-10)
        .reverse()
        .map(({ resultId, createdAt, kind }) => ({
          activityDate: createdAt,
          data: {
            plant_name: findPlant(resultId)?.name ?? '',
            botanical_name: findPlant(resultId)?.botanicalName ?? '',
            match_type: kind,
          },
        })),
    },
  };
}
