/*
 * Drives the running services from outside, through the Firebase SDKs and plain HTTP, and calls
 * the picture recognition directly. Most tests share one server that keeps its state in memory;
 * after each test its clients are closed and its world is reset, so none sees what another left
 * behind. Moving the clock through /control makes tokens run out and care tasks fall due without
 * waiting. The last two tests look at failed starts and at a process killed while writing, for
 * which they start services on folders of their own.
 */
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { deleteApp, type FirebaseApp, initializeApp, setLogLevel } from 'firebase/app';
import {
  type Auth,
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  FacebookAuthProvider,
  GoogleAuthProvider,
  initializeAuth,
  inMemoryPersistence,
  signInAnonymously,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
  updateProfile,
} from 'firebase/auth';
import {
  connectDatabaseEmulator,
  type Database,
  get,
  getDatabase,
  limitToFirst,
  onValue,
  orderByKey,
  push,
  query,
  ref,
  remove,
  update,
} from 'firebase/database';
import {
  connectStorageEmulator,
  deleteObject,
  type FirebaseStorage,
  ref as fileRef,
  getBytes,
  getDownloadURL,
  getStorage,
  uploadBytes,
  uploadBytesResumable,
} from 'firebase/storage';
import sharp from 'sharp';
import { nearest, recognize } from './api/identify';
import { diseases, mushrooms, plants } from './catalogue';
import { type Services, startServices } from './server';

let services: Services;
/**
 * What client() has opened in the current test, for afterEach to close.
 */
const clients: { app: FirebaseApp; auth: Auth }[] = [];

beforeAll(async () => {
  setLogLevel('silent'); // refusals are expected here
  services = await startServices({ port: 0, stateDir: 'memory' });
});
afterEach(async () => {
  // splice hands over the clients and empties the list in one go, so the next test starts with
  // none.
  for (const { app, auth } of clients.splice(0)) {
    await signOut(auth); // ends the timer that would renew the token in an hour
    await deleteApp(app);
  }
  // Comes after the clients are gone, so none of them can write into the fresh world.
  await control('POST', 'reset');
});
afterAll(() => services.close());

/** A client with the SDKs of the application, pointed at the services. */
function client(): { auth: Auth; database: Database; files: FirebaseStorage } {
  // The database and storage emulators are connected by host and port, so the port is taken back
  // out of the address.
  const port = Number(new URL(services.url).port);
  // Firebase keeps apps by name, and some tests have two or three open at once, hence a name of
  // its own for each.
  const app = initializeApp(
    {
      apiKey: 'local',
      projectId: 'verdlet',
      storageBucket: 'verdlet',
      databaseURL: `${services.url}?ns=verdlet`,
    },
    `client-${Math.random()}`,
  );
  // Kept in memory, the signed-in user belongs to this client alone, which lets one test play
  // several people.
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  // Has to come before the first sign-in, since the SDK refuses to change the address once it has
  // been used.
  connectAuthEmulator(auth, services.url, { disableWarnings: true });
  clients.push({ app, auth });
  const database = getDatabase(app);
  connectDatabaseEmulator(database, 'localhost', port);
  const files = getStorage(app);
  // Two seconds. With the SDK's own, far longer limit, an upload that keeps failing would outlast
  // the test.
  files.maxUploadRetryTime = 2000;
  connectStorageEmulator(files, 'localhost', port);
  return { auth, database, files };
}

async function control(method: string, path: string, body?: unknown) {
  // Without a body JSON.stringify gives undefined, which fetch takes as no body, so GET works as
  // well.
  const answer = await fetch(`${services.url}/control/${path}`, { method, body: JSON.stringify(body) });
  return answer.json();
}

async function api(path: string, token?: string, options: RequestInit = {}) {
  const headers = { 'X-PLATFORM': 'android', ...(token && { 'X-TOKEN': token }) };
  // Headers given in options would replace the ones above, not add to them.
  const answer = await fetch(`${services.url}/api${path}`, { headers, ...options });
  // A body that isn't JSON becomes null, so the status can still be checked.
  return { status: answer.status, body: await answer.json().catch(() => null) };
}

type Sample = { id: number; picture: string };

