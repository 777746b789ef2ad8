import { ExpandableTextBox, Text, View } from '@/components';
import { t } from '@/core/translations';

/** What a disease, a mushroom or a plant is, in a few sentences. */
export function Overview({ content }: { content: string }) {
  return (
    <View>
      <Text role="heading" variant="body3" weight="semibold">
        {t('diseaseDetail:sections.overview')}
      </Text>
      <ExpandableTextBox content={content} />
    </View>
  );
}
