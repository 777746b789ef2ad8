import { FullWidth, type Gallery } from '../gallery/gallery';
import { ResultInfoCard, type ResultInfoCardProps } from './result-info-card';

const toCamera: ResultInfoCardProps = {
  i18nKey: 'search:noResult.resultCardTitle',
  redirectRouteI18nKey: 'search:noResult.redirectPageName',
  redirectRouteName: '/identification-camera',
};

const gallery: Gallery = {
  title: 'ResultInfoCard',
  states: {
    ResultInfoCard: () => (
      <FullWidth>
        <ResultInfoCard {...toCamera} />
      </FullWidth>
    ),
  },
};

export default gallery;
