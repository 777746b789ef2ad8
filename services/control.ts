import { z } from 'zod';
import { type Call, json, jsonRecord, Refusal, routes } from './http';
import { type ScriptedAnswer, ScriptedAnswerSchema } from './settings';
import type { World } from './world';

const DONE = { body: { success: true } };

/** How tests and people steer the services. */
export const controlRoutes = routes<World>({
  'POST /control/reset': (_call, _, world) => {
    world.reset();
    return DONE;
  },

  'GET /control/log': (_call, _, { log }) => ({ body: log.list() }),

  'POST /control/answers': (call, _, { settings }) => {
    const answers = z.array(ScriptedAnswerSchema).safeParse(json(call));
    // Taken as it stands, a slip in a test would show up far from its cause.
    if (!answers.success) throw new Refusal(400, { error: z.prettifyError(answers.error) });
    settings.value.answers.push(...answers.data);
    settings.save();
    return DONE;
  },

  'PUT /control/remote-config': (call, _, { settings }) => {
    const values = jsonRecord(call);
    if (Object.values(values).some((value) => typeof value !== 'string')) {
      throw new Refusal(400, { error: 'Every value of the remote configuration is a text' });
    }
    settings.value.remoteConfig = values as Record<string, string>;
    settings.save();
    return DONE;
  },

  'GET /control/state': (_call, _, { accounts, database, files, records }) => ({
    body: {
      users: accounts.users.map(({ password, session, ...user }) => ({
        ...user,
        isAnonymous: user.providers.length === 0,
      })),
      database: database.tree,
      files: files.list().map(({ token, ...file }) => file),
      ...records.overview(),
    },
  }),

  'PUT /control/device': (call, _, { settings, deviceListeners }) => {
    Object.assign(settings.value.device, jsonRecord(call));
    settings.save();
    for (const tell of deviceListeners) tell();
    return DONE;
  },

  'PUT /control/clock': (call, _, { settings }) => {
    const { now = null } = jsonRecord(call);
    if (now !== null && Number.isNaN(Date.parse(String(now)))) {
      throw new Refusal(400, { error: '"now" must be an ISO time or null' });
    }
    settings.value.clock = now === null ? null : new Date(String(now)).toISOString();
    settings.save();
    return DONE;
  },
});

/** The scripted answer that stands before a service's own, if there is one; the latest wins. */
export function takeScriptedAnswer(
  { settings }: World,
  service: ScriptedAnswer['service'],
  call: Call,
  innerPath: string,
): ScriptedAnswer | undefined {
  const { answers } = settings.value;
  const answer = answers.findLast(
    (candidate) =>
      candidate.service === service &&
      candidate.method === call.method &&
      isSamePlace(candidate.path, [innerPath, call.path], call.query),
  );
  if (!answer || answer.times === null) return answer;
  answer.times -= 1;
  if (answer.times <= 0) answers.splice(answers.indexOf(answer), 1);
  settings.save();
  return answer;
}

/** A path may be written as the service itself knows it, or whole: "/v1/accounts:signUp", "/v0/b/photos/o". */
function isSamePlace(wanted: string, paths: string[], query: URLSearchParams): boolean {
  const [place = '', parameters] = wanted.split('?');
  return (
    paths.includes(place.startsWith('/') ? place : `/${place}`) &&
    [...new URLSearchParams(parameters)].every(([name, value]) => query.getAll(name).includes(value))
  );
}
