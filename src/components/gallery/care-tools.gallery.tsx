/*
 * Supplies the gallery with the care tools panel, a single item of it and the card that asks for
 * word from the user. The item is rendered directly and nothing here asks for the platform, so its
 * state doesn't depend on what the panel chooses to show.
 */
import { SunIcon } from '@/design-system/icons/sun-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { CareToolsItem } from '../care-tools-panel/care-tools-item';
import { CareToolsPanel } from '../care-tools-panel/care-tools-panel';
import { LetUsKnowCard } from '../let-us-know-card/let-us-know-card';
import type { Gallery } from './gallery';

const gallery: Gallery = {
  title: 'Care tools',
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
    LetUsKnowCard: () => <LetUsKnowCard />,
  },
};

export default gallery;
