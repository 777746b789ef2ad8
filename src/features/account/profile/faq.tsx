/*
 * Shows the questions and answers of the settings as a scrolling list. The texts are looked up by
 * section number at each render, and the contact address from remote configuration is filled into
 * the answers.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FAQList, Header, View } from '@/components';
import { keyboardDismissMode } from '@/components/keyboard/dismiss-mode';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { hasTranslation, t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { isAndroid } from '@/platform/os';

/**
 * Another section needs its number here and its texts in the translations. `as const` keeps the
 * numbers as literal types, so the keys built from them stay exact.
 */
const sections = [1, 2, 3, 4, 5, 6] as const;

export function FAQ() {
  const { bottom } = useSafeAreaInsets();
  const { contactAddress } = useAppSelector(selectRemoteConfig).values;
  const faqData = sections.map((section) => ({
    question: t(`settings:faqSection.section${section}.title`),
    description: t(getDescription(section), { contactAddress }),
  }));
  return (
    <View flex={1} color={colorTokens.base.white}>
      <Header withBottomBorder backVisible center={t('settings:faq')} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalizedSizes.size3 }]}
        keyboardDismissMode={keyboardDismissMode}
      >
        <FAQList faqData={faqData} showTitle={false} />
      </ScrollView>
    </View>
  );
}

/** An answer may differ between the platforms: then it has a text for each. */
function getDescription(section: (typeof sections)[number]) {
  // For section 3 on Android it tries `settings:faqSection.section3.descriptionAndroid`, and
  // without such a text falls back to `settings:faqSection.section3.description`.
  const key = `settings:faqSection.section${section}.description` as const;
  const platformKey = key + (isAndroid ? 'Android' : 'IOS');
  return hasTranslation(platformKey) ? platformKey : key;
}

/**
 * The bottom padding is missing here because it depends on the device's inset and is added at
 * render.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingTop: normalizedSizes.size3,
    paddingHorizontal: normalizedSizesWidth.size5,
  },
});
