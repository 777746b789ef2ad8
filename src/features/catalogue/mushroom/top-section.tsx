/*
 * Puts a name and its botanical name in a title panel, with the toxicity entries below. Both flags
 * pass through unchanged, and the disclaimer follows them only when a caller sets
 * `showWarningCard`.
 */
import { WarningCard } from '@/components';
import { t } from '@/core/translations';
import { TitlePanel } from '../disease/title-panel';
import { ToxicitySection } from './toxicity-section';

type TopSectionProps = {
  name: string;
  botanicalName: string;
  isEdible: boolean;
  isPoisonous: boolean;
  showWarningCard?: boolean;
};

export function TopSection({
  name,
  botanicalName,
  isEdible,
  isPoisonous,
  showWarningCard = false,
}: TopSectionProps) {
  return (
    <TitlePanel title={name} subtitle={botanicalName}>
      <ToxicitySection isEdible={isEdible} isPoisonous={isPoisonous} />
      {showWarningCard && <WarningCard content={t('mushroomDetail:disclaimer')} />}
    </TitlePanel>
  );
}
