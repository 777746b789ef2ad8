import type { z } from 'zod';
import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import {
  type CreatePlantNoteRequest,
  CreatePlantNoteResponseSchema,
  DeletePlantNotesResponseScheme,
  type GetPlantNotesParams,
  GetPlantNotesResponseScheme,
  type PlantNote,
  type UpdatePlantNoteParams,
} from './schemas';

const SavedNoteScheme = CreatePlantNoteResponseSchema.refine(
  ({ success }) => success,
  'The note is not saved',
);

/**
 * While another page of the plant is shown, invalidated notes are dropped, and their page stays blank until they come
 * again: with the server down, what was written and not saved would be out of reach.
 */
const unlessFailed = (_answer: unknown, error: unknown) => (error ? [] : (['PlantNotes'] as const));

const plantNotesAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getPlantNotes: build.query<PlantNote[], GetPlantNotesParams>({
      query: ({ plantId, page = 1, pageSize = 10 }) => ({
        url: `/my-garden/plant/${encodeURIComponent(plantId)}/notes`,
        params: { page, pageSize },
        responseHandler: validatedBy(GetPlantNotesResponseScheme),
      }),
      transformResponse: ({ data }: z.infer<typeof GetPlantNotesResponseScheme>) => [...data].reverse(),
      providesTags: ['PlantNotes'],
    }),
    createPlantNote: build.mutation<PlantNote, CreatePlantNoteRequest>({
      query: (body) => ({
        url: '/my-garden/note',
        method: 'POST',
        body,
        responseHandler: validatedBy(SavedNoteScheme),
      }),
      transformResponse: ({ data }: z.infer<typeof CreatePlantNoteResponseSchema>) => data,
      invalidatesTags: unlessFailed,
    }),
    updatePlantNote: build.mutation<z.infer<typeof CreatePlantNoteResponseSchema>, UpdatePlantNoteParams>({
      query: ({ noteId, body }) => ({
        url: `/my-garden/note/${encodeURIComponent(noteId)}`,
        method: 'PUT',
        body,
        responseHandler: validatedBy(CreatePlantNoteResponseSchema),
      }),
      invalidatesTags: unlessFailed,
    }),
    deletePlantNote: build.mutation<z.infer<typeof DeletePlantNotesResponseScheme>, string>({
      query: (noteId) => ({
        url: `/my-garden/note/${encodeURIComponent(noteId)}`,
        method: 'DELETE',
        responseHandler: validatedBy(DeletePlantNotesResponseScheme),
      }),
      invalidatesTags: unlessFailed,
    }),
  }),
});

export const {
  useGetPlantNotesQuery,
  useCreatePlantNoteMutation,
  useUpdatePlantNoteMutation,
  useDeletePlantNoteMutation,
} = plantNotesAPI;
