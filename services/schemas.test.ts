/*
 * Runs the local services and reads their answers with the response schemas of the application, so
 * a change on either side that breaks the other shows up here. One server, one anonymous token and
 * one garden plant with a note are made before the tests and shared by them. Requests go through
 * call; expectToFit adds the check against a schema. Later steps rely on what earlier ones stored,
 * since a list that comes back empty counts as a failure.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ZodType } from 'zod';
import { dayjs } from '@/core/dates';
import { CreditResponseScheme, MigrationResponseScheme } from '@/core/identity/schemas';
import { AIChatResponseSchema } from '@/features/ask-botanist/schemas';
import * as category from '@/features/catalogue/category/schemas';
import { GetDiseaseDetailResponseScheme } from '@/features/catalogue/disease/schemas';
import { GetHomeHarvestPlantDetailResponseSchema } from '@/features/catalogue/harvest/schemas';
import { GetMushroomDetailResponseSchema } from '@/features/catalogue/mushroom/schemas';
import { GetPlantDetailResponseScheme } from '@/features/catalogue/plant/schemas';
import * as search from '@/features/catalogue/search/schemas';
import { GetGardeningTipsResponseSchema } from '@/features/home/garden-tips/schemas';
import { GetAllHomeHarvestPlantsResponseSchema } from '@/features/home/harvest/schemas';
import * as home from '@/features/home/schemas';
import { GetWeeklyQuizResponseSchema } from '@/features/home/weekly-quiz/schemas';
import { weekOfYear } from '@/features/home/weekly-quiz/week-of-year';
import { GetDiseaseResponseScheme } from '@/features/identification/diagnose/schemas';
import * as identification from '@/features/identification/schemas';
import { GetPlantNotesResponseScheme } from '@/features/my-garden/plant-notes/schemas';
import * as garden from '@/features/my-garden/schemas';
import { GetSnapHistoryResponseSchema } from '@/features/my-garden/snap-history/schemas';
import * as reminders from '@/features/reminders/schemas';
import {
  GetPlantFinderResponseSuccessScheme,
  GetTagsResponseScheme,
} from '@/features/tools/plant-finder/schemas';
import { PostWaterCalculatorResponseScheme } from '@/features/tools/water-calculator/schemas';
import { diseases, harvestPlants, mushrooms, plants, quizzes } from './catalogue';
import { type Services, startServices } from './server';

/** The services import nothing from the application; that the two agree is seen here. */
let services: Services;
let token: string;
let plantId: string;

/**
 * Without a body this is a GET, with one a POST. A form goes to fetch untouched, since fetch then
 * writes the multipart boundary itself; other bodies become JSON. The token is read at the time of
 * the call, so beforeAll has to set it first.
 */
