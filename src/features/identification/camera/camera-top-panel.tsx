import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '@/core/translations';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { View } from '@/design-system/primitives/view';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { SwitchIcon } from './icons/switch-icon';

type CameraTopPanelProps = { onClosePress: () => void; onCameraSwitchPress: () => void };

export function CameraTopPanel({ onClosePress, onCameraSwitchPress }: CameraTopPanelProps) {
  return (
    <View row centerX p={normalizedSizes.size5} zIndex={1} style={styles.panel}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('common:close')}
        hitSlop={normalizedSizes.size3}
        onPress={onClosePress}
      >
        <CloseIcon
          width={normalizedSizes.size5}
          height={normalizedSizes.size5}
          color={colorTokens.base.white}
        />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Switch camera"
        hitSlop={normalizedSizes.size3}
        onPress={onCameraSwitchPress}
      >
        <SwitchIcon width={normalizedSizes.size6} height={normalizedSizes.size6} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'space-between',
    // White icons have to be seen before a white wall, too.
    filter: 'drop-shadow(0px 0px 3px rgba(0, 0, 0, 0.4))',
  },
});
