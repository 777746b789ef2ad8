import type { z } from 'zod';
import { api } from '@/core/api';
import { dispatch } from '@/core/app-store';
import { quietly } from '@/core/maintenance/quiet-requests';
import { validatedBy } from '@/core/validated-by';
import {
  type CreatePlantNoteRequest,
  CreatePlantNoteResponseSchema,
  DeletePlantNotesResponseScheme,
  GetPlantNotesResponseScheme,
  type PlantNote,
  type UpdatePlantNoteParams,
} from './schemas';
import { forgetArrivedNotes } from './slice';

const SavedNoteScheme = CreatePlantNoteResponseSchema.refine(
  ({ success }) => success,
  'The note is not saved',
);

const PAGE_SIZE = 100;
/** A server with a limit of its own gives fewer than it is asked for, but no fewer than these while there are more. */
const SMALLEST_PAGE = 10;

/** A note without a date is shown as one of today. */
const newestFirst = (notes: PlantNote[]) => {
  const time = ({ createdAt }: PlantNote) => Date.parse(createdAt ?? '') || Number.MAX_SAFE_INTEGER;
  return notes.sort((a, b) => time(b) - time(a));
};

/**
 * While another page of the plant is shown, invalidated notes are dropped, and their page stays blank until they come
 * again: with the server down, what was written and not saved would be out of reach.
 */
const unlessFailed = (_answer: unknown, error: unknown) => (error ? [] : (['PlantNotes'] as const));

const plantNotesAPI = api.injectEndpoints({
  endpoints: (build) => ({
    /** All of a plant's notes, newest first. */
    getPlantNotes: build.query<PlantNote[], string>({
      async queryFn(plantId, _api, _options, request) {
        const notes = new Map<string, PlantNote>();
        for (let page = 1; ; page += 1) {
          const { data, error, meta } = await request({
            url: `/my-garden/plant/${encodeURIComponent(plantId)}/notes`,
            params: { page, pageSize: PAGE_SIZE },
            responseHandler: validatedBy(GetPlantNotesResponseScheme),
          });
          const known = notes.size;
          // Some servers refuse a page beyond their last one.
          const isBeyondLast = known > 0 && /^4/.test(String(meta?.response?.status));
          if (error && !isBeyondLast) return { error, meta };
          const { data: arrived } = (data ?? { data: [] }) as z.infer<typeof GetPlantNotesResponseScheme>;
          // Among notes of the same time, the last one is the newest.
          for (const note of [...arrived].reverse()) notes.set(note._id, note);
          // A server without pages gives the same notes each time.
          if (arrived.length < SMALLEST_PAGE || notes.size === known) {
            const data = newestFirst([...notes.values()]);
            dispatch(forgetArrivedNotes(data));
            return { data };
          }
        }
      },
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

/** After a change that failed: perhaps only its answer was lost. Notes that are on show stay so, should this fail, too. */
export const readNotesAnew = (plantId: string) =>
  quietly(
    dispatch(
      plantNotesAPI.endpoints.getPlantNotes.initiate(plantId, { forceRefetch: true, subscribe: false }),
    ),
  );

export const {
  useGetPlantNotesQuery,
  useCreatePlantNoteMutation,
  useUpdatePlantNoteMutation,
  useDeletePlantNoteMutation,
} = plantNotesAPI;
