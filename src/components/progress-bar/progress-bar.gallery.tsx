import { useRef, useState } from 'react';
import { Button } from '@/design-system/controls/button';
import type { Gallery } from '@/design-system/gallery';
import { Text } from '@/design-system/primitives/text';
import { View } from '@/design-system/primitives/view';
import { colorPrimitives } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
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
