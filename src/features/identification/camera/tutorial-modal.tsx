/*
 * Shows a sheet that explains the current way of taking photos, once the camera is allowed and as
 * long as that tutorial isn't acknowledged. One effect notes that a showing is owed, a second one
 * pays it when the page is in front. The acknowledgement goes to the store per type, which ends
 * the need for it.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { Button, Sheet, type SheetHandle, Text, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Animation } from '@/platform/animation';
import { type IdentificationState, selectIdentification, setIdentificationTutorialStatus } from '../slice';

type TutorialType = keyof IdentificationState['identificationTutorial'];

const animations = {
  single: animationAssets.single,
  multiple: animationAssets.multiple,
  mushroom: animationAssets.single,
};

/** Explains a way of taking photos until the user has acknowledged it once. A tap beside the sheet is no answer. */
export function TutorialModal({ currentType }: { currentType: TutorialType }) {
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  const { identificationTutorial, hasCameraPermission } = useAppSelector(selectIdentification);
  // Each type is acknowledged by itself: having seen the one for single photos, a user still gets
  // the one for sets.
  const isDue = hasCameraPermission && !identificationTutorial[currentType];
  const isFocused = useIsFocused();
  const isOwed = useRef(false);

  // Focus is left out of the dependencies on purpose: returning to the page must not make the
  // sheet owed again. This effect also has to stay above the next one, which reads the ref in the
  // same pass.
  useEffect(() => {
    isOwed.current = isDue;
  }, [isDue, currentType, identificationTutorial]);
  useEffect(() => {
    // The camera may lie beneath a page that asks for the permission, too.
    if (!isFocused || !isOwed.current) return;
    // Cleared before showing, so one debt gives one showing. If permission is granted on another
    // page, the debt waits in the ref until focus returns and this effect runs again.
    isOwed.current = false;
    sheet.current?.show();
  }, [isFocused, isDue, currentType, identificationTutorial]);

  // The other types are copied along, because the action receives the whole record.
  const handleDismissTutorial = () => {
    dispatch(setIdentificationTutorialStatus({ ...identificationTutorial, [currentType]: true }));
  };
  const handleContinuePress = () => sheet.current?.hide();

  return (
    <Sheet ref={sheet} isModal onClosePress={handleDismissTutorial}>
      <View centerX space={normalizedSizes.size4}>
        <View centerX space={normalizedSizes.size1} px={normalizedSizes.size8}>
          <Text variant="headline2" weight="bold" center>
            {t(`identification:tutorial.${currentType}.title`)}
          </Text>
          <Text center color={colorTokens.foreground.mediumEmphasis}>
            {t(`identification:tutorial.${currentType}.subtitle`)}
          </Text>
        </View>
        <Animation
          source={animations[currentType]}
          style={{ width: normalizedSizes.size24, height: normalizedSizes.size24 }}
        />
        <Button title={t('common:continue')} style={{ alignSelf: 'stretch' }} onPress={handleContinuePress} />
      </View>
    </Sheet>
  );
}
