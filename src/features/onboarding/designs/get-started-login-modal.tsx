/*
 * Opens a sheet over the get-started screen when the store's flag asks for it and the screen has
 * kept focus for a while. Showing the sheet clears the flag, so the question is put once for each
 * time the flag is set. From there one button leads to the login screen and the other goes on with
 * onboarding. The isOpen state follows the sheet and is what useSigningIn receives.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import {
  logEvent,
  selectShouldShowOnboardingLoginModal,
  setShouldShowOnboardingLoginModal,
} from '@/analytics';
import { AppIcon, Button, Sheet, type SheetHandle, Text, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { useOnboardingNavigation } from '../use-onboarding-navigation';
import { useSigningIn } from '../use-signing-in';
import { AppTitle } from './app-title';

const { bgDisabled } = colorTokens.componentColors.buttons.primaryButton;

/** Start-up opens the login screen above this one a moment later. The question then waits until it is left again. */
const SETTLING_MS = 500;

/** Asks those whom a link from the web could not sign in whether they have an account. */
export function GetStartedLoginModal() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(selectShouldShowOnboardingLoginModal);
  const isFocused = useIsFocused();
  const { handleNavigation } = useOnboardingNavigation();
  const sheet = useRef<SheetHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  useSigningIn(isOpen);

  // The flag stays set until the timer fires. If focus is lost after 300 ms, the cleanup cancels
  // the timer, and coming back starts a full 500 ms again.
  useEffect(() => {
    if (!isWanted || !isFocused) return;
    const timer = setTimeout(() => {
      sheet.current?.show();
      setIsOpen(true);
      // Without this, the sheet would open again each time the screen regains focus.
      dispatch(setShouldShowOnboardingLoginModal(false));
    }, SETTLING_MS);
    return () => clearTimeout(timer);
  }, [isWanted, isFocused, dispatch]);

  // Neither button resets isOpen itself; that is left to the sheet's onDismiss.
  const logIn = () => {
    sheet.current?.hide();
    router.navigate('/onboarding-login');
  };
  const getStarted = () => {
    handleNavigation({ pressArea: 'button', source: 'login_modal' });
    sheet.current?.hide();
  };

  // Only a change to index 0 is logged, so other index changes of the sheet do not count as the
  // question being seen.
  return (
    <Sheet
      ref={sheet}
      isModal
      showClose={false}
      showHandle={false}
      onChange={(index) => index === 0 && logEvent('lnd_already_have_an_account')}
      onDismiss={() => setIsOpen(false)}
    >
      <View space={normalizedSizes.size8}>
        <View centerX space={normalizedSizes.size6} pt={normalizedSizes.size4}>
          <AppIcon size={normalize(96)} />
          <AppTitle />
          <Text variant="body3" center color={colorTokens.foreground.mediumEmphasis}>
            {t('onboarding:getStartedLoginModal.title')}
          </Text>
        </View>
        <View space={normalizedSizes.size3_5}>
          <Button
            title={t('onboarding:getStartedLoginModal.haveAccount')}
            titleColor={colorTokens.foreground.highEmphasis}
            innerViewProps={{ color: bgDisabled }}
            onPress={logIn}
          />
          <Button title={t('common:getStarted')} onPress={getStarted} />
        </View>
      </View>
    </Sheet>
  );
}
