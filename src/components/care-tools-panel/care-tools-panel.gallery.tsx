import { SunIcon } from '@/design-system/icons/sun-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { CareToolsItem } from './care-tools-item';
import { CareToolsPanel } from './care-tools-panel';

const gallery: Gallery = {
  title: 'CareToolsPanel',
  states: {
    CareToolsPanel: () => <CareToolsPanel onWaterCalculatorSelect={() => {}} />,
    'CareToolsItem, the one of iPhones': () => (
      <CareToolsItem
        iconBackgroundColor={colorTokens.componentColors.icons.icon3}
        Icon={<SunIcon width={normalizedSizes.size8} height={normalizedSizes.size8} />}
        title="Light Meter"
        subtitle="Measure the light amount"
        onPress={() => {}}
      />
    ),
  },
};

export default gallery;
