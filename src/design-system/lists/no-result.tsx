/*
 * Fills the free space with a centred icon, title and subtitle, and puts an optional info card
 * below them.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchIcon } from '../icons/search-icon';
import { Text } from '../primitives/text';
import { View } from '../primitives/view';
import { colorTokens, normalizedSizes } from '../tokens';
import { ResultInfoCard, type ResultInfoCardProps } from './result-info-card';

type NoResultProps = {
  title?: string;
  subtitle?: string;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Leaving this out drops the card, and the message takes the whole height.
   */
  resultInfoProps?: ResultInfoCardProps;
};

/**
 * Created once at load and shared as the default icon. The default applies only to undefined, so
 * passing null shows no icon at all.
 */
const LargeSearchIcon = (
  <SearchIcon
    width={normalizedSizes.size13}
    height={normalizedSizes.size13}
    color={colorTokens.foreground.solidPrimary}
  />
);

/** What a search or an identification shows in place of an empty list. */
export function NoResult({ title, subtitle, icon = LargeSearchIcon, style, resultInfoProps }: NoResultProps) {
  // The bottom inset is added to the fixed margin to keep the card clear of the system's home
  // indicator.
  const { bottom } = useSafeAreaInsets();
  return (
    <View flex={1} centerY style={{ marginBottom: bottom + normalizedSizes.size5 }}>
      <View flex={1} center space={normalizedSizes.size1_5} style={style}>
        {icon}
        <Text variant="headline3" weight="bold">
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
