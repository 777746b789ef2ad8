import { setIsFullscreenLoadingVisible } from '@/analytics/slice';
import { useAppDispatch } from '@/core/hooks';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Button } from '../button/button';
import type { Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { View } from '../view/view';
import { Popup } from './popup';

const words = (
  <View centerX space={normalizedSizes.size2}>
    <Text variant="headline3" weight="bold" center>
      Continue where you left off?
    </Text>
    <Text variant="callout" center color={colorTokens.foreground.mediumEmphasis}>
      We found the plants that you picked on our website.
    </Text>
  </View>
);

function Busy() {
  const dispatch = useAppDispatch();
  const work = () => {
    dispatch(setIsFullscreenLoadingVisible(true));
    setTimeout(() => dispatch(setIsFullscreenLoadingVisible(false)), 2000);
  };
  return <Button title="Be busy for two seconds" onPress={work} />;
}

const gallery: Gallery = {
  title: 'Popup',
  states: {
    'with a footer': () => (
      <View height={360}>
        <Popup footer={<Button title="Continue" />}>{words}</Popup>
      </View>
    ),
    'without a footer, closer': () => (
      <View height={240}>
        <Popup spacing={normalizedSizes.size4}>{words}</Popup>
      </View>
    ),
    'the whole window, by FullscreenLoading': Busy,
  },
};

export default gallery;