/** What a phone might make of a catalogue picture. */
function photograph(picture: string): Promise<Buffer> {
  // Cuts 680 by 860 pixels out of the picture, which must therefore be at least 790 wide and 880
  // high, or extract fails. Scaled to a width of 480 the photo is 607 high; it is then darkened by
  // a tenth and saved as a lossy JPEG, so no pixel can be counted on to match.
  return sharp(join(__dirname, 'pictures', `${picture}.webp`))
    .extract({ left: 110, top: 20, width: 680, height: 860 })
    .resize(480)
    .modulate({ brightness: 0.9 })
    .jpeg({ quality: 70 })
    .toBuffer();
}

describe('sign-in', () => {
  it('knows users again and names what is wrong', async () => {
    const { auth } = client();
    // Signed up with a capital letter and signed in without: the address must be matched whatever
    // its case.
    const { user } = await createUserWithEmailAndPassword(auth, 'Ada@example.com', 'secret1');
    await updateProfile(user, { displayName: 'Ada' });
    const again = await signInWithEmailAndPassword(auth, 'ada@example.com', 'secret1');
    expect(again.user).toMatchObject({ uid: user.uid, displayName: 'Ada', isAnonymous: false });

    // Functions and not promises, so that an attempt starts when its turn comes. Started together,
    // the later ones would be rejected before anybody listens. 'wrong12' is as long as the real
    // password, which leaves its content as the one thing wrong.
    const failures = [
      [() => signInWithEmailAndPassword(auth, 'ada@example.com', 'wrong12'), 'auth/wrong-password'],
      [() => signInWithEmailAndPassword(auth, 'bob@example.com', 'secret1'), 'auth/user-not-found'],
      [() => signInWithEmailAndPassword(auth, 'nobody', 'secret1'), 'auth/invalid-email'],
      [() => createUserWithEmailAndPassword(auth, 'ada@example.com', 'secret1'), 'auth/email-already-in-use'],
      [() => createUserWithEmailAndPassword(auth, 'bob@example.com', '123'), 'auth/weak-password'],
    ] as const;
    for (const [attempt, code] of failures) await expect(attempt()).rejects.toMatchObject({ code });
  });

  it('takes a scripted profile for a provider token, and renews tokens', async () => {
    const { auth } = client();
    // The services read the provider's token as the profile itself. The same sub must lead to the
    // same user, as the second sign-in shows.
    const profile = JSON.stringify({ sub: 'g-1', email: 'eve@example.com', name: 'Eve' });
    const first = await signInWithCredential(auth, GoogleAuthProvider.credential(profile));
    expect(first.user).toMatchObject({ email: 'eve@example.com', displayName: 'Eve' });
    const second = await signInWithCredential(auth, GoogleAuthProvider.credential(profile));
    expect(second.user.uid).toBe(first.user.uid);
    // true forces a renewal even though the current token is still good.
    const token = await second.user.getIdToken(true);
    expect((await api('/user/credit', token)).status).toBe(200);
    // The token that renews is no proof of identity for the REST interface.
    expect((await api('/user/credit', second.user.refreshToken)).status).toBe(401);
  });

  it('is careful with accounts that exist: they cannot be taken over, nor deleted long after the sign-in', async () => {
    const { auth } = client();
    // The address stays the same and sub changes, so the second provider claims an account that
    // belongs to the first.
    const profile = (sub: string) => JSON.stringify({ sub, email: 'eve@example.com' });
    const { user } = await signInWithCredential(auth, GoogleAuthProvider.credential(profile('g-1')));
    await expect(
      signInWithCredential(auth, FacebookAuthProvider.credential(profile('f-1'))),
    ).rejects.toMatchObject({ code: 'auth/account-exists-with-different-credential' });

    // Six minutes on, the sign-in is too old for deleting the account, although the token itself
    // would last longer. Signing in again under the moved clock makes it recent.
    await control('PUT', 'clock', { now: new Date(Date.now() + 6 * 60 * 1000).toISOString() });
    await expect(user.delete()).rejects.toMatchObject({ code: 'auth/requires-recent-login' });
    const again = await signInWithCredential(auth, GoogleAuthProvider.credential(profile('g-1')));
    await again.user.delete();
    expect((await control('GET', 'state')).users).toEqual([]);
  });
});

