/*
 * Draws the sheet that asks for a store review with a single button. It holds no state: the parent
 * owns the ref, opens and hides the sheet through it, and learns of the closing from `onDismiss`.
 */
import type { RefObject } from 'react';
import { AppIcon, Button, Sheet, type SheetHandle, Text } from '@/components';
import { t } from '@/core/translations';
import { colorPrimitives, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Unasked } from '../unasked';

type HelpUsBottomSheetProps = {
  sheetRef: RefObject<SheetHandle | null>;
  onHelpPress: () => void;
  onDismiss: () => void;
};

/** Asks for a review in the store, in one step. */
export function HelpUsBottomSheet({ sheetRef, onHelpPress, onDismiss }: HelpUsBottomSheetProps) {
  // There is no close button, so `enablePanDownToClose` gives a way out without answering.
  return (
    <Sheet
      ref={sheetRef}
      isModal
      stackBehavior="push"
      showClose={false}
      enablePanDownToClose
      onDismiss={onDismiss}
    >
      <Unasked centerX space={normalizedSizes.size6} pt={normalizedSizes.size4}>
        <AppIcon size={normalize(100, 'height')} />
        <Text role="heading" variant="headline3" weight="bold" center>
          {t('review:helpUs:title')}
        </Text>
        <Text variant="callout" center color={colorPrimitives.starDust400}>
          {t('review:helpUs:subtitle')}
        </Text>
        <Button title={t('review:helpUs:ctaButton')} style={fullWidth} onPress={onHelpPress} />
      </Unasked>
    </Sheet>
  );
}

/**
 * The parent centres its children; stretching lets the button fill the width all the same.
 */
const fullWidth = { alignSelf: 'stretch' } as const;
