/*
 * Collects the icon components of this folder and shows them in a named grid, once in their own
 * colours and once in a single colour.
 */
import { Text, View } from '@/components';
import type { Gallery } from '@/components/gallery/gallery';
import { colorPrimitives, colorTokens, normalizedSizes } from '../tokens';
import type { IconProps } from './create-icon';

// Every icon of this folder shows by itself once its file is there.
const files = require.context('.', false, /^(?!.*(gallery|create-icon|app-icon)).*\.tsx$/);

/**
 * Takes every export of each matched file, so a helper exported beside an icon would be drawn as
 * an icon too. Sorting is by export name, not by file name.
 */
const icons = files
  .keys()
  .flatMap((key) => Object.entries(files<Record<string, React.ComponentType<IconProps>>>(key)))
  .sort(([a], [b]) => a.localeCompare(b));

const { size1, size2, size3, size4, size12 } = normalizedSizes;

function Sheet({ color }: { color?: string }) {
  // Without a colour nothing is spread into the icon, which then keeps its own default.
  return (
    <View row space={size2} style={{ flexWrap: 'wrap' }}>
      {icons.map(([name, Icon]) => (
        <View key={name} width="31%" centerX space={size1} py={size3}>
          <View center width={size12} height={size12} radius={size4} color={colorPrimitives.starDust200}>
            <Icon {...(color && { color })} />
          </View>
          <Text variant="caption3" center color={colorTokens.foreground.mediumEmphasis}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const gallery: Gallery = {
  title: 'Icons',
  states: {
    'in their own colours': () => <Sheet />,
    'in one colour': () => <Sheet color={colorTokens.success.default} />,
  },
};

export default gallery;
