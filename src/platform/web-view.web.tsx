import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

/** Shows a page from the web, or a document of our own. */
export type WebPageProps = { style?: StyleProp<ViewStyle> } & ({ uri: string } | { html: string });

export function WebPage({ style, ...source }: WebPageProps) {
  const page = 'uri' in source ? { src: source.uri } : { srcDoc: source.html };
  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe {...page} title="Page" sandbox="allow-scripts allow-forms allow-popups" style={frameStyle} />
    </View>
  );
}

const frameStyle = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;
