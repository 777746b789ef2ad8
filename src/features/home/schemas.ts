import { z } from 'zod';
import { MayLack, MediaFormatSchema, MediaSchema, ResponseEnvelope } from '@/core/schemas';

const id = z.union([z.number(), z.string()]);
const dates = { createdAt: z.iso.datetime(), updatedAt: z.iso.datetime(), publishedAt: z.iso.datetime() };
const optionalDates = {
  createdAt: z.string().optional(),
  updatedAt: z.string().optional(),
  publishedAt: z.string().optional(),
};

export const FeaturedPlantSchema = z.object({
  id: z.number(),
  name: z.string(),
  botanicalName: MayLack(z.string(), ''),
  ...dates,
  poisonousToHumans: z.boolean(),
  poisonousToAnimals: z.boolean(),
  featured: z.boolean(),
  locale: z.string(),
  featuredLabel: z.string().nullable(),
  thumbnail: MayLack(MediaSchema, { url: '', formats: null }),
});

export const PlantCategorySchema = z.object({
  id,
  name: z.string(),
  title: z.string(),
  rank: z.number(),
  locale: z.string().optional(),
  image: MediaSchema.nullish(),
  ...optionalDates,
});

export const CategoryPlantSchema = z.object({
  id,
  name: z.string(),
  botanicalName: z.string().nullish(),
  categories: z.array(PlantCategorySchema).optional(),
  thumbnail: MediaSchema.nullish(),
  images: z.array(MediaSchema),
  profile: z.array(z.object({ id, title: z.string(), content: z.string() })).optional(),
  data: z.array(z.object({ id, key: z.string(), value: z.string() })).optional(),
  poisonousToHumans: z.boolean(),
  poisonousToAnimals: z.boolean(),
  featured: z.boolean(),
  faq: z.array(z.object({ id, question: z.string(), answer: z.string() })).optional(),
  locale: z.string().optional(),
  ...optionalDates,
});

export const CategorySchema = PlantCategorySchema.extend({ plants: z.array(CategoryPlantSchema).nullish() });

export const ArticleSchema = z.object({
  id,
  title: z.string(),
  subtitle: z.string(),
  /** Markdown. */
  content: z.string(),
  ...dates,
  locale: z.string(),
  thumbnail: MediaSchema.extend({
    formats: z.object({
      large: MediaFormatSchema,
      small: MediaFormatSchema,
      medium: MediaFormatSchema,
      thumbnail: MediaFormatSchema,
    }),
  }),
});

/** Temperatures are in kelvin. */
export const WeatherSchema = z.object({
  temperature: z.number(),
  minimumTemperature: z.number(),
  maximumTemperature: z.number(),
  main: z.string(),
  description: z.string(),
  icon: z.string(),
  iconUrl: z.string(),
});

export const TrendingPlantSchema = z.object({
  plantId: z.string(),
  name: z.string(),
  scientificName: MayLack(z.string(), ''),
  image: MayLack(z.string(), ''),
  identifyCount: z.number(),
});

export const GetFeaturedPlantsResponseScheme = ResponseEnvelope(z.array(FeaturedPlantSchema));
export const GetCategoryResponseScheme = ResponseEnvelope(z.array(CategorySchema).catch([]));
export const GetSuggestionResponseScheme = ResponseEnvelope(z.array(ArticleSchema));
export const GetWeatherResponseScheme = ResponseEnvelope(WeatherSchema);
export const GetTrendingPlantsResponseScheme = ResponseEnvelope(z.array(TrendingPlantSchema));

export type FeaturedPlant = z.infer<typeof FeaturedPlantSchema>;
export type Category = z.infer<typeof CategorySchema>;
export type Article = z.infer<typeof ArticleSchema>;
export type Weather = z.infer<typeof WeatherSchema>;
export type TrendingPlant = z.infer<typeof TrendingPlantSchema>;

/** The weather as the header shows it; no temperatures on a device that prefers no unit. */
export type WeatherByCity = {
  city: string | null;
  /** When it arrived, in milliseconds; older versions didn't note it down. */
  arrivedAt?: number;
  temperature?: string;
  maximumTemperature?: string;
  minimumTemperature?: string;
  iconId: string;
};
