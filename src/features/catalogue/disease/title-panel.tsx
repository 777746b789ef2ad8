import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SectionLayout, Text, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

type TitlePanelProps = { title: string; subtitle: string; children?: ReactNode };

/** Opens a result's page: its names, and what the reader must know before anything else. */
export function TitlePanel({ title, subtitle, children }: TitlePanelProps) {
  return (
    <SectionLayout style={styles.panel}>
      <View space={normalizedSizes.size1_5}>
        <Text role="heading" variant="headline" weight="extraBold">
          {title}
        </Text>
        <Text variant="callout" color={colorTokens.foreground.mediumEmphasis}>
          {subtitle}
        </Text>
      </View>
      {children}
    </SectionLayout>
  );
}

// Continues the white of the sheet's handle.
const styles = StyleSheet.create({ panel: { marginTop: 0, paddingTop: 0, gap: normalizedSizes.size4 } });
