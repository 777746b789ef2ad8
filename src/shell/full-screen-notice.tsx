import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

type FullScreenNoticeProps = {
  illustration: ReactNode;
  title: string;
  message: string;
  /** The one way on. */
  action: ReactNode;
};

/** A page that stands in the way until its one action has helped. */
export function FullScreenNotice({ illustration, title, message, action }: FullScreenNoticeProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View flex={1} centerY p={normalizedSizes.size5} pb={Math.max(bottom, normalizedSizes.size5)}>
      <View flex={1} center space={normalizedSizes.size6}>
        {illustration}
        <View centerX space={normalizedSizes.size2} px={normalizedSizes.size2}>
          <Text variant="headline2" weight="bold" center>
            {title}
          </Text>
          <Text center color={colorTokens.foreground.mediumEmphasis}>
            {message}
          </Text>
        </View>
      </View>
      {action}
    </View>
  );
}
