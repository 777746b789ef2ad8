/*
 * Heads a disease's page with its name and a fixed subtitle; the disclaimer card is added only
 * when `showWarningCard` is set.
 */
import { WarningCard } from '@/components';
import { t } from '@/core/translations';
import { TitlePanel } from './title-panel';

type TopSectionProps = { diseaseName: string; showWarningCard?: boolean };

export function TopSection({ diseaseName, showWarningCard = false }: TopSectionProps) {
  return (
    <TitlePanel title={diseaseName} subtitle={t('diseaseDetail:subtitle')}>
      {showWarningCard && <WarningCard content={t('diseaseDetail:disclaimer')} />}
    </TitlePanel>
  );
}