describe('database', () => {
  it('keeps, orders and reports the nodes of a user', async () => {
    const { auth, database } = client();
    const { user } = await signInAnonymously(auth);
    const chat = ref(database, `${user.uid}/chats/c1`);
    const seen: unknown[] = [];
    // Records how many children the node has at each report. An empty node has the value null,
    // hence the fallback.
    const stop = onValue(chat, (found) => seen.push(Object.values(found.val() ?? {}).length));
    // Too long for one WebSocket frame of the SDK, which cuts such a message into pieces that the
    // server has to join again.
    const long = 'x'.repeat(40_000);
    const first = await push(chat, { text: long, date: '2' });
    await push(chat, { text: 'second', date: '1' });
    await update(ref(database, `${user.uid}/inbox/c1`), { message: 'second' });

    // Keys made by push rise with time, so the first one pushed comes first, even though its date
    // is the later one.
    const oldest = await get(query(chat, orderByKey(), limitToFirst(1)));
    expect(oldest.val()).toEqual({ [first.key!]: { text: long, date: '2' } });
    await remove(first);
    expect(Object.values((await get(chat)).val())).toEqual([{ text: 'second', date: '1' }]);
    // The listener has heard of the removal too: one child is left of the two.
    expect(seen.at(-1)).toBe(1);
    stop();
  });

  it('goes on listening after the token has run out', async () => {
    const [ada, eve] = [client(), client()];
    const { user } = await signInAnonymously(ada.auth);
    const place = ref(ada.database, `${user.uid}/inbox/c1`);
    // Stays open until the message is 'late', so other reports don't end it. If it doesn't come,
    // the test runs into its time limit.
    const seen = new Promise((resolve) =>
      onValue(place, (found) => found.val()?.message === 'late' && resolve('late')),
    );
    // Once this is answered the client is connected and signed in, before the clock makes its
    // token run out.
    await get(place);
    await control('PUT', 'clock', { now: new Date(Date.now() + 2 * 3600 * 1000).toISOString() });
    const other = await signInAnonymously(eve.auth);
    // Somebody else's write keeps the server busy while the first user's token is out of date; the
    // listener must outlast that.
    await update(ref(eve.database, `${other.user.uid}/inbox/c1`), { message: 'hello' });
    const again = client();
    // The same user now writes through a second connection, so 'late' can reach the first client
    // only by way of the server and not from its own local copy.
    await again.auth.updateCurrentUser(user);
    await user.getIdToken(true);
    await update(ref(again.database, `${user.uid}/inbox/c1`), { message: 'late' });
    expect(await seen).toBe('late');
  });

  it('has clients renew a token that has run out and repeat what they asked, before anything is lost', async () => {
    const { auth, database } = client();
    const { user } = await signInAnonymously(auth);
    const place = ref(database, `${user.uid}/chats/c1`);
    // Sent while the token is still good; the three steps that follow each meet one that has run
    // out.
    await update(place, { first: 'before' });
    // Hours count from the real time and not from the last call: sleep(4) after sleep(2) moves the
    // clock two hours further. That is longer than a token lasts, so the one renewed in the step
    // before has run out again.
    const sleep = (hours: number) =>
      control('PUT', 'clock', { now: new Date(Date.now() + hours * 3600 * 1000).toISOString() });
    await sleep(2);
    await update(place, { second: 'after' });
    await sleep(4);
    expect((await get(place)).val()).toEqual({ first: 'before', second: 'after' });
    await sleep(6);
    // A write, a read and now a listener: each kind of request has to be repeated after the
    // renewal. With reject as the handler for a cancelled listener, a refusal fails at once
    // instead of leaving the test to wait.
    const heard = new Promise((resolve, reject) =>
      onValue(place, (found) => resolve(found.val().second), reject),
    );
    expect(await heard).toBe('after');
  });

  it('refuses other users and missing tokens', async () => {
    const [ada, eve] = [client(), client()];
    const { user } = await signInAnonymously(ada.auth);
    const place = `${user.uid}/inbox/c1`;
    await update(ref(ada.database, place), { message: 'private' });
    // Eve hasn't signed in yet, so this is the case of the missing token; below she has one, but
    // for another user.
    await expect(get(ref(eve.database, place))).rejects.toThrow('Permission denied');

    await signInAnonymously(eve.auth);
    await expect(get(ref(eve.database, place))).rejects.toThrow('Permission denied');
    await expect(update(ref(eve.database, place), { message: 'x' })).rejects.toThrow(/permission_denied/i);
    // The whole database is compared, so a refused write that left something anywhere would show.
    expect((await control('GET', 'state')).database).toEqual({
      [user.uid]: { inbox: { c1: { message: 'private' } } },
    });
  });
});

