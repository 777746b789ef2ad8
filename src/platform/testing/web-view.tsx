import { Text, View } from 'react-native';
import type { WebPageProps } from '../web-view';

export type { WebPageProps };

export function WebPage({ style, ...source }: WebPageProps) {
  return (
    <View style={style}>
      <Text>{'uri' in source ? source.uri : source.html}</Text>
    </View>
  );
}
