import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { View } from '../view/view';

type PopupProps = {
  children?: ReactNode;
  footer?: ReactNode;
  /** Around the card and inside it. */
  spacing?: number;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
};

/** A card in the middle of a dimmed page. Where it stands and when it closes is up to its caller. */
export function Popup({
  children,
  footer,
  spacing = normalizedSizes.size6,
  containerStyle,
  contentStyle,
  footerStyle,
}: PopupProps) {
  return (
    <View flex={1} center width="100%" p={spacing} color={colorTokens.surface.overlay}>
      <View
        width="100%"
        maxWidth={SCREEN_WIDTH - 2 * spacing}
        p={spacing}
        radius={normalizedSizes.size4}
        color={colorTokens.surface.backgroundPrimary}
        style={containerStyle}
      >
        <View width="100%" style={contentStyle}>
          {children}
        </View>
        {footer && <View style={[styles.footer, footerStyle]}>{footer}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ footer: { marginTop: normalizedSizes.size5 } });
