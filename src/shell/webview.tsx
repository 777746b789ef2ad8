import { useLocalSearchParams } from 'expo-router';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, View } from '@/components';
import { WebPage } from '@/platform/web-view';
import { useTimeOnTop } from './page-on-top';

/** A page of the web, such as the terms of use, without leaving the application. */
export function Webview() {
  const { uri = '' } = useLocalSearchParams<{ uri?: string }>();
  const { bottom } = useSafeAreaInsets();
  useTimeOnTop();
  return (
    <View flex={1} pb={bottom}>
      <Header backVisible />
      {/* The address comes with the route, which anything may open. */}
      {/^https?:\/\//i.test(uri) && <WebPage uri={uri} />}
    </View>
  );
}
