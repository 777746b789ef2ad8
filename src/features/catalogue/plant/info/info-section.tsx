/*
 * Lists a plant's longer texts as boxes under an optional heading, each with a title, an icon and
 * a description. The icon follows from the text's name, or is drawn by lot when the caller asks
 * for that.
 */
import type { Ref } from 'react';
import type { View as NativeView } from 'react-native';
import { ContentBox, Text, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';
import { BookIcon } from './icons/book-icon';
import { BulbIcon } from './icons/bulb-icon';
import { HandShovelIcon } from './icons/hand-shovel-icon';
import { LeafOutlineIcon } from './icons/leaf-outline-icon';

const icons = new Map([
  ['name-story', BookIcon],
  ['garden-use', HandShovelIcon],
  ['interesting-facts', BulbIcon],
  ['symbolism', LeafOutlineIcon],
]);
/**
 * Math.random stays below 1, so the index stays within the four icons: 0.99 * 4 = 3.96 is floored
 * to 3, the last one.
 */
const randomIcon = () => [...icons.values()][Math.floor(Math.random() * icons.size)];

type InfoSectionProps = {
  /**
   * A title or description that is null, missing or empty is shown as a dash.
   */
  data: { title?: string | null; description?: string | null; name?: string | null }[];
  /** For texts of no known kind: any icon will do. */
  showRandomIcon?: boolean;
  title?: string;
  /** The texts without their heading. */
  ref?: Ref<NativeView>;
};

export function InfoSection({ data, showRandomIcon = false, title, ref }: InfoSectionProps) {
  return (
    <>
      {title && (
        <Text role="heading" variant="body3" weight="semibold">
          {title}
        </Text>
      )}
      <View ref={ref} space={normalizedSizes.size4}>
        {data.map((item, index) => {
          // A text without a name gets the shovel of garden-use; a name that the map doesn't hold
          // finds nothing, and its box is drawn without an icon.
          const Icon = showRandomIcon ? randomIcon() : icons.get(item.name || 'garden-use');
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the texts have nothing else of their own, and stay in place
            <ContentBox key={index} title={item.title || '-'} Icon={Icon && <Icon />}>
              {item.description || '-'}
            </ContentBox>
          );
        })}
      </View>
    </>
  );
}
