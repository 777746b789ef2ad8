/*
 * Shows the empty view in the gallery with sample texts. The view fills its parent and centres
 * within it, so it is given a fixed height here.
 */
import { AlertRingIcon } from '@/design-system/icons/alert-ring-icon';
import { normalizedSizes } from '@/design-system/tokens';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { EmptyView } from './empty-view';

const gallery: Gallery = {
  title: 'EmptyView',
  states: {
    // The press handler is required, so an empty one is passed; a press in the gallery leads
    // nowhere.
    EmptyView: () => (
      <FullWidth>
        <View height={normalizedSizes.size80}>
          <EmptyView
            picture={<AlertRingIcon />}
            title="You Have No Tasks"
            description="Add your first plant and carry out your daily plant care routines"
            action="Add First Plant"
            onPress={() => {}}
          />
        </View>
      </FullWidth>
    ),
  },
};

export default gallery;
