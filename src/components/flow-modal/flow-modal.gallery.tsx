import { useState } from 'react';
import { showToast } from '@/core/toast';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Button } from '../button/button';
import type { Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { TextInput } from '../text-input/text-input';
import { View } from '../view/view';
import { FlowModal } from './flow-modal';

const steps = ['Sign in', 'Forgot password', 'Mail sent'];

function Flow({ name, isPlain = false }: { name: string; isPlain?: boolean }) {
  const [visible, setVisible] = useState(false);
  const [depth, setDepth] = useState(1);
  const close = () => setVisible(false);
  const next = () =>
    depth < steps.length ? setDepth(depth + 1) : showToast({ message: 'We sent it again', timeout: 0 });

  return (
    <>
      <Button title={name} onPress={() => setVisible(true)} />
      <FlowModal
        visible={visible}
        stepStack={isPlain ? undefined : steps.slice(0, depth)}
        stickyFooter={
          <Text variant="caption" color={colorTokens.foreground.lowEmphasis}>
            Step {depth} of {steps.length}
          </Text>
        }
        onClose={() => (depth > 1 ? setDepth(depth - 1) : close())}
        onDismiss={close}
      >
        <View p={normalizedSizes.size5} space={normalizedSizes.size5}>
          <Text variant="headline2" weight="bold">
            {steps[depth - 1]}
          </Text>
          <View row>
            <TextInput placeholder="E-mail" />
          </View>
          <Button title="Continue" onPress={next} />
        </View>
      </FlowModal>
    </>
  );
}

const gallery: Gallery = {
  title: 'Flow modal',
  states: {
    'in steps': () => <Flow name="Open the flow" />,
    'one page': () => <Flow name="Open the page" isPlain />,
  },
};

export default gallery;
