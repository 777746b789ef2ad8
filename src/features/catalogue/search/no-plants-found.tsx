import { NoResult, ResultInfoCard, type ResultInfoCardProps } from '@/components';
import { t } from '@/core/translations';

const cameraLink: ResultInfoCardProps = {
  i18nKey: 'search:noResult.resultCardTitle',
  redirectRouteI18nKey: 'search:noResult.redirectPageName',
  redirectRouteName: '/identification-camera',
};

/** Whoever doesn't know a plant's name can still take its photo. */
export const IdentifyInstead = () => <ResultInfoCard {...cameraLink} />;

export function NoPlantsFound({ query }: { query: string }) {
  return (
    <NoResult
      title={t('search:noResult.title')}
      subtitle={t('search:noResult.subtitle', { query: `"${query}"` })}
      resultInfoProps={cameraLink}
    />
  );
}
