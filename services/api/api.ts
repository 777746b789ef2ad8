import { type Call, type Reply, routes } from '../http';
import type { World } from '../world';
import { accountRoutes } from './account';
import { catalogueRoutes } from './catalogue';
import { chatRoutes } from './chat';
import { ApiContext } from './context';
import { gardenRoutes } from './garden';
import { identifyRoutes } from './identify';
import { reminderRoutes } from './reminders';
import { toolRoutes } from './tools';

const find = routes<ApiContext>({
  ...accountRoutes,
  ...identifyRoutes,
  ...catalogueRoutes,
  ...gardenRoutes,
  ...reminderRoutes,
  ...toolRoutes,
  ...chatRoutes,
});

/** The product's REST server. */
export function answerApi(call: Call, path: string, world: World): Promise<Reply> | Reply {
  const context = new ApiContext(world, call);
  const answer = find(call, path);
  if (!answer) throw context.refusal(404, 'not_found');
  return answer(context);
}
