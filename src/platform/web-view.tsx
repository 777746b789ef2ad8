import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

/** Shows a page from the web. */
export function WebPage({ uri }: { uri: string }) {
  return <WebView source={{ uri }} />;
}

export type PaperPageProps = { html: string; style?: StyleProp<ViewStyle> };

/** Shows a document of our own, small enough to see its whole width. Its scripts don't run. */
export function PaperPage({ html, style }: PaperPageProps) {
  return (
    <WebView
      source={{ html }}
      style={style}
      javaScriptEnabled={false}
      allowFileAccess={false}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
    />
  );
}
