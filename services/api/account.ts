import { jsonRecord, type RouteTable } from '../http';
import type { ApiContext } from './context';
import { creditBalances } from './credits';

export const accountRoutes: RouteTable<ApiContext> = {
  'GET /user/credit': (_call, _, context) => context.ok({ credits: creditBalances(context) }),

  'GET /user/me': (call, _, context) => {
    adoptAnonymous(context, call.query.get('anonymousAuthId') ?? '');
    return context.ok({ userId: context.user.uid });
  },

  'PATCH /user/notification': (call, _, context) => {
    const { notificationToken } = jsonRecord(call);
    if (typeof notificationToken !== 'string') throw context.refusal(400, 'invalid_request');
    return context.ok({ userId: context.user.uid });
  },

  'DELETE /user/delete': (_call, _, context) => {
    const { world, user } = context;
    world.records.remove(user.uid);
    world.database.write({ [user.uid]: null });
    for (const file of world.files.list()) {
      if (world.accounts.owns(user, file.path.split('/')[1] ?? '')) world.files.remove(file);
    }
    return context.ok({});
  },
};

/**
 * Who signs in keeps what they did before: the garden, chats and photos of the anonymous account that the
 * application used until then. Only an account that nobody else can sign in to may be taken over.
 */
function adoptAnonymous({ world, user }: ApiContext, uid: string): void {
  const { accounts, database, records } = world;
  const anonymous = accounts.find(uid);
  if (!anonymous || anonymous.providers.length > 0 || user.providers.length === 0) return;
  // In this order a second request can finish what a crash has cut short.
  accounts.change(user, { formerUids: [...user.formerUids, uid, ...anonymous.formerUids] });
  records.move(uid, user.uid);
  const nodes = ['chats', 'inbox'].flatMap((place) =>
    Object.entries(database.read(`${uid}/${place}`) ?? {}).map(([id, node]) => [`${place}/${id}`, node]),
  );
  database.write({
    ...Object.fromEntries(nodes.map(([place, node]) => [`${user.uid}/${place}`, node])),
    [uid]: null,
  });
  accounts.remove(anonymous);
}
