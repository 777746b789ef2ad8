/*
 * Centres a picture, a heading, a description and an outlined button in the space its parent
 * leaves. It keeps no state: texts come in ready to show, and a press goes straight to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Button } from '../button/button';
import { Text } from '../text/text';
import { View } from '../view/view';

/**
 * The button colours come from the primary button's tokens, though it is drawn as an outline.
 */
const { primaryButton } = colorTokens.componentColors.buttons;

type EmptyViewProps = {
  /**
   * Drawn as given, so the caller decides its size.
   */
  picture: ReactNode;
  title: string;
  description: string;
  /**
   * May run over two lines before it is cut.
   */
  action: string;
  /** Without it, the button is as wide as its title. */
  actionWidth?: number;
  onPress: () => void;
};

/** What stands in place of things that are still to come, with the way to the first one. */
export const EmptyView = ({ picture, title, description, action, actionWidth, onPress }: EmptyViewProps) => (
  <View center flex={1} space={normalizedSizes.size4} px={normalizedSizes.size5}>
    {picture}
    <View space={normalizedSizes.size1} maxWidth={normalize(320)}>
      <Text role="heading" variant="headline3" weight="bold" center>
        {title}
      </Text>
      <Text variant="body3" center color={colorTokens.foreground.mediumEmphasis}>
        {description}
      </Text>
    </View>
    <Button
      title={action}
      numberOfLines={2}
      titleColor={primaryButton.fg3}
      innerViewProps={{ color: 'transparent', width: actionWidth, style: styles.outlined }}
      onPress={onPress}
    />
  </View>
);

/**
 * Goes to the button's inner view along with a transparent colour, so that only the border marks
 * its edge.
 */
const styles = StyleSheet.create({
  outlined: {
    borderWidth: 1,
    borderRadius: normalizedSizes.size8,
    borderColor: primaryButton.borderDisabled,
  },
});