describe('files', () => {
  it('stores up to the limit, for the owner only', async () => {
    const [ada, eve] = [client(), client()];
    const { user } = await signInAnonymously(ada.auth);
    await signInAnonymously(eve.auth);
    const path = `chat-images/${user.uid}/c1/photo.jpg`;
    // 10 MiB, or 10 × 1024 × 1024 bytes. Exactly that many must pass, and one more must not.
    const limit = 10_485_760;
    const file = fileRef(ada.files, path);
    await uploadBytes(file, new Uint8Array(limit), { contentType: 'image/jpeg' });
    // Files of this size go up in pieces here. One byte short of the limit, the last piece isn't a
    // full one.
    await uploadBytesResumable(fileRef(ada.files, `${path}.2`), new Uint8Array(limit - 1));
    await expect(uploadBytes(file, new Uint8Array(limit + 1))).rejects.toMatchObject({ status: 413 });
    // Read after the refused upload to the same path, so it also shows that the earlier file is
    // still whole.
    expect((await getBytes(file)).byteLength).toBe(limit);

    const address = await getDownloadURL(file);
    expect((await fetch(address)).headers.get('content-type')).toBe('image/jpeg');
    // The token in the address is what opens the file to plain fetch, without signing in.
    expect((await fetch(address.replace(/token=.*/, 'token=guess'))).status).toBe(401);
    const stolen = fileRef(eve.files, path);
    // Eve has a valid sign-in, so what is refused here is the path, which holds the other user's
    // id.
    for (const attempt of [
      () => getDownloadURL(stolen),
      () => deleteObject(stolen),
      () => uploadBytes(stolen, new Uint8Array(1)),
    ]) {
      await expect(attempt()).rejects.toMatchObject({ code: 'storage/unauthorized' });
    }
    await deleteObject(file);
    // The address was good a moment ago. A deleted file answers like a wrong token, with 401 and
    // not 404.
    expect((await fetch(address)).status).toBe(401);
  });
});

