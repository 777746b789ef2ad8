import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '@/core/translations';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes, rgba } from '@/design-system/tokens';
import { SwitchIcon } from './icons/switch-icon';

type CameraTopPanelProps = { onClosePress: () => void; onCameraSwitchPress: () => void };

export function CameraTopPanel({ onClosePress, onCameraSwitchPress }: CameraTopPanelProps) {
  return (
    // White icons have to be seen before a white wall, too.
    <LinearGradient colors={[rgba('black', 0.45), rgba('black', 0)]} style={styles.panel}>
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
        accessibilityLabel={t('identification:switchCamera')}
        hitSlop={normalizedSizes.size3}
        onPress={onCameraSwitchPress}
      >
        <SwitchIcon width={normalizedSizes.size6} height={normalizedSizes.size6} />
      </TouchableOpacity>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: normalizedSizes.size5,
    paddingBottom: normalizedSizes.size10,
    borderTopLeftRadius: normalizedSizes.size5,
    borderTopRightRadius: normalizedSizes.size5,
    pointerEvents: 'box-none',
  },
});
