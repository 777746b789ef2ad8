/*
 * Puts each text of a disease in a titled box, in the order received; an empty list draws nothing.
 */
import { ContentBox } from '@/components';
import type { DiseaseProfileEntry } from './schemas';

export function InfoSection({ data }: { data: DiseaseProfileEntry[] }) {
  return data.map(({ id, title, description }) => (
    <ContentBox key={id} title={title}>
      {description}
    </ContentBox>
  ));
}
