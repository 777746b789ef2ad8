import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { TabIcon } from './tab-icon';
import { TabRoutes } from './tab-routes';

const gallery: Gallery = {
  title: 'TabIcon',
  states: {
    'the four tabs': () => (
      <View row style={{ justifyContent: 'space-around' }}>
        {Object.values(TabRoutes).map((route) => (
          <TabIcon key={route} i18nRouteKey={route} />
        ))}
      </View>
    ),
  },
};

export default gallery;
