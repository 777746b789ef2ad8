import { diseases, findPlant, mushrooms, plants } from '../catalogue';
import { media, published } from '../catalogue/media';
import { summarizePlant } from '../catalogue/records';
import type { Call, Reply, RouteTable } from '../http';
import { parseMultipart } from '../multipart';
import type { ApiContext } from './context';
import { spendCredit } from './credits';
import { difference, printPhoto } from './picture-index';
import { newId } from './user-records';

interface Entry {
  id: number;
  picture: string;
}

const MOST_CANDIDATES = 4;
/** A best match that is this much closer than the next is sure enough to stand alone. */
const CLEAR_LEAD = 0.6;
/**
 * A picture of ours, photographed or cropped a little, differs by no more. So does any lawn from some green picture, but
 * then from others, too.
 */
const CLOSE = { difference: 24, lead: 0.75 };

export const identifyRoutes: RouteTable<ApiContext> = {
  'POST /identify': (call, _, context) => {
    const isQuick = call.query.get('contextMenuIdentify') === 'true';
    return identifyPlant(call, context, 'plant', isQuick ? 'CONTEXT_MENU_IDENTIFY' : 'IDENTIFY');
  },
  'POST /weed/identify': (call, _, context) => identifyPlant(call, context, 'weed', 'WEED_IDENTIFY'),
  'POST /tree/identify': (call, _, context) => identifyPlant(call, context, 'tree', 'TREE_IDENTIFY'),
  'POST /toxicity/identify': (call, _, context) =>
    identifyPlant(call, context, 'toxicity', 'TOXICITY_IDENTIFY'),

  'POST /disease-identify': async (call, _, context) => {
    const found = await identify(call, context, diseases, 'disease', 'DISEASE_IDENTIFY');
    return context.ok(
      found.map(({ id, name, picture }) => ({
        id,
        name,
        featured: false,
        locale: 'en',
        ...published,
        thumbnail: media(picture, name, context.origin),
      })),
    );
  },

  'POST /mushroom/identify': async (call, _, context) => {
    const found = await identify(call, context, mushrooms, 'mushroom', 'MUSHROOM_IDENTIFY');
    return context.ok(
      found.map(({ id, name, botanicalName, picture }) => ({
        id,
        name,
        botanicalName,
        thumbnail: media(picture, name, context.origin),
      })),
    );
  },

  'GET /identify/history': (_call, _, context) =>
    context.ok(
      context.record.identifications.flatMap(({ processId, resultId, createdAt, isHidden }) => {
        const plant = findPlant(resultId);
        if (isHidden || !plant) return [];
        const { id, name, botanicalName, thumbnail } = summarizePlant(plant, context.origin);
        return [{ _id: processId, processId, createdAt, result: { id, name, botanicalName, thumbnail } }];
      }),
    ),

  'DELETE /identify/history/:processId': (_call, { processId }, context) => {
    const entry = context.find(context.record.identifications, (known) => known.processId === processId);
    entry.isHidden = true;
    context.world.records.save();
    return context.ok({ processId });
  },
};

async function identifyPlant(call: Call, context: ApiContext, kind: string, credit: string): Promise<Reply> {
  const ofKind = plants.filter(({ group }) => (kind === 'weed' || kind === 'tree' ? group === kind : true));
  const found = await identify(call, context, ofKind, kind, credit);
  return context.ok(
    found.map((plant) => {
      const summary = summarizePlant(plant, context.origin);
      return {
        ...summary,
        images: [summary.thumbnail, media(`${plant.picture}-2`, plant.name, context.origin)],
      };
    }),
  );
}

async function identify<T extends Entry>(
  call: Call,
  context: ApiContext,
  entries: T[],
  kind: string,
  credit: string,
): Promise<T[]> {
  const { record, time } = context;
  const photos = parseMultipart(call.body, call.headers['content-type'] ?? '').filter(
    ({ name, body }) => name === 'images' && body.length > 0,
  );
  // Nobody should eat a mushroom, or trust a plant with a child, on a guess.
  const search = kind === 'mushroom' || kind === 'toxicity' ? recognize : nearest;
  const found = await search(
    photos.map(({ body }) => body),
    entries,
  ).catch(() => undefined);
  if (!found) throw context.refusal(400, 'no_readable_photo');
  spendCredit(context, credit);
  const [best] = found;
  if (best) record.identifications.push({ processId: newId(), kind, resultId: best.id, createdAt: time });
  context.world.records.save();
  return found;
}

/** The entries whose pictures look most like the photos, best first. */
export async function nearest<T extends Entry>(photos: Buffer[], entries: T[]): Promise<T[] | undefined> {
  if (photos.length === 0) return;
  const ranked = await rank(photos, entries);
  const [first, second] = ranked;
  const isClear = first && second && first.distance < second.distance * CLEAR_LEAD;
  return ranked.slice(0, isClear ? 1 : MOST_CANDIDATES).map(({ entry }) => entry);
}

/** The one entry that every photo is surely of, if there is one. */
export async function recognize<T extends Entry>(photos: Buffer[], entries: T[]): Promise<T[] | undefined> {
  if (photos.length === 0) return;
  const matches = await Promise.all(
    photos.map(async (photo) => {
      const [first, second] = await rank([photo], entries);
      const isClose =
        first && second && first.distance <= Math.min(CLOSE.difference, second.distance * CLOSE.lead);
      return isClose ? first.entry : undefined;
    }),
  );
  const [match] = matches;
  return match && matches.every((other) => other === match) ? [match] : [];
}

async function rank<T extends Entry>(photos: Buffer[], entries: T[]) {
  const prints = await Promise.all(photos.map(printPhoto));
  const ranked = await Promise.all(
    entries.map(async (entry) => {
      const pictures = [entry.picture, `${entry.picture}-2`];
      const pairs = prints.flatMap((print) => pictures.map((picture) => difference(print, picture)));
      return { entry, distance: Math.min(...(await Promise.all(pairs))) };
    }),
  );
  return ranked.sort((a, b) => a.distance - b.distance);
}