describe('REST server', () => {
  it.each([
    ['plants', plants],
    ['diseases', diseases],
    ['mushrooms', mushrooms],
  ])('finds its own pictures of %s in cropped, scaled and darkened photos', async (_, entries: Sample[]) => {
    // Collected, so that a failure lists all the pictures that weren't found and not just the
    // first.
    const missed: string[] = [];
    for (const { picture } of entries) {
      const [best] = (await nearest([await photograph(picture)], entries)) ?? [];
      if (best?.picture !== picture) missed.push(picture);
    }
    expect(missed).toEqual([]);
  });

  it('names a mushroom, and a plant in a chat, only from a photo much like a picture of its own', async () => {
    const missed: string[] = [];
    for (const { picture } of mushrooms) {
      // Unlike nearest, which ranks what is closest, recognize must also be able to say that
      // nothing is close enough, as the cases below want.
      const found = await recognize([await photograph(picture)], mushrooms);
      if (found?.[0]?.picture !== picture) missed.push(picture);
    }
    expect(missed).toEqual([]);

    // Shows just a part of the mushroom's picture, shifted to the right and down, which is too
    // little to name it by.
    const offCentre = await sharp(join(__dirname, 'pictures', 'fly-agaric.webp'))
      .extract({ left: 300, top: 200, width: 600, height: 650 })
      .toBuffer();
    // One even green: it resembles many plants a little and must be taken for none.
    const lawn = await sharp({ create: { width: 90, height: 90, channels: 3, background: '#80c060' } })
      .png()
      .toBuffer();
    expect(await recognize([offCentre], mushrooms)).toEqual([]);
    // A good photo doesn't make up for a poor one sent along with it.
    expect(await recognize([await photograph('fly-agaric'), offCentre], mushrooms)).toEqual([]);
    expect(await recognize([readFileSync(join(__dirname, 'pictures', 'cut-grape.webp'))], plants)).toEqual(
      [],
    );
    expect(await recognize([lawn], plants)).toEqual([]);
  });

  it.each([
    { wishes: 'category=1&category=5', first: 'Spider Plant', never: 'Snake Plant' },
    { wishes: 'category=4&category=5', first: 'Sweet Basil', never: 'Tomato' },
    { wishes: 'category=1&category=2', first: 'Swiss Cheese Plant' },
    { wishes: 'safety=pets&safety=people', first: 'Spider Plant', never: 'Aloe Vera' },
    { wishes: 'category=4&safety=people', first: 'Sweet Basil', never: 'Chilli Pepper' },
  ])('finds plants for $wishes', async ({ wishes, first, never }) => {
    const token = await (await signInAnonymously(client().auth)).user.getIdToken();
    const { data } = (await api(`/finder?${wishes}`, token)).body;
    const names = data.map(({ name }: { name: string }) => name);
    expect(names[0]).toBe(first);
    // Where a case names no plant to avoid, never is undefined and this passes by itself.
    expect(names).not.toContain(never);
  });

  it('calls no plant safe for people whose page warns them', () => {
    // Has no g flag, so test keeps no position from one text to the next.
    const warning = /gloves|people|child|human|skin|finger/;
    const texts = plants
      .filter(({ toxicTo }) => toxicTo !== 'everybody')
      .map((plant) => [plant.caution, plant.use]);
    // Joining puts both texts under one check: a caution such as "Wear gloves" fails it unless the
    // plant counts as toxic to everybody. The texts that fail are what the mismatch prints.
    expect(texts.filter((text) => warning.test(text.join()))).toEqual([]);
  });

  it.each([
    ['rose', 'Garden Rose'], // before Rosemary
    ['Tomatoes', 'Tomato'],
    ['basil plant', 'Sweet Basil'],
    ['oak trees', 'English Oak'],
    ['fiddle leaf', 'Fiddle-Leaf Fig'],
    ['sansevieria', 'Snake Plant'],
    // Other plants, some of them poisonous.
    ['desert rose', undefined],
    ['tulip tree', undefined],
  ])('looks for "%s" and finds %s first', async (text, name) => {
    // Searching needs no token. For an empty result the name is undefined, which is how the last
    // cases ask for no plant at all.
    expect((await api(`/search?plantName=${text}`)).body.data[0]?.name).toBe(name);
  });

  it('takes a credit for an identification and remembers it', async () => {
    const { auth } = client();
    const token = await (await signInAnonymously(auth)).user.getIdToken();
    const body = new FormData();
    body.append(
      'images',
      new Blob([new Uint8Array(await photograph('monstera'))], { type: 'image/jpeg' }),
      'image0.jpg',
    );
    // No headers are given, so those of api stay in place and fetch adds the type of the form with
    // its boundary.
    const found = await api('/identify?locale=en', token, { method: 'POST', body });
    expect(found.body.data[0]).toMatchObject({ id: 1, botanicalName: 'Monstera deliciosa' });
    const { credits } = (await api('/user/credit', token)).body.data;
    // One identification has been paid for by now, which leaves 49.
    expect(credits).toContainEqual(expect.objectContaining({ creditType: 'IDENTIFY', balance: 49 }));
    // toMatchObject compares the length of lists as well, so there must be exactly one entry.
    expect((await api('/identify/history', token)).body.data).toMatchObject([{ result: { id: 1 } }]);
  });

  it('lets a garden move from an anonymous account to the one that signs in', async () => {
    const { auth } = client();
    const { user } = await signInAnonymously(auth);
    const post = (path: string, token: string, body: unknown) =>
      api(path, token, { method: 'POST', body: JSON.stringify(body) });
    // Fetched now, because the sign-up below puts another user in place of this one.
    const before = await user.getIdToken();
    // The tutorial's plant, which no list holds.
    const saved = await post('/my-garden/plant', before, { strapiKey: 789, name: 'Monty', groupId: null });
    const plantId = saved.body.data._id;
    const repeat = { interval: 3, intervalType: 'days' };
    const reminder = {
      plantId,
      reminderType: 'watering',
      repeatInterval: repeat,
      repeatTime: { hours: 9, minutes: 0 },
    };
    expect((await post('/my-garden/reminder', before, reminder)).status).toBe(200);

    const account = await createUserWithEmailAndPassword(auth, 'ada@example.com', 'secret1');
    const after = await account.user.getIdToken();
    // This request is what moves the garden: the new account's token says where to, the anonymous
    // id says where from.
    await api(`/user/me?anonymousAuthId=${user.uid}`, after);
    // Saved with no group, the plant comes back in group '0'.
    expect((await api('/plants/789', after)).body.data.gardenPlant).toEqual({
      groupId: '0',
      plantId,
      plantName: 'Monty',
    });
    expect((await api('/my-garden/reminder', after)).body.data).toHaveLength(1);
    // After the move the anonymous account's token opens nothing more, though its hour isn't over.
    expect((await api('/my-garden/plant', before)).status).toBe(401);
  });

  it('tells when a care task was last done, also after it has fallen due again', async () => {
    const { auth } = client();
    const { user } = await signInAnonymously(auth);
    // Takes a new token for each request, which also fits requests made after the clock has moved.
    const post = async (path: string, body: unknown) =>
      api(path, await user.getIdToken(true), { method: 'POST', body: JSON.stringify(body) });
    const plantId = (await post('/my-garden/plant', { strapiKey: 2, name: '', groupId: '0' })).body.data._id;
    const task = { plantId, reminderType: 'misting' };
    const repeat = {
      repeatInterval: { interval: 2, intervalType: 'days' },
      repeatTime: { hours: 8, minutes: 30 },
    };
    await post('/my-garden/reminder', { ...task, ...repeat });
    // The server's own time of completion, to be found again in the list below.
    const { time } = (await post('/my-garden/reminder/complete', task)).body;
    // Two days, as long as the interval of the reminder, so the task is due once more.
    await control('PUT', 'clock', { now: new Date(Date.now() + 2 * 86_400_000).toISOString() });
    const { body } = await api('/my-garden/reminder', await user.getIdToken(true));
    expect(body.data[0].reminders[0].lastCompletedAt).toBe(time);
  });

  it('counts care from the first of a month', async () => {
    const { auth } = client();
    const { user } = await signInAnonymously(auth);
    // Moves the clock first and renews the token after, since the one from an earlier day has run
    // out. Without a body, options is undefined and api falls back to a plain GET.
    const callOn = async (day: string, path: string, body?: object) => {
      // Noon in local time, far enough from midnight that the date is the same in nearly all
      // zones.
      await control('PUT', 'clock', { now: new Date(`${day}T12:00:00`).toISOString() });
      const options = body && { method: 'POST', body: JSON.stringify(body) };
      return (await api(path, await user.getIdToken(true), options)).body.data;
    };
    const plant = { strapiKey: 2, name: '', groupId: '0' };
    const { _id: plantId } = await callOn('2031-01-31', '/my-garden/plant', plant);
    const task = { plantId, reminderType: 'misting' };
    const daily = {
      repeatInterval: { interval: 1, intervalType: 'days' },
      repeatTime: { hours: 8, minutes: 30 },
    };
    await callOn('2031-01-31', '/my-garden/reminder', { ...task, ...daily });
    // The last day of January, the last of February and the first of March.
    for (const day of ['2031-01-31', '2031-02-28', '2031-03-01'])
      await callOn(day, '/my-garden/reminder/complete', task);
    const { last1Month, last3Months } = await callOn('2031-03-31', '/my-garden/reminder/summary');
    // Seen from 31 March, the last month holds only the care of 1 March, and the last three begin
    // on 1 January and hold all of it. Going back a plain month would land on 28 February, as
    // there is no 31st, and could count that day too.
    expect([last1Month, last3Months].map(({ reminderActivity }) => reminderActivity.misting)).toEqual([1, 3]);
  });

  it('has every picture that the catalogue names', async () => {
    const lists = [
      '/plants',
      '/categories',
      '/articles',
      '/tips',
      '/tags',
      '/diagnoses',
      '/home-harvest-plants',
    ];
    const details = [
      ...plants.map(({ id }) => `/plants/${id}`),
      ...mushrooms.map(({ id }) => `/mushrooms/${id}`),
    ];
    const harvest = (await api('/home-harvest-plants')).body.data.map(
      ({ id }: { id: number }) => `/home-harvest-plants/${id}`,
    );
    const answers = await Promise.all([...lists, ...details, ...harvest].map((path) => api(path)));
    // Looks through the answers as text, so it finds a picture in whatever field it is named. The
    // folder of a rendition is skipped: /pictures/small/monstera.webp gives monstera.webp.
    const named = JSON.stringify(answers).matchAll(/\/pictures\/(?:\w+\/)?([\w-]+\.webp)/g);
    const names = [...new Set([...named].map(([, name]) => name!))];
    // Guards the check below, which would also pass if the pattern found nothing.
    expect(names.length).toBeGreaterThan(150);
    expect(names.filter((name) => !existsSync(join(__dirname, 'pictures', name)))).toEqual([]);
  });
});

