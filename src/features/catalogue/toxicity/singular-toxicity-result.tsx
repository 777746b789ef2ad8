/*
 * Draws a bordered box with an icon above one short verdict, both chosen by the same flag.
 */
import { StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { SafeIcon } from '@/design-system/icons/safe-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { ToxicIcon } from '../feature-icons/toxic-icon';

/**
 * Both icons share this size, so the box keeps its shape whichever is shown.
 */
const size = { width: normalizedSizes.size8, height: normalizedSizes.size8 };

/** One answer for people and animals alike. */
export function SingularToxicityResult({ isSafe }: { isSafe: boolean }) {
  // The translation key is put together here: isSafe gives plantDetail:toxicity.nonToxic,
  // otherwise it ends in toxic. Searching for a full key will not lead to this place.
  return (
    <View
      center
      py={normalizedSizes.size3}
      px={normalizedSizes.size5}
      space={normalizedSizes.size1_5}
      style={styles.box}
    >
      {isSafe ? <SafeIcon {...size} /> : <ToxicIcon {...size} color={colorTokens.warning.light} />}
      <Text variant="headline2" weight="bold">
        {t(`plantDetail:toxicity.${isSafe ? 'nonToxic' : 'toxic'}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
});
