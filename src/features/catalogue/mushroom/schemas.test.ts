/*
 * Checks how raw mushroom records are read: which fallbacks a characteristic takes, what a record
 * may leave out, and how deadliness overrules the other flags.
 */
import { CharacteristicSchema, GetMushroomDetailSchema } from './schemas';

it.each([
  {
    sent: { title: 'Gills', name: 'HymeniumType', content: 'White' },
    name: 'hymeniumtype',
    content: 'White',
  },
  { sent: { title: 'Hymenium Type', description: 'Pores' }, name: 'hymenium type', content: 'Pores' },
  { sent: { title: 'Cap', content: 'Flat', description: 'Wide' }, name: 'cap', content: 'Flat' },
  { sent: { title: 'Cap', content: null, description: null }, name: 'cap', content: '' },
])('reads the characteristic $sent', ({ sent, name, content }) => {
  // The whole object is compared, so this also shows that the description doesn't survive on its
  // own: it only fills in for missing content.
  expect(CharacteristicSchema.parse({ id: 1, ...sent })).toEqual({ id: 1, title: sent.title, name, content });
});

/**
 * Not valid as it stands, for it lacks the required isDeadly, which the cases add where they need
 * it.
 */
const mushroom = {
  id: '301',
  name: 'Cep',
  botanicalName: 'Boletus edulis',
  isEdible: true,
  isPoisonous: false,
};

it.each([
  { case: 'no more than it must have', sent: { ...mushroom, isDeadly: false }, isValid: true },
  {
    case: 'nulls',
    sent: { ...mushroom, isDeadly: false, botanicalName: null, images: null, characteristics: null },
    isValid: true,
  },
  { case: 'no word on deadliness', sent: mushroom, isValid: false },
  {
    case: 'a nameless characteristic',
    sent: { ...mushroom, isDeadly: false, characteristics: [{ id: 1, title: 'Cap', name: null }] },
    isValid: false,
  },
])('a mushroom with $case: valid $isValid', ({ sent, isValid }) => {
  const { success, data } = GetMushroomDetailSchema.safeParse(sent);
  expect(success).toBe(isValid);
  // Missing or null characteristics are read as an empty list; a failed parse gives no data at
  // all.
  expect(data?.characteristics).toEqual(isValid ? [] : undefined);
});

it('takes a deadly mushroom for a poisonous one that nobody should eat, whatever else its record says', () => {
  // The base record says edible and not poisonous, so both flags have to be turned round.
  const deadly = GetMushroomDetailSchema.parse({ ...mushroom, isDeadly: true });
  expect(deadly).toMatchObject({ isPoisonous: true, isEdible: false });
});
