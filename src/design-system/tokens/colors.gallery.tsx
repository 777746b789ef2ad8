/*
 * Draws the colour tokens grouped by purpose and the palette as rows of shades. Both views are
 * derived from the exported objects, so they follow changes there.
 */
import { StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import type { Gallery } from '@/components/gallery/gallery';
import { colorPrimitives, colorTokens } from './colors';
import { normalizedSizes } from './spacing';

const { size1, size2, size3, size5, size7 } = normalizedSizes;

/**
 * Tokens nest to different depths, hence a type that contains itself.
 */
type Group = { [name: string]: string | Group };
type Color = { name: string; color: string };

/** Each group of tokens by the path that code names it by. */
function listGroups(group: Group, path = ''): { path: string; colors: Color[] }[] {
  const entries = Object.entries(group);
  const colors = entries.flatMap(([name, color]) => (typeof color === 'string' ? { name, color } : []));
  const inner = entries.flatMap(([name, value]) =>
    typeof value === 'string' ? [] : listGroups(value, path ? `${path}.${name}` : name),
  );
  // A group that holds only other groups gets no entry of its own: componentColors is skipped,
  // while componentColors.icons is listed with its three colours.
  return colors.length > 0 ? [{ path, colors }, ...inner] : inner;
}

const palette = Object.entries(colorPrimitives);
/**
 * Only a name with 50 right after its letters starts a scale: green50 yields green, but green500
 * and green950 do not match. The digit test on the remainder then keeps azureRadiance50 out of
 * azure, since Radiance50 is left, and plain white out of the white scale, since nothing is left.
 */
const scales = palette
  .flatMap(([name]) => name.match(/^(\D+)50$/)?.[1] ?? [])
  .map((scale) => ({ scale, shades: palette.filter(([name]) => /^\d+$/.test(name.replace(scale, ''))) }));

const gallery: Gallery = {
  title: 'Colours',
  states: {
    'colorTokens: what a colour is for': () => (
      <View space={size5}>
        {listGroups(colorTokens).map(({ path, colors }) => (
          <View key={path} space={size2}>
            <Text variant="footnote2" weight="semibold">
              {path}
            </Text>
            <View row style={styles.tokens}>
              {colors.map(({ name, color }) => (
                <View key={name} row centerX width="50%" space={size2}>
                  <View style={[styles.token, { backgroundColor: color }]} />
                  <Text variant="caption3" numberOfLines={1} style={styles.name}>
                    {name}
                  </Text>
                </View>
              ))}
            </View>
          </View>
        ))}
      </View>
    ),
    'colorPrimitives: the palette, 50 to 950': () => (
      <View space={size3}>
        {scales.map(({ scale, shades }) => (
          <View key={scale} space={size1}>
            <Text variant="caption3">{scale}</Text>
            <View row radius={size2} style={styles.scale}>
              {shades.map(([name, color]) => (
                <View key={name} flex={1} height={size7} color={color} />
              ))}
            </View>
          </View>
        ))}
      </View>
    ),
  },
};

/**
 * Declared after the gallery that uses it, which works because the states read it only when they
 * are drawn.
 */
const styles = StyleSheet.create({
  tokens: { flexWrap: 'wrap', rowGap: size2 },
  token: {
    width: size5,
    height: size5,
    borderRadius: size5,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
  },
  name: { flex: 1 },
  scale: { overflow: 'hidden' },
});

export default gallery;
