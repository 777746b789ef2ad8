/*
 * Explains the meter in a modal sheet that is closed with "Done". The parent owns the ref and
 * opens the sheet with show(), and the button calls hide() on the same ref, so whether it is open
 * is kept in neither component's state.
 */
import type { RefObject } from 'react';
import { Button, Sheet, type SheetHandle, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { SparkledIcon } from '../sparkled-icon';

const INFO =
  'M128 24a104 104 0 1 0 104 104A104.11 104.11 0 0 0 128 24Zm-4 48a12 12 0 1 1-12 12 12 12 0 0 1 12-12Zm12 112a16 16 0 0 1-16-16v-40a8 8 0 0 1 0-16 16 16 0 0 1 16 16v40a8 8 0 0 1 0 16Z';

/** What the meter measures, and when to trust it. */
export function LightmeterInfoModal({ sheetRef }: { sheetRef: RefObject<SheetHandle | null> }) {
  // The sheet has no handle, so the button is the visible way out. With an empty ref a press does
  // nothing.
  return (
    <Sheet ref={sheetRef} isModal showHandle={false}>
      <View centerX pt={normalizedSizes.size8} space={normalizedSizes.size5}>
        <SparkledIcon sign={INFO} width={normalize(140)} height={normalize(140)} />
        <Text variant="body3" center color={colorTokens.foreground.mediumEmphasis}>
          {t('lightmeter:info.helpText')}
        </Text>
      </View>
      <Button
        title={t('common:done')}
        style={{ marginTop: normalize(20) }}
        onPress={() => sheetRef.current?.hide()}
      />
    </Sheet>
  );
}
