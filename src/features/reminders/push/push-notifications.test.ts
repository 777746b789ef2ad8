/** The service starts once in a process, so each test has one of its own. */
function startProcess(userId: string | null = 'device-1') {
  jest.resetModules();
  require('@/store/make-store').makeStore();
  const store = require('@/core/app-store') as typeof import('@/core/app-store');
  store.dispatch(require('@/core/identity/user-slice').setUserId(userId));
  const { phone, recorded, tellPhoneChange } =
    require('@/platform/testing/phone') as typeof import('@/platform/testing/phone');
  return {
    ...(require('./push-notifications') as typeof import('./push-notifications')),
    phone,
    recorded,
    tellPhoneChange,
    ...store,
    /** What a service was told under this name. */
    told: (sink: string, name: string) =>
      recorded.filter((event) => event.sink === sink && event.name === name).map(({ params }) => params),
    setAbFlag(pushNotificationAbFlag: boolean) {
      const { setRemoteConfig } = require('@/core/remote-config/slice');
      store.dispatch(setRemoteConfig({ ...store.getState().remoteConfig.values, pushNotificationAbFlag }));
    },
  };
}

const undetermined = { granted: false, canAskAgain: true };
const refused = { granted: false, canAskAgain: false };
const permissionTags = (told: ReturnType<typeof startProcess>['told']) =>
  told('push', 'add_tag').flatMap((tag) => (tag && 'notifPermission' in tag ? [tag.notifPermission] : []));

it('starts once for all who ask, and tells whose phone it is', async () => {
  const { onesignal, waitForOneSignalInitialization, told } = startProcess();
  expect(await Promise.all([onesignal(), waitForOneSignalInitialization(), onesignal()])).toEqual([
    true,
    true,
    true,
  ]);
  expect(told('push', 'initialize')).toHaveLength(1);
  expect(told('push', 'login')).toEqual([{ userId: 'device-1' }]);
  expect(told('analytics', 'push_notification_properties_set')).toEqual([
    { userId: 'device-1', permissionValue: 'allowed', isAbFlagEnabled: 'true' },
  ]);
});

it.each([
  { permission: undetermined, permissionValue: 'not_determined', tags: [] },
  { permission: refused, permissionValue: 'denied', tags: ['denied'] },
])('begins with the permission $permissionValue', async ({ permission, permissionValue, tags }) => {
  const { onesignal, phone, told } = startProcess('');
  phone.permissions.push = permission;
  await onesignal();
  expect(told('push', 'login')).toEqual([]);
  expect(told('analytics', 'push_notification_properties_set')).toEqual([
    { userId: null, permissionValue, isAbFlagEnabled: 'true' },
  ]);
  expect(permissionTags(told)).toEqual(tags);
  expect(told('user-property', 'notifPermission')).toEqual(tags.map((value) => ({ value })));
});

it('follows the permission and the remote flag', async () => {
  const { onesignal, phone, tellPhoneChange, setAbFlag, told } = startProcess();
  await onesignal();
  phone.permissions.push = undetermined;
  tellPhoneChange();
  setAbFlag(true);
  setAbFlag(false);
  setAbFlag(false);
  await new Promise(process.nextTick);
  expect(permissionTags(told)).toEqual(['allowed', 'denied']);
  expect(told('user-property', 'pushNotificationAbFlag')).toEqual([{ value: 'true' }, { value: 'false' }]);
});

it('begins anew after a failure, but only for those who start it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { onesignal, waitForOneSignalInitialization, told, phone, tellPhoneChange } = startProcess();
  const push = require('@/platform/push');
  const getPermission = jest.spyOn(push, 'getPushPermission').mockRejectedValue('no service');
  expect(await onesignal()).toBe(false);
  expect(await waitForOneSignalInitialization()).toBe(false);
  expect(told('crash', 'onesignal :: initialize :: [CATCH]')).toEqual([{ message: 'no service' }]);

  getPermission.mockRestore();
  phone.permissions.push = refused;
  tellPhoneChange(); // nobody listens any more
  expect(permissionTags(told)).toEqual([]);
  expect(await onesignal()).toBe(true);
  expect(told('push', 'initialize')).toHaveLength(2);
});

it.each([
  { before: { granted: true, canAskAgain: true }, answer: refused, prompts: 0, isPermitted: true },
  { before: undetermined, answer: refused, prompts: 1, isPermitted: false },
  { before: undetermined, answer: { granted: true, canAskAgain: true }, prompts: 1, isPermitted: true },
])('asks $prompts times when granted is $before.granted: $isPermitted', async (row) => {
  const { requestNotificationPermission, phone, told } = startProcess();
  phone.permissions.push = row.before;
  phone.answerToRequests = row.answer;
  expect(await requestNotificationPermission()).toBe(row.isPermitted);
  expect(told('push', 'request_permission')).toHaveLength(row.prompts);
  expect(permissionTags(told).at(-1)).toBe(row.isPermitted ? 'allowed' : 'denied');
});
