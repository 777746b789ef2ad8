import { router, Stack } from 'expo-router';
import { lazy, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { FullscreenLoading } from '@/components';
import { CoverablePages } from '@/components/sheet/coverable-pages';
import { SheetHost } from '@/components/sheet/sheet-host';
import { initTranslations } from '@/core/translations';
import { ThemeProvider } from '@/design-system/theme';
import { WaterCalculatorModalProvider } from '@/features/tools/water-calculator/modal-provider';
import { addDeveloperMenuItem } from '@/platform/developer-menu';
import { GestureRoot } from '@/platform/gesture-root';
import { onHardwareBack } from '@/platform/hardware-back';
import { isAndroid } from '@/platform/os';
import { keepSplash } from '@/platform/splash';
import { persistor, store } from '@/store';
import { AccountSheets } from './account-sheets';
import { BugBubbleTools } from './developer-tools/bug-bubble-tools';
import { useBugBubble } from './developer-tools/use-bug-bubble';
import { lateComponent } from './late-features';
import { logFirstOpen } from './log-first-open';
import { MaintenanceSheet } from './maintenance-sheet';
import { preparePage } from './page';
import { PressShield } from './press-shield';
import { AppsFlyerProvider } from './providers/appsflyer-provider';
import { ImagePickerProvider } from './providers/image-picker-provider';
import { NetworkProvider } from './providers/network-provider';
import { PathnameTrackerProvider } from './providers/pathname-tracker-provider';
import { PrefetchProvider } from './providers/prefetch-provider';
import { useQuickActionsListener } from './quick-actions';
import { isGalleryOpened } from './start-up/opened-address';
import { ToastMessageProvider } from './toast-message-provider';
import { Tutorial } from './tutorial';
import { useAppStateListener } from './use-app-state-listener';
import { useCatchUp } from './use-catch-up';
import { useFreshStart } from './use-fresh-start';

const WaterCalculator = lateComponent('tools', 'WaterCalculator');
const DeveloperOverlay = lazy(() => import('./developer-tools/developer-overlay'));

export const unstable_settings = { initialRouteName: isGalleryOpened() ? 'gallery' : 'index' };

keepSplash();
preparePage();
logFirstOpen();
addDeveloperMenuItem('Sitemap', () => router.push('/_sitemap'));
// Handlers are asked last-registered-first, so this one, older than every screen, only gets what none of them
// took: the back button never closes the application.
onHardwareBack(() => true);

export function RootLayout() {
  useFreshStart();
  useAppStateListener();
  useCatchUp();
  useQuickActionsListener();
  const { showBugBubble, initializeBugBubble, bugBubbleConfig } = useBugBubble();

  const prepare = () => {
    initializeBugBubble();
    return initTranslations();
  };

  return (
    <GestureRoot style={styles.root}>
      <Provider store={store}>
        <PersistGate persistor={persistor} onBeforeLift={prepare}>
          {showBugBubble && (
            <Suspense>
              <DeveloperOverlay config={bugBubbleConfig}>
                <BugBubbleTools />
              </DeveloperOverlay>
            </Suspense>
          )}
          <PressShield>
            <PathnameTrackerProvider>
              <AppsFlyerProvider>
                <ToastMessageProvider>
                  <SheetHost>
                    <PrefetchProvider>
                      <ThemeProvider>
                        <NetworkProvider>
                          <ImagePickerProvider>
                            <CoverablePages>
                              <WaterCalculatorModalProvider Calculator={WaterCalculator}>
                                <RootStack />
                              </WaterCalculatorModalProvider>
                              <Tutorial />
                            </CoverablePages>
                            <AccountSheets />
                            <MaintenanceSheet />
                          </ImagePickerProvider>
                        </NetworkProvider>
                      </ThemeProvider>
                    </PrefetchProvider>
                  </SheetHost>
                </ToastMessageProvider>
              </AppsFlyerProvider>
            </PathnameTrackerProvider>
          </PressShield>
          <FullscreenLoading />
        </PersistGate>
      </Provider>
    </GestureRoot>
  );
}

const noBackGesture = { gestureEnabled: false };
const modal = { presentation: 'modal' } as const;

function RootStack() {
  return (
    <Stack screenOptions={{ headerShown: false }}>
      <Stack.Screen name="(onboarding)" options={{ animation: isAndroid ? 'none' : 'default' }} />
      <Stack.Screen name="(tabs)" />
      <Stack.Screen name="(auth)" />
      <Stack.Screen name="(tutorial)" options={noBackGesture} />
      <Stack.Screen name="(identification)" options={noBackGesture} />
      <Stack.Screen name="(detail)" />
      <Stack.Screen name="webview" options={modal} />
      <Stack.Screen name="faq" />
      <Stack.Screen name="(ask-botanist)" />
      <Stack.Screen name="search" />
      <Stack.Screen name="water-calculator-search" />
      <Stack.Screen name="no-result" />
      <Stack.Screen name="lightmeter" />
      <Stack.Screen name="article-detail" />
      <Stack.Screen name="(gardening-tips)" />
      <Stack.Screen name="(weekly-quiz)" />
      <Stack.Screen name="harvest-categories" />
      <Stack.Screen name="offline-blocker" options={noBackGesture} />
      <Stack.Screen name="plant-note-edit" options={modal} />
      <Stack.Screen name="force-update" options={noBackGesture} />
    </Stack>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
