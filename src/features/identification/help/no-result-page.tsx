import { type Href, router } from 'expo-router';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, Close, NoResult, View } from '@/components';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

/** Says that nothing was found. Whoever opens it gives the texts and the ways on as parameters of the route. */
export function NoResultPage() {
  const { top, bottom } = useSafeAreaInsets();
  const params = useAppLocalSearchParams();
  const closeRoute = toScreen(params.closeRoute) ?? '/(tabs)/home';

  const close = () => {
    if (router.canGoBack()) router.back();
    else router.replace(closeRoute);
  };
  const submit = () => {
    const route = toScreen(params.submitButtonRouteName);
    if (params.referrer === 'disease-identifier') {
      router.dismissTo({ pathname: '/identification-camera', params: { openFor: 'disease' } });
    } else if (route) {
      router.dismissTo(route);
    } else {
      close();
    }
  };

  return (
    <View flex={1} pt={top + normalizedSizes.size5} color={colorTokens.base.white}>
      <Close onPress={close} />
      <NoResult
        title={params.title}
        subtitle={params.subtitle}
        resultInfoProps={
          params.resultInfoI18nKey
            ? {
                i18nKey: params.resultInfoI18nKey,
                redirectRouteI18nKey: params.resultInfoRedirectRouteI18nKey ?? '',
                redirectRouteName: toScreen(params.resultInfoRedirectRouteName) ?? closeRoute,
              }
            : undefined
        }
      />
      <View px={normalizedSizes.size5} pb={bottom + normalizedSizes.size5}>
        <Button title={params.buttonTitle} onPress={submit} />
      </View>
    </View>
  );
}

/** Parameters also come from links on other people's pages: only our own screens count, which begin with one slash. */
const toScreen = (address?: string) =>
  address && /^\/(?![/\\])/.test(address) ? (address as Href & string) : undefined;
