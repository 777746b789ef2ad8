/*
 * Adds the request for one disease to the shared api; the answer is checked against its schema
 * first and then flattened by `toDiseaseDetailContent`, so the cache holds only what the page
 * needs.
 */
import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import {
  type DiseaseDetailContent,
  type GetDiseaseDetailResponse,
  GetDiseaseDetailResponseScheme,
} from './schemas';

const diseaseDetailAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getDiseaseDetail: build.query<DiseaseDetailContent, string>({
      query: (id) => ({
        url: `/diagnoses/${encodeURIComponent(id)}`,
        responseHandler: validatedBy(GetDiseaseDetailResponseScheme),
      }),
      transformResponse: ({ data }: GetDiseaseDetailResponse) => toDiseaseDetailContent(data),
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useLazyGetDiseaseDetailQuery } = diseaseDetailAPI;

function toDiseaseDetailContent({
  id,
  name,
  thumbnail,
  profile,
}: GetDiseaseDetailResponse['data']): DiseaseDetailContent {
  // Renamed to `tiny` because `thumbnail` already names the whole picture here.
  const { large, small, medium, thumbnail: tiny } = thumbnail?.formats ?? {};
  // The first text introduces the disease; the others have headings of their own.
  const [overview, ...profiles] = profile;
  // An absent size adds nothing to `images`: with only large and medium there are two urls, in
  // that order. An empty `profile` gives an empty `overview`.
  return {
    id,
    name,
    overview: overview?.description ?? '',
    images: [large, small, medium, tiny].flatMap((rendition) => rendition?.url ?? []),
    profiles,
  };
}
