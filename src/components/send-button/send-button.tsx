import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '@/core/translations';
import { ArrowUpIcon } from '@/design-system/icons/attachment-icons';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { View } from '../view/view';

const { chat } = colorTokens.componentColors.formElements;

/** Sends what a composer holds. */
export function SendButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('common:submit')}
      hitSlop={normalizedSizesWidth.size2}
      disabled={disabled}
      style={styles.button}
      onPress={() => onPress()}
    >
      <View
        center
        width={normalizedSizes.size7}
        height={normalizedSizes.size7}
        radius={normalizedSizes.size3_5}
        color={disabled ? chat.fg5 : colorTokens.primary.default}
      >
        <ArrowUpIcon />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', height: normalizedSizes.size10 },
});
