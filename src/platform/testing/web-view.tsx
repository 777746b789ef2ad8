import { Text, View } from 'react-native';
import type { PaperPageProps } from '../web-view';

export type { PaperPageProps };

export const WebPage = ({ uri }: { uri: string }) => <Text>{uri}</Text>;

export const PaperPage = ({ html, style }: PaperPageProps) => (
  <View style={style}>
    <Text>{html}</Text>
  </View>
);
