import { router } from 'expo-router';
import { Text, type TextProps } from '@/components';

/** A phrase within a sentence that opens a web page without leaving the application. */
export function WebPageLink({
  uri,
  ...text
}: Pick<TextProps, 'variant' | 'weight' | 'color'> & { uri: string; children: string }) {
  return (
    <Text
      role="link"
      style={{ textDecorationLine: 'underline' }}
      onPress={() => router.navigate({ pathname: '/webview', params: { uri } })}
      {...text}
    />
  );
}