describe('control', () => {
  it('logs requests without secrets, and events once, in the order of their times', async () => {
    const body = new FormData();
    // Wider than high, so that width and height can't be mixed up unnoticed.
    const dot = await sharp({ create: { width: 3, height: 2, channels: 3, background: 'red' } })
      .png()
      .toBuffer();
    body.append('images', new Blob([new Uint8Array(dot)], { type: 'image/png' }), 'image0.jpg');
    await api('/identify?locale=de', 'secret-token-123456', { method: 'POST', body });
    const event = { id: 'e1', at: 5, sink: 'analytics', name: 'lnd_home', params: { a: 1 } };
    // Sent twice with the same id, as a phone might after a lost answer; the log must hold it
    // once.
    for (const _ of [1, 2])
      await fetch(`${services.url}/device/log`, { method: 'POST', body: JSON.stringify([event]) });
    const [first, second, ...rest] = await control('GET', 'log');
    expect(rest).toEqual([]);
    // Came in after the request but stands before it, because its time is 5. The id isn't part of
    // the entry.
    expect(first).toEqual({ kind: 'event', at: 5, sink: 'analytics', name: 'lnd_home', params: { a: 1 } });
    expect(second).toMatchObject({
      kind: 'request',
      method: 'POST',
      path: '/identify?locale=de',
      headers: { 'x-token': '***123456' },
      body: { parts: [{ name: 'images', filename: 'image0.jpg', type: 'image/png', width: 3, height: 2 }] },
    });
  });

  it('gives scripted answers as often as told, the latest first', async () => {
    // Of two entries that fit, the later in the list wins. The first request for /tips?locale=de
    // uses up the entry with times 1; the second falls to the one for /tips, which names no query
    // and fits with one. Status 0 breaks the connection, so fetch itself fails.
    await control('POST', 'answers', [
      { path: '/tips', status: 503, body: 'closed' },
      { path: '/tips?locale=de', body: { own: true }, times: 1 },
      { path: '/user/credit', status: 0 },
      { service: 'sign-in', method: 'POST', path: '/v1/accounts:signUp', status: 500 },
      { service: 'config', path: '/config', status: 204, headers: { 'Content-Type': 'text/html' } },
    ]);
    expect((await api('/tips?locale=de')).body).toEqual({ own: true });
    expect((await api('/tips?locale=de')).status).toBe(503);
    await expect(api('/user/credit')).rejects.toThrow();
    await expect(signInAnonymously(client().auth)).rejects.toThrow();
    const config = await fetch(`${services.url}/config`);
    expect([config.status, config.headers.get('content-type')]).toEqual([204, 'text/html']);
    // Also drops the 503 for /tips, which had no limit.
    await control('POST', 'reset');
    expect((await api('/tips?locale=de')).status).toBe(200);
  });

  it.each([
    ['POST', '/api/my-garden/group', '{"name'],
    ['PUT', '/control/remote-config', '[1]'],
    ['POST', '/control/answers', 'nonsense'],
    ['POST', '/control/answers', '[{"path":"/tips","service":"apis"}]'],
    ['POST', '/device/log', ''],
    ['GET', '/api/plants/%E0%A4%A', undefined],
    ['POST', '/identitytoolkit.googleapis.com/v1/accounts:signUp', '<xml>'],
  ])('answers %s %s with %s by a 4xx', async (method, path, body) => {
    const answer = await fetch(services.url + path, { method, body });
    // Broken input is the sender's fault, so 400 and 404 are both fine here and 500 isn't: 404 /
    // 100 rounds down to 4.
    expect(Math.floor(answer.status / 100)).toBe(4);
  });

  it.each([{ origin: 'https://evil.example' }, { host: 'evil.example' }])(
    'turns away pages of other sites: %p',
    async (headers) => {
      // Not fetch, which writes the host itself.
      const status = await new Promise((answer) =>
        request(`${services.url}/control/state`, { headers }, (response) => {
          // Throws the body away; a response that nobody reads would keep its connection busy.
          response.resume();
          answer(response.statusCode);
        }).end(),
      );
      expect(status).toBe(403);
    },
  );
});

