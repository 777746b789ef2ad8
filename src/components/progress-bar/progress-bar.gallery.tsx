import { useRef, useState } from 'react';
import { colorPrimitives } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Button } from '../button/button';
import type { Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { View } from '../view/view';
import { ProgressBar, type ProgressBarHandle } from './progress-bar';

function Filling() {
  const [isFull, setIsFull] = useState(false);
  const [complete] = useState(() => () => setIsFull(true));
  return (
    <View>
      <ProgressBar onProgressAnimationCompleted={complete} />
      <Text center>{isFull ? 'Done' : 'Filling'}</Text>
    </View>
  );
}

function Steered() {
  const bar = useRef<ProgressBarHandle>(null);
  return (
    <View>
      <ProgressBar ref={bar} autoProgressTo={50} />
      <Button title="To 80 percent" onPress={() => bar.current?.setProgress(80)} />
    </View>
  );
}

const gallery: Gallery = {
  title: 'ProgressBar',
  states: {
    'fills and reports': Filling,
    'a gradient, to 70 percent': () => (
      <ProgressBar
        width={normalize(353)}
        autoProgressTo={0.7}
        gradientColors={[colorPrimitives.deYork300, colorPrimitives.azureRadiance700]}
      />
    ),
    'moved by its handle': Steered,
  },
};

export default gallery;
