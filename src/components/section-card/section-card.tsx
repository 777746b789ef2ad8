import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from '../text/text';
import { View } from '../view/view';
import { panel } from './panel-style';

type SectionCardProps = {
  title?: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Indents the title where the content scrolls from edge to edge. */
  titleContainerViewStyle?: StyleProp<ViewStyle>;
  containerViewStyle?: StyleProp<ViewStyle>;
};

/** One section of a long screen, under its title. */
export function SectionCard({
  title,
  children,
  style,
  titleContainerViewStyle,
  containerViewStyle,
}: SectionCardProps) {
  return (
    <View style={[panel, style]}>
      {title && (
        <View style={titleContainerViewStyle}>
          <Text variant="body3" weight="bold" role="heading">
            {title}
          </Text>
        </View>
      )}
      <View style={containerViewStyle}>{children}</View>
    </View>
  );
}