it('says what is wrong when it cannot start', async () => {
  // The port of the shared services, which are still running.
  const port = Number(new URL(services.url).port);
  await expect(startServices({ port, stateDir: 'memory' })).rejects.toMatchObject({ code: 'EADDRINUSE' });
  // A file stands where the folder should be.
  await expect(startServices({ port: 0, stateDir: __filename })).rejects.toThrow('cannot be written to');
  const folder = mkdtempSync(join(tmpdir(), 'verdlet-'));
  // A folder in the place of the state file, so the failure comes from reading it.
  mkdirSync(join(folder, 'garden.json'));
  await expect(startServices({ port: 0, stateDir: folder })).rejects.toMatchObject({ code: 'EISDIR' });
  rmSync(folder, { recursive: true });
});

it('leaves a readable state when it is killed while writing', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'verdlet-'));
  // The paths go through JSON.stringify to become proper string literals, with backslashes and
  // quotes escaped.
  const script = `require(${JSON.stringify(join(__dirname, 'server.ts'))})
    .startServices({ port: 0, stateDir: ${JSON.stringify(folder)} }).then(({ url }) => console.log(url))`;
  // A process of its own, since the kill would otherwise end the tests. tsx/cjs lets its require
  // load TypeScript.
  const child = spawn(process.execPath, ['-r', 'tsx/cjs', '-e', script], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The address is printed once the services have started, so nothing is sent too early.
  const url = await new Promise<string>((found) =>
    child.stdout.on('data', (text) => found(String(text).trim())),
  );
  const signUp = () =>
    fetch(`${url}/identitytoolkit.googleapis.com/v1/accounts:signUp`, { method: 'POST' }).then((answer) =>
      answer.json(),
    );
  const first = await signUp();
  // Not awaited: the 200 sign-ups are to be under way when the kill comes. The single one after
  // them gives the server time to begin writing.
  const running = Promise.allSettled(Array.from({ length: 200 }, signUp));
  await signUp();
  // SIGKILL can't be caught, so the process has no chance to finish a file.
  child.kill('SIGKILL');
  // Requests that the kill cut off are dropped. A sign-up that was answered has been promised to
  // the client and must be found again.
  const confirmed = (await running).flatMap((result) =>
    result.status === 'fulfilled' ? result.value.localId : [],
  );

  const next = await startServices({ port: 0, stateDir: folder });
  const { users } = await (await fetch(`${next.url}/control/state`)).json();
  await next.close();
  // More users than these may be there: some were written but their answers no longer got out.
  expect(users.map(({ uid }: { uid: string }) => uid)).toEqual(
    expect.arrayContaining([first.localId, ...confirmed]),
  );
  // Other files may be left half-written by the kill; those ending in .json must be whole.
  for (const name of readdirSync(folder)) {
    if (name.endsWith('.json'))
      expect(() => JSON.parse(readFileSync(join(folder, name), 'utf8'))).not.toThrow();
  }
  rmSync(folder, { recursive: true });
});