async function call(path: string, body?: unknown) {
  const isForm = body instanceof FormData;
  const answer = await fetch(`${services.url}/api${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { 'X-TOKEN': token },
    body: isForm || !body ? (body as FormData) : JSON.stringify(body),
  });
  return answer.json();
}

/** Some schemas take a faulty list for an empty one, so what is read must be as long as what was sent. */
async function expectToFit(schema: ZodType, path: string, body?: unknown) {
  const answer = await call(path, body);
  const read = schema.safeParse(answer);
  // The path stands on both sides so that a mismatch names the request it came from, and three
  // issues are enough to see the cause. A good read has no error, which leaves issues undefined.
  expect({ path, issues: read.error?.issues.slice(0, 3) }).toEqual({ path, issues: undefined });
  const { data } = read.data as { data?: unknown };
  // Answers whose data is no list are done here: the schema has had its say.
  if (!Array.isArray(answer.data)) return;
  // An empty list would fit a schema without showing it a single entry.
  expect(answer.data.length).toBeGreaterThan(0);
  expect(data).toHaveLength(answer.data.length);
}

// The order matters: the token comes from the sign-up, the plant needs the token, and the note
// needs the plant's id. Port 0 lets runs side by side get ports of their own.
beforeAll(async () => {
  services = await startServices({ port: 0, stateDir: 'memory' });
  const signUp = `${services.url}/identitytoolkit.googleapis.com/v1/accounts:signUp`;
  token = (await (await fetch(signUp, { method: 'POST' })).json()).idToken;
  plantId = (await call('/my-garden/plant', { strapiKey: 1, name: 'Monty', groupId: '0' })).data._id;
  await call('/my-garden/note', { plantId, body: 'A new leaf', imagePaths: [] });
});
afterAll(() => services.close());

it.each<[string, ZodType]>([
  ['/user/credit', CreditResponseScheme],
  ['/user/me?anonymousAuthId=x', MigrationResponseScheme],
  ['/plants?featured=true&page=1&pageSize=20&sort=id&locale=en', home.GetFeaturedPlantsResponseScheme],
  ['/plants/trending?locale=en', home.GetTrendingPlantsResponseScheme],
  ['/categories?pageSize=20&page=1&sort=rank&locale=en', home.GetCategoryResponseScheme],
  ['/articles?pageSize=20&page=1&locale=en', home.GetSuggestionResponseScheme],
  ['/weather?latitude=41.0082&longitude=28.97', home.GetWeatherResponseScheme],
  ['/tips?locale=en', GetGardeningTipsResponseSchema],
  ['/quizzes?locale=en', GetWeeklyQuizResponseSchema],
  ['/home-harvest-plants', GetAllHomeHarvestPlantsResponseSchema],
  ['/diagnoses', GetDiseaseResponseScheme],
  ['/search?plantName=lily&locale=en', search.GetSearchResponseScheme],
  ['/plants?category=2&page=1&pageSize=20&sort=name&locale=en', category.GetSearchResponseScheme],
  ['/tags?locale=en', GetTagsResponseScheme],
  ['/finder?locale=en&light=low&care=easy&category=1', GetPlantFinderResponseSuccessScheme],
  ['/my-garden/group', garden.GetGardenGroupResponseScheme],
  ['/my-garden/plant', garden.GetGardenPlantsResponseScheme],
  ['/my-garden/plant/0?page=1&pageLimit=10', garden.GetGroupPlantsResponseScheme],
])('%s', (path, schema) => expectToFit(schema, path));

// Asked in turn and not at once, so the first entry that doesn't fit ends the test with its path.
it('describes every plant, disease, mushroom and harvest plant', async () => {
  for (const { id } of plants) await expectToFit(GetPlantDetailResponseScheme, `/plants/${id}`);
  for (const { id } of diseases) await expectToFit(GetDiseaseDetailResponseScheme, `/diagnoses/${id}`);
  for (const { id } of mushrooms) await expectToFit(GetMushroomDetailResponseSchema, `/mushrooms/${id}`);
  for (const { id } of harvestPlants) {
    await expectToFit(GetHomeHarvestPlantDetailResponseSchema, `/home-harvest-plants/${id}`);
  }
});

it('gives the quiz the week that its own pages show', () => {
  // Walks 377 days, from 20 December 2026 to 31 December 2027, over a turn of the year, where week
  // numbers start again. At 23:30 the date in UTC is already the next one wherever local time lies
  // behind it, so a mix of the two would show.
  for (let day = dayjs('2026-12-20T23:30'); day.year() < 2028; day = day.add(1, 'day')) {
    expect([day.format(), quizzes(day.toDate())[0]?.week]).toEqual([day.format(), weekOfYear(day)]);
  }
});

it('answers what a user sends', async () => {
  const care = { plantId, reminderType: 'watering' };
  const repeat = {
    repeatInterval: { interval: 1, intervalType: 'weeks' },
    repeatTime: { hours: 9, minutes: 0 },
  };
  // The reminder has to exist before it is completed and before the lists and summaries below are
  // read.
  await expectToFit(reminders.ReminderResponseScheme, '/my-garden/reminder', { ...care, ...repeat });
  await expectToFit(reminders.CompleteReminderResponseScheme, '/my-garden/reminder/complete', care);
  await expectToFit(reminders.GetReminderResponseScheme, '/my-garden/reminder');
  await expectToFit(reminders.GetReminderSummaryResponseScheme, `/my-garden/reminder/${plantId}/summary`);
  // Filled by the note from beforeAll.
  await expectToFit(GetPlantNotesResponseScheme, `/my-garden/plant/${plantId}/notes?page=1&pageSize=10`);

  const upload = (picture: string) => {
    const photo = new FormData();
    // The bytes stay WebP, whatever the type and the file name say.
    const file = new Uint8Array(readFileSync(join(__dirname, 'pictures', `${picture}.webp`)));
    photo.append('images', new Blob([file], { type: 'image/jpeg' }), 'image0.jpg');
    return photo;
  };
  const photo = upload('rose');
  // One form serves several requests: fetch encodes it afresh for each.
  for (const path of ['/identify', '/weed/identify', '/toxicity/identify', '/tree/identify']) {
    await expectToFit(identification.PostPlantIdentificationResponseScheme, path, photo);
  }
  await expectToFit(identification.PostDiseaseIdentificationResponseScheme, '/disease-identify', photo);
  await expectToFit(
    identification.PostMushroomIdentificationResponseScheme,
    '/mushroom/identify',
    upload('morel'),
  );
  // Comes after the identifications, which give the history its entries.
  await expectToFit(GetSnapHistoryResponseSchema, '/identify/history?locale=en');
  await expectToFit(garden.GetPlantStatisticsSummaryResponseScheme, '/my-garden/reminder/summary');

  const water = { humidity: 40, isIndoor: true, potDiameter: 20, temperature: 22 };
  await expectToFit(PostWaterCalculatorResponseScheme, '/water-calculator', water);
  const question = { role: 'user', content: [{ type: 'text', text: 'Is a rose safe for cats?' }], date: '' };
  // Sent by call and not expectToFit, because token counts are added before the schema reads the
  // answer. They come after the spread and so replace counts that the answer may carry; parse
  // throws where the two don't fit.
  const { data } = await call('/chat', { messages: [question], stream: false });
  const answer = AIChatResponseSchema.parse({ ...data, tokens: { input: 1, output: 1 } });
  expect(answer.choices[0]?.message.content).toContain("From here I can't tell");
});
