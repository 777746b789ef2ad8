import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

/** Shows a page from the web, or a document of our own. */
export type WebPageProps = { style?: StyleProp<ViewStyle> } & ({ uri: string } | { html: string });

export function WebPage({ style, ...source }: WebPageProps) {
  return <WebView source={source} style={style} />;
}
