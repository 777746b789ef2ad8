/*
 * Answers GET requests from the catalogue's lists, which are shared between requests: sorting
 * happens on copies, so their order never changes. A handler selects its entries, shapes them for
 * the reply with the request's origin where they need addresses, and returns them through the
 * context, which also turns an unknown id into a 404. None of the handlers demands a signed-in
 * user, but a single plant also says where the caller has it in the garden.
 */
import {
  articles,
  categories,
  diseases,
  findPlant,
  harvestPlants,
  mushrooms,
  type Plant,
  plants,
  quizzes,
  tips,
} from '../catalogue';
import {
  describeArticle,
  describeCategory,
  describeDisease,
  describeHarvest,
  describeMushroom,
  describePlant,
  describeTip,
  summarizeHarvest,
  summarizePlant,
} from '../catalogue/records';
import type { Call, Reply, RouteTable } from '../http';
import type { ApiContext } from './context';
import { findByName } from './plant-names';

export const catalogueRoutes: RouteTable<ApiContext> = {
  'GET /plants': (call, _, context) => {
    const { query } = call;
    // Only the exact text "true" narrows the list to featured plants; another value, "false"
    // included, changes nothing.
    const shown = inCategory(query.get('category')).filter(
      (plant) => query.get('featured') !== 'true' || plant.featured,
    );
    // Sorts in place, which is harmless because filter made a new array. It has to come before
    // page, or each page would be sorted by itself.
    if (query.get('sort') === 'name') shown.sort((a, b) => a.name.localeCompare(b.name));
    return page(call, context, shown, summarizePlant);
  },

  'GET /plants/trending': (_call, _, context) => context.ok(trending(context)),

  'GET /plants/:id': (_call, { id }, context) => {
    const plant = context.found(findPlant(Number(id)));
    // Without a valid token there is no record, and gardenPlant becomes null. If the same plant
    // stands in the garden more than once, the first entry found is reported.
    const own = context.recordIfAny?.plants.find(({ plantId }) => plantId === plant.id);
    return context.ok({
      ...describePlant(plant, context.origin),
      gardenPlant: own ? { groupId: own.groupId, plantId: own._id, plantName: own.name } : null,
    });
  },

  'GET /search': ({ query }, _, context) => {
    const wanted = fold(query.get('plantName') ?? '');
    const named = findByName(wanted);
    // Both sides are folded, so the comparison is like with like. The names are joined with
    // commas, which keeps a text without a comma from matching across the end of one name and the
    // start of the next. A plant found by name still has to belong to the category.
    const found = inCategory(query.get('category')).filter(
      (plant) =>
        named.includes(plant) ||
        fold([plant.name, plant.botanicalName, ...(plant.otherNames ?? [])].join()).includes(wanted),
    );
    // What begins with the text stands before what only contains it.
    const rank = (plant: Plant) => (named.includes(plant) ? 0 : fold(plant.name).startsWith(wanted) ? 1 : 2);
    // The sort is stable: plants of equal rank stay in catalogue order.
    found.sort((a, b) => rank(a) - rank(b));
    return context.ok(found.map((plant) => summarizePlant(plant, context.origin)));
  },

  'GET /categories': (call, _, context) => page(call, context, categories, describeCategory),
  'GET /articles': (call, _, context) => page(call, context, articles, describeArticle),
  'GET /tips': (call, _, context) => page(call, context, tips, describeTip),
  'GET /quizzes': (_call, _, context) => context.ok(quizzes(new Date(context.world.now()))),

  'GET /diagnoses': (_call, _, context) =>
    context.ok(diseases.map((disease) => describeDisease(disease, context.origin))),
  'GET /diagnoses/:id': (_call, { id }, context) => {
    // Ids are compared as text, so "7" finds the disease 7 but "07" ends in a 404.
    const disease = context.find(diseases, (known) => String(known.id) === id);
    return context.ok(describeDisease(disease, context.origin));
  },
  'GET /mushrooms/:id': (_call, { id }, context) => {
    const mushroom = context.find(mushrooms, (known) => String(known.id) === id);
    return context.ok(describeMushroom(mushroom, context.origin));
  },

  'GET /home-harvest-plants': (_call, _, context) =>
    context.ok(harvestPlants.map((plant) => summarizeHarvest(plant, context.origin))),
  'GET /home-harvest-plants/:id': (_call, { id }, context) => {
    const plant = context.find(harvestPlants, (known) => String(known.id) === id);
    return context.ok(describeHarvest(plant, context.origin));
  },
};

function inCategory(id: string | null): Plant[] {
  // Callers sort what they get, hence a copy instead of the catalogue's own array.
  if (!id) return [...plants];
  const category = categories.find((known) => String(known.id) === id);
  // An unknown category gives an empty list, not a refusal. The test is passed on detached from
  // its category, so it must not rely on "this".
  return category ? plants.filter(category.holds) : [];
}

function page<T>(
  call: Call,
  context: ApiContext,
  list: T[],
  describe: (item: T, origin: string) => unknown,
): Reply {
  // Text that is no number becomes NaN and falls back to 1; zero and negative pages are raised to
  // 1, and 2.7 becomes 2.
  const number = Math.max(1, Math.floor(Number(call.query.get('page'))) || 1);
  const pageSize = Math.max(1, Math.floor(Number(call.query.get('pageSize'))) || 100);
  // Page 2 with 20 to a page takes the items 20 to 39. A page past the end is empty, but its
  // pagination still gives the full total.
  const shown = list.slice((number - 1) * pageSize, number * pageSize);
  const total = list.length;
  const pagination = { page: number, pageSize, pageCount: Math.ceil(total / pageSize), total };
  return context.ok(
    shown.map((item) => describe(item, context.origin)),
    { meta: { pagination } },
  );
}

/** What users identify, on top of a made-up past: the list is not empty on the first day. */
function trending({ origin, world }: ApiContext) {
  // The invented part lies between 0 and 89 and is fixed by the id: 5 gives 185 % 90 = 5, and two
  // real identifications make it 25. Nine real ones are enough to pass any plant that was never
  // identified.
  const rows = plants.map(({ id, name, botanicalName, picture }) => ({
    plantId: String(id),
    name,
    scientificName: botanicalName,
    image: `${origin}/pictures/small/${picture}.webp`,
    identifyCount: ((id * 37) % 90) + 10 * world.records.identifiedCount(id),
  }));
  return rows.sort((a, b) => b.identifyCount - a.identifyCount).slice(0, 20);
}

/** Capitals, accents and hyphens make no difference to a search. */
function fold(text: string): string {
  // NFD must come first: it splits an accented letter into the letter and its mark, and only then
  // can the mark be removed. "Aloë-Vera " becomes "aloe vera".
  return text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('-', ' ').toLowerCase().trim();
}
