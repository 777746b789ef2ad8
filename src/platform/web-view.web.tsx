import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** Shows a page from the web. */
export function WebPage({ uri }: { uri: string }) {
  return (
    <View style={{ flex: 1 }}>
      <iframe src={uri} title="Page" sandbox="allow-scripts allow-forms allow-popups" style={frameStyle} />
    </View>
  );
}

export type PaperPageProps = {
  html: string;
  /** How wide the document is laid out, before it is made to fit. */
  pageWidth: number;
  style?: StyleProp<ViewStyle>;
};

/** Shows a document of our own as on paper: small enough to see its whole width. Scripts in it don't run. */
export function PaperPage({ html, pageWidth, style }: PaperPageProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const scale = width / pageWidth;
  return (
    <View style={style} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {scale > 0 && (
        <iframe
          srcDoc={html}
          title="Page"
          sandbox=""
          style={{
            ...frameStyle,
            width: pageWidth,
            height: height / scale,
            transform: `scale(${scale})`,
            transformOrigin: '0 0',
          }}
        />
      )}
    </View>
  );
}

const frameStyle = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;
