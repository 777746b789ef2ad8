import { LeafCycleIcon } from '@/design-system/icons/leaf-cycle-icon';
import { normalizedSizes } from '@/design-system/tokens';
import { FullWidth, type Gallery } from '../gallery/gallery';
import type { ResultInfoCardProps } from '../result-info-card/result-info-card';
import { View } from '../view/view';
import { NoResult } from './no-result';

const toCamera: ResultInfoCardProps = {
  i18nKey: 'search:noResult.resultCardTitle',
  redirectRouteI18nKey: 'search:noResult.redirectPageName',
  redirectRouteName: '/identification-camera',
};

const gallery: Gallery = {
  title: 'NoResult',
  states: {
    NoResult: () => (
      <FullWidth>
        <View height={normalizedSizes.size80}>
          <NoResult
            title="No Results Found"
            subtitle="Try another name or take a photo"
            resultInfoProps={toCamera}
          />
        </View>
      </FullWidth>
    ),
    'NoResult with its own icon': () => (
      <View height={normalizedSizes.size56}>
        <NoResult
          title="Nothing grows here yet"
          subtitle="Add your first plant"
          icon={<LeafCycleIcon width={normalizedSizes.size13} height={normalizedSizes.size13} />}
        />
      </View>
    ),
  },
};

export default gallery;
