import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton, ImageBackground, Markdown, SectionCard, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

type ReadingPageProps = {
  picture: string;
  /** What kind of text this is. */
  label: string;
  title: string;
  /** Markdown. */
  content: string;
};

/** Something to read: a page that looks like a sheet pulled over its picture. */
export function ReadingPage({ picture, label, title, content }: ReadingPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <CloseButton />
      <ScrollView
        // For the arrow keys: a text has nothing else to take the focus.
        tabIndex={0}
        role="region"
        aria-label={title}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottom }]}
      >
        <ImageBackground source={picture} style={styles.picture}>
          <View centerX style={styles.sheetEdge}>
            <View style={styles.handle} />
          </View>
        </ImageBackground>
        <View style={styles.heading}>
          <Text variant="footnote" weight="semibold" color={colorTokens.primary.default}>
            {label}
          </Text>
          <Text role="heading" variant="headline" weight="extraBold">
            {title}
          </Text>
        </View>
        <SectionCard title={t('plantDetail:sections.overview')} style={styles.text}>
          <Markdown>{content}</Markdown>
        </SectionCard>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  picture: {
    height: normalize(356, 'height'),
    justifyContent: 'flex-end',
    backgroundColor: colorTokens.tertiary.light,
  },
  sheetEdge: {
    height: normalizedSizes.size8,
    paddingTop: normalizedSizes.size3,
    borderTopLeftRadius: normalizedSizes.size4,
    borderTopRightRadius: normalizedSizes.size4,
    backgroundColor: colorTokens.surface.backgroundPrimary,
  },
  handle: {
    width: normalizedSizes.size11,
    height: normalizedSizes.size1_5,
    borderRadius: normalizedSizes.size1_5,
    backgroundColor: colorTokens.tertiary.light,
  },
  heading: {
    gap: normalizedSizes.size1,
    paddingBottom: normalizedSizes.size5,
    paddingHorizontal: normalizedSizesWidth.size5,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.borders.default,
  },
  // The page is one white sheet: no panel of its own.
  text: { shadowOpacity: 0, elevation: 0 },
});
