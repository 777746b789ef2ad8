import { router } from 'expo-router';
import { Banner as BannerCard } from '@/components';
import { t } from '@/core/translations';
import { ZoomIcon } from './icons';

/** Leads to the plant finder. */
export const Banner = () => (
  <BannerCard
    icon={<ZoomIcon />}
    title={t('plantFinder:banner.title')}
    subtitle={t('plantFinder:banner.subtitle')}
    onClick={() => router.push('/plant-finder')}
  />
);
