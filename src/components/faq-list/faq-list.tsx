/*
 * Draws a bordered list of questions under an optional title. Each item keeps its own open state,
 * so several can be open at once.
 */
import type { Ref } from 'react';
import { type View as NativeView, StyleSheet } from 'react-native';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';
import { FAQItem } from './faq-item';

/**
 * The description is what the item shows as its answer.
 */
export type FaqEntry = { question: string; description: string };
/**
 * The ref goes to the outer view, title included; with no questions there is no view for it to
 * hold.
 */
type FAQListProps = { ref?: Ref<NativeView>; faqData?: FaqEntry[]; showTitle?: boolean };

/** Questions that open to their answers. */
export function FAQList({ ref, faqData = [], showTitle = true }: FAQListProps) {
  // Missing and empty data end up here alike, so neither leaves a lone title or an empty frame.
  if (faqData.length === 0) return null;
  // With three entries, index 2 is the last and gets no separator, as the list's own border closes
  // it off.
  return (
    <View ref={ref} space={normalizedSizes.size1_5} my={normalizedSizes.size2}>
      {showTitle && (
        <Text role="heading" variant="body3" weight="bold">
          {t('plantDetail:sections:faq')}
        </Text>
      )}
      <View radius={normalizedSizes.size4} style={styles.list}>
        {faqData.map(({ question, description }, index) => (
          <FAQItem
            // biome-ignore lint/suspicious/noArrayIndexKey: the server may send a question twice
            key={`${question}-${index}`}
            question={question}
            answer={description}
            isLastElement={index === faqData.length - 1}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ list: { borderWidth: 0.5, borderColor: colorTokens.borders.default } });
