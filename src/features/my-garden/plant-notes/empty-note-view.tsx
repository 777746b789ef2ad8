import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { PinIcon } from './pin-icon';

export const EmptyNoteView = () => (
  <View center flex={1} space={normalizedSizes.size3} py={normalizedSizes.size12}>
    <PinIcon />
    <Text role="heading" variant="headline" weight="bold">
      {t('plantDetail:notes.empty.title')}
    </Text>
    <Text variant="callout" center color={colorTokens.foreground.solidPrimary}>
      {t('plantDetail:notes.empty.subtitle')}
    </Text>
  </View>
);
