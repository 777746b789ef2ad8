import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchIcon } from '@/design-system/icons/search-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { ResultInfoCard, type ResultInfoCardProps } from '../result-info-card/result-info-card';
import { Text } from '../text/text';
import { View } from '../view/view';

type NoResultProps = {
  title?: string;
  subtitle?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  resultInfoProps?: ResultInfoCardProps;
};

const LargeSearchIcon = (
  <SearchIcon
    width={normalizedSizes.size13}
    height={normalizedSizes.size13}
    color={colorTokens.foreground.solidPrimary}
  />
);

/** What a search or an identification shows in place of an empty list. */
export function NoResult({ title, subtitle, icon = LargeSearchIcon, style, resultInfoProps }: NoResultProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View flex={1} centerY style={{ marginBottom: bottom + normalizedSizes.size5 }}>
      <View flex={1} center px={normalizedSizes.size4} space={normalizedSizes.size1_5} style={style}>
        {icon}
        <Text variant="headline3" weight="bold" center>
          {title}
        </Text>
        <Text variant="callout" center color={colorTokens.foreground.solidPrimary}>
          {subtitle}
        </Text>
      </View>
      {resultInfoProps && <ResultInfoCard {...resultInfoProps} />}
    </View>
  );
}
