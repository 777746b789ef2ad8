/*
 * Describes the garden's data as it is read from and sent to the server, and infers the types from
 * these same descriptions, so a field is changed in one place and the types follow. Groups, plants
 * and the statistics summary arrive inside a ResponseEnvelope, while creating and updating a plant
 * answer with a bare success flag. The request schemas stand apart because their fields differ
 * from those of the records.
 */
import { z } from 'zod';
import { MayLack, MediaSchema, PictureSchema, ResponseEnvelope } from '@/core/schemas';
import type { CareTask } from '@/features/reminders/constants';

/**
 * An id may be text or a number, so it has to be converted before it is compared with a string.
 * updatedAt may be null but must be present.
 */
export const GardenGroupScheme = z.object({
  id: z.union([z.string(), z.number()]),
  name: z.string(),
  status: z.number(),
  /** A few of the group's plants, for its card. */
  plants: z.array(z.object({ id: z.string(), thumbnail: PictureSchema })),
  count: z.number(),
  updatedAt: z.string().nullable(),
});

/**
 * strapiKey is text here but a number in the requests, so it needs converting on the way out.
 * location may be absent, whereas groupId has to be there even when it is null.
 */
export const GardenPlantScheme = z.object({
  /** The garden record; notes, reminders and group previews go by it. */
  _id: z.string(),
  /** The user's own name for the plant. */
  name: z.string(),
  /** The catalogue plant. */
  strapiKey: z.string(),
  cmsName: MayLack(z.string(), ''),
  botanicalName: MayLack(z.string(), ''),
  thumbnail: MayLack(MediaSchema, { url: '' }),
  userId: z.string(),
  /** Null means the default group. */
  groupId: z.string().nullable(),
  status: z.number(),
  createdAt: z.string(),
  location: z.string().optional(),
  updatedAt: z.string(),
});

export const GetGardenGroupResponseScheme = ResponseEnvelope(z.array(GardenGroupScheme));
export const GetGardenPlantsResponseScheme = ResponseEnvelope(z.array(GardenPlantScheme));
export const GetGroupPlantsResponseScheme = ResponseEnvelope(z.array(GardenPlantScheme));
/**
 * An answer with success: false fits this shape too. Parsing lets a refusal through, and the flag
 * itself has to be looked at.
 */
export const CreateGardenPlantResponseScheme = z.object({ success: z.boolean(), time: z.string() });
export const UpdateGardenPlantResponseScheme = z.object({ success: z.boolean(), time: z.string() });

/**
 * The satisfies clause ties the counts to CareTask: a task without a count, or a count without a
 * task, fails to compile. By default z.iso.datetime takes 2025-03-01T00:00:00Z but refuses an
 * offset such as +02:00.
 */
const StatisticsPeriodScheme = z.object({
  reminderActivity: z.object({
    watering: z.number(),
    misting: z.number(),
    fertilizing: z.number(),
    rotating: z.number(),
    cutting: z.number(),
    caring: z.number(),
  } satisfies Record<CareTask, z.ZodNumber>),
  identify: z.object({
    plant: z.number(),
    disease: z.number(),
    recentPlants: z.array(
      z.object({
        activityDate: z.iso.datetime(),
        data: z.object({ plant_name: z.string(), botanical_name: z.string(), match_type: z.string() }),
      }),
    ),
  }),
});

/**
 * The four periods share one shape and are all required, so a single missing one makes the whole
 * summary invalid.
 */
export const GetPlantStatisticsSummaryResponseScheme = ResponseEnvelope(
  z.object({
    last1Month: StatisticsPeriodScheme,
    last3Months: StatisticsPeriodScheme,
    last6Months: StatisticsPeriodScheme,
    total: StatisticsPeriodScheme,
  }),
);

export const CreateGardenGroupRequestScheme = z.object({ name: z.string() });
export const EditGardenGroupRequestScheme = z.object({ id: z.string(), name: z.string() });
/**
 * A new plant may go out with a null groupId, whereas the update below demands a string.
 */
export const CreateGardenPlantRequestScheme = z.object({
  strapiKey: z.number(),
  name: z.string(),
  groupId: z.string().nullable(),
});
export const UpdateGardenPlantRequestScheme = z.object({
  strapiKey: z.number(),
  name: z.string(),
  groupId: z.string(),
  location: z.string().optional(),
});

export type GardenGroup = z.infer<typeof GardenGroupScheme>;
export type GardenPlant = z.infer<typeof GardenPlantScheme>;
/**
 * Stands for one period, not for the whole summary of four.
 */
export type PlantStatistics = z.infer<typeof StatisticsPeriodScheme>;
export type CreateGardenPlantRequest = z.infer<typeof CreateGardenPlantRequestScheme>;
export type UpdateGardenPlantRequest = z.infer<typeof UpdateGardenPlantRequestScheme>;
