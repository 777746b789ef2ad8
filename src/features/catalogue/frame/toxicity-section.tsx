/*
 * Shows two toxicity entries, people first and animals second, by handing ToxicityInfo a fixed
 * pair of contents. Each flag picks a whole entry by itself, icon, title and subtitle together, so
 * the two can differ: a plant may be poisonous to animals and carry the safe icon for people.
 */
import { ToxicityInfo } from '@/components';
import { t } from '@/core/translations';
import { SafeIcon } from '@/design-system/icons/safe-icon';
import { ToxicAnimal } from '@/design-system/icons/toxic-animal';
import { ToxicPeople } from '@/design-system/icons/toxic-people';

type ToxicitySectionProps = { isPoisonousToHumans?: boolean | null; isPoisonousToAnimals?: boolean | null };

export function ToxicitySection({ isPoisonousToHumans, isPoisonousToAnimals }: ToxicitySectionProps) {
  // Both entries share these subtitles, so the words are looked up once for the pair.
  const poisonous = t('plantDetail:toxicity.poisonous');
  const safe = t('plantDetail:toxicity.safe');
  return (
    <ToxicityInfo
      contents={[
        isPoisonousToHumans
          ? { Icon: <ToxicPeople />, title: t('plantDetail:toxicity.poisonousToHumans'), subtitle: poisonous }
          : { Icon: <SafeIcon />, title: t('plantDetail:toxicity.safeToHumans'), subtitle: safe },
        isPoisonousToAnimals
          ? {
              Icon: <ToxicAnimal />,
              title: t('plantDetail:toxicity.poisonousToAnimals'),
              subtitle: poisonous,
            }
          : { Icon: <SafeIcon />, title: t('plantDetail:toxicity.safeToAnimals'), subtitle: safe },
      ]}
    />
  );
}
