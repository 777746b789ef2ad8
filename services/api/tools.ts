import { categories, isHarmless, type Plant, plants, tags } from '../catalogue';
import { describeTag, describeTagValue, summarizePlant } from '../catalogue/records';
import { jsonRecord, type RouteTable } from '../http';
import type { ApiContext } from './context';
import { spendCredit } from './credits';

export const toolRoutes: RouteTable<ApiContext> = {
  'GET /tags': (_call, _, context) =>
    context.ok(tags.map((tag, index) => describeTag(tag, index, context.origin))),

  'GET /finder': ({ query }, _, context) => {
    spendCredit(context, 'PLANT_FINDER');
    const chosen = tags.flatMap(({ key, values, needsAll }) => {
      const picked = values.filter((value) => query.getAll(key).includes(value.key));
      return picked.length > 0 ? [{ picked, needsAll }] : [];
    });
    const wanted = categories.filter(({ id }) => query.getAll('category').includes(String(id)));
    // "Safe for Pets" is no further kind of plant beside the others, but a demand on them.
    const kinds = wanted.filter(({ name }) => name !== 'pet-safe');
    const isSafetyWanted = kinds.length < wanted.length;
    const isMatch = (plant: Plant) =>
      chosen.every(({ picked, needsAll }) =>
        needsAll ? picked.every(({ fits }) => fits(plant)) : picked.some(({ fits }) => fits(plant)),
      ) &&
      (!isSafetyWanted || isHarmless(plant)) &&
      (wanted.length === 0 || (kinds.length > 0 ? kinds : wanted).some(({ holds }) => holds(plant)));
    return context.ok(
      plants.filter(isMatch).map((plant) => ({
        ...summarizePlant(plant, context.origin),
        tagValues: chosen
          .flatMap(({ picked }) => picked)
          .filter(({ fits }) => fits(plant))
          .map((value, index) => describeTagValue(value, index, context.origin)),
      })),
    );
  },

  'POST /water-calculator': (call, _, context) => {
    const { humidity, isIndoor, potDiameter, temperature } = jsonRecord(call);
    const numbers = [humidity, potDiameter, temperature];
    if (!numbers.every((value) => typeof value === 'number' && Number.isFinite(value))) {
      throw context.refusal(400, 'invalid_request');
    }
    spendCredit(context, 'WATER_CALCULATOR');
    const [air, pot, warmth] = inMetricUnits(numbers as [number, number, number]);
    return context.ok({ result: waterAmount(air, pot, warmth, isIndoor === true) });
  },

  'GET /weather': ({ query }, _, context) => {
    const latitude = Number(query.get('latitude'));
    const longitude = Number(query.get('longitude'));
    if (!(Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180)) {
      throw context.refusal(400, 'invalid_position');
    }
    return context.ok(weather(latitude, longitude, new Date(context.world.now())));
  },
};

/**
 * The application sends what the user saw, without a unit. No plant is watered above 40 °C, so that such a
 * temperature comes from somebody who reads Fahrenheit and inches.
 */
function inMetricUnits([air, pot, warmth]: [number, number, number]): [number, number, number] {
  return warmth > 40 ? [air, pot * 2.54, (warmth - 32) / 1.8] : [air, pot, warmth];
}

/** Millilitres: a seventh of the soil's volume on a mild day, more when it is hot or dry, and outdoors. */
function waterAmount(humidity: number, potDiameter: number, temperature: number, isIndoor: boolean): number {
  const litresOfSoil = (Math.PI * (potDiameter / 2) ** 2 * potDiameter * 0.8) / 1000;
  const warmth = 1 + Math.min(Math.max(temperature - 20, -15), 25) * 0.02;
  const dryness = 1 + (50 - humidity) * 0.004;
  const place = isIndoor ? 1 : 1.25;
  return Math.max(10, Math.round((litresOfSoil * 150 * warmth * dryness * place) / 10) * 10);
}

const KELVIN = 273.15;
const SKIES = [
  { icon: '01', main: 'Clear', description: 'clear sky' },
  { icon: '02', main: 'Clouds', description: 'few clouds' },
  { icon: '03', main: 'Clouds', description: 'scattered clouds' },
  { icon: '10', main: 'Rain', description: 'light rain' },
  { icon: '01', main: 'Clear', description: 'clear sky' },
  { icon: '02', main: 'Clouds', description: 'few clouds' },
];

/** A believable day for the place and the season, the same for everybody who asks. */
function weather(latitude: number, longitude: number, now: Date) {
  const dayOfYear = (now.getTime() / 86_400_000) % 365.25;
  const season = Math.cos(((dayOfYear - 200) / 365.25) * 2 * Math.PI) * Math.sign(latitude);
  const mean = 27 - Math.abs(latitude) * 0.32 + season * Math.abs(latitude) * 0.18;
  const hour = (now.getUTCHours() + longitude / 15 + 24) % 24;
  const swing = 5 * Math.cos(((hour - 15) / 24) * 2 * Math.PI);
  const sky = SKIES[Math.floor(dayOfYear + Math.abs(latitude) + Math.abs(longitude)) % SKIES.length]!;
  const icon = `${sky.icon}${hour >= 6 && hour < 20 ? 'd' : 'n'}`;
  const kelvin = (celsius: number) => Number((celsius + KELVIN).toFixed(2));
  return {
    ...sky,
    icon,
    iconUrl: '',
    temperature: kelvin(mean + swing),
    minimumTemperature: kelvin(mean - 5),
    maximumTemperature: kelvin(mean + 5),
  };
}
