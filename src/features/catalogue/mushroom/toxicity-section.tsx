/*
 * Turns two flags into two entries for `ToxicityInfo`, one on toxicity and one on edibility. Each
 * flag picks both the icon and the translated subtitle of its own entry, so these have to be
 * changed together.
 */
import { ToxicityInfo } from '@/components';
import { t } from '@/core/translations';
import { CheckCircleFilledIcon } from '@/design-system/icons/check-circle-filled-icon';
import { RadioactiveIcon } from '@/design-system/icons/radioactive-icon';
import { colorTokens } from '@/design-system/tokens';
import { EdibleIcon } from './icons/edible-icon';
import { ForbiddenIcon } from './icons/forbidden-icon';

type ToxicitySectionProps = { isEdible: boolean; isPoisonous: boolean };

/**
 * Neither flag is derived from the other. With both false the entries read `notPoisonous` and
 * `notSafeToEat`, since what isn't poisonous needn't be edible.
 */
export function ToxicitySection({ isEdible, isPoisonous }: ToxicitySectionProps) {
  return (
    <ToxicityInfo
      contents={[
        {
          Icon: isPoisonous ? (
            <RadioactiveIcon />
          ) : (
            <CheckCircleFilledIcon color={colorTokens.success.default} />
          ),
          title: t('mushroomDetail:toxicity.toxicity'),
          subtitle: t(`mushroomDetail:toxicity.${isPoisonous ? 'poisonous' : 'notPoisonous'}`),
        },
        {
          Icon: isEdible ? <EdibleIcon /> : <ForbiddenIcon />,
          title: t('mushroomDetail:toxicity.edibility'),
          subtitle: t(`mushroomDetail:toxicity.${isEdible ? 'safeToEat' : 'notSafeToEat'}`),
        },
      ]}
    />
  );
}
