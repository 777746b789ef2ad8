import type { ComponentProps } from 'react';
import { GardeningTipCard } from '@/components';
import type { GardeningTip } from './schemas';

type TipCardProps = { tip: GardeningTip } & Pick<
  ComponentProps<typeof GardeningTipCard>,
  'viewProps' | 'onPress'
>;

export function TipCard({ tip: { title, content, image }, ...props }: TipCardProps) {
  // Without its marks, and without the ends of paragraphs, which would leave most of a card's few lines empty.
  const beginning = content.replace(/[*#]+/g, '').replace(/\s+/g, ' ');
  return <GardeningTipCard title={title} description={beginning} imageURL={image.url} {...props} />;
}
