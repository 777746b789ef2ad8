/*
 * Draws a titled box with a card for each characteristic of a mushroom. The name, lowercased by
 * the schema, does double duty: it picks the icon from a map and forms the translation key of the
 * card's title. Where a lookup finds nothing the card is still drawn, without an icon or with the
 * server's own title.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { PlantCareCard, Text, View } from '@/components';
import { hasTranslation, t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { EcologicalTypeIcon } from './icons/ecological-type-icon';
import { HymeniumAttachmentIcon } from './icons/hymenium-attachment-icon';
import { HymeniumTypeIcon } from './icons/hymenium-type-icon';
import { MushroomCapShapeIcon } from './icons/mushroom-cap-shape-icon';
import { SporePrintColorIcon } from './icons/spore-print-color-icon';
import { StipeCharacterIcon } from './icons/stipe-character-icon';
import type { Characteristic } from './schemas';

/**
 * Keys must be lowercase, as the names arrive that way: 'HymeniumType' is sent, 'hymeniumtype' is
 * looked up. A name with a space, such as 'hymenium type', finds no icon.
 */
const icons = new Map<string, ComponentType>([
  ['hymeniumtype', HymeniumTypeIcon],
  ['stipecharacter', StipeCharacterIcon],
  ['sporeprintcolor', SporePrintColorIcon],
  ['mushroomcapshape', MushroomCapShapeIcon],
  ['hymeniumattachment', HymeniumAttachmentIcon],
  ['mushroomecologicaltype', EcologicalTypeIcon],
]);

/** What to look at to tell a mushroom from its doubles. */
export function CharacreristicSection({ data }: { data: Characteristic[] }) {
  // Without this an empty list would leave a heading over an empty box.
  if (data.length === 0) return null;
  return (
    <View>
      <Text role="heading" variant="body3" weight="semibold">
        {t('mushroomDetail:characteristics.title')}
      </Text>
      <View p={normalizedSizes.size4} space={normalizedSizes.size2} style={styles.box}>
        {data.map(({ id, name, title, content }) => {
          const Icon = icons.get(name);
          // Built from the lowercased name, so the translations need lowercase keys as well.
          const key = `mushroomDetail:characteristics.${name}`;
          return (
            <PlantCareCard
              key={id}
              Icon={Icon && <Icon />}
              title={hasTranslation(key) ? t(key) : title}
              subtitle={content}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: normalizedSizes.size1_5,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
});
