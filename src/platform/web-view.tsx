import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

/** Shows a page from the web. */
export function WebPage({ uri }: { uri: string }) {
  return <WebView source={{ uri }} />;
}

export type PaperPageProps = {
  html: string;
  /** How wide the document is laid out, before it is made to fit. */
  pageWidth: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * Shows a document of our own as on paper: small enough to see its whole width, and with texts of the size that they
 * have in print. Scripts in it don't run.
 */
export function PaperPage({ html, pageWidth, style }: PaperPageProps) {
  const viewport = `<meta name="viewport" content="width=${pageWidth}">`;
  return (
    <WebView
      source={{ html: html.replace('<head>', `<head>${viewport}`) }}
      style={style}
      textZoom={100}
      javaScriptEnabled={false}
      allowFileAccess={false}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
    />
  );
}
