/*
 * Shows neighbours in a sideways row and opens one shared sheet for whichever tile is pressed. A
 * press stores the item in `chosen` and shows the sheet through its ref; the next render then
 * fills the sheet from `chosen`. The colour and icon of a tile's mark depend on `compatible`
 * alone.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { type SheetHandle, Text, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { BanIcon, CircleCheck } from './compatibility-icons';
import { PlantCompatibilityThumbImage } from './plant-compatibility-thumb-image';
import { PlantDetailSheet } from './plant-detail-sheet';
import { TileRow } from './tile-row';

/**
 * Only `compatible` is required. `compatibleText` appears in the sheet and not on the tile.
 */
export type CompatibilityItem = {
  plantName?: string | null;
  plantImage?: string | null;
  compatibleText?: string | null;
  compatible: boolean;
};

type PlantCompatibilityProps = { sectionTitle?: string; items: CompatibilityItem[] };

/** Neighbours that a plant gets on with, or doesn't; a press tells why. */
export function PlantCompatibility({ sectionTitle, items }: PlantCompatibilityProps) {
  // Both hooks stand above the early return, because React needs the same hooks on each render,
  // also when `items` goes from empty to filled.
  const sheet = useRef<SheetHandle>(null);
  const [chosen, setChosen] = useState<CompatibilityItem>();
  if (items.length === 0) return null;

  // Nothing clears `chosen` when the sheet closes, so its name, picture and text stay in place
  // while it slides away. The next press replaces them.
  const open = (item: CompatibilityItem) => {
    setChosen(item);
    sheet.current?.show();
  };
  return (
    <>
      <TileRow title={sectionTitle}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a neighbour may come twice, and none moves
          <Tile key={index} item={item} onPress={() => open(item)} />
        ))}
      </TileRow>
      <PlantDetailSheet
        sheetRef={sheet}
        plantDetail={{
          name: chosen?.plantName,
          image: chosen?.plantImage,
          description: chosen?.compatibleText,
        }}
      />
    </>
  );
}

/**
 * Uses `||` for the name so that an empty string, like null, shows "-" and the tile keeps its line
 * of text. Long names are cut after one line.
 */
function Tile({ item, onPress }: { item: CompatibilityItem; onPress: () => void }) {
  const { plantName, plantImage, compatible } = item;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.tile} onPress={onPress}>
      <PlantCompatibilityThumbImage imageUri={plantImage} />
      <Text variant="footnote2" weight="bold" center numberOfLines={1}>
        {plantName || '-'}
      </Text>
      <View
        center
        p={normalizedSizes.size2}
        radius={normalizedSizes.size2}
        color={compatible ? colorTokens.success.light : colorTokens.warning.soft}
        style={styles.badge}
      >
        {compatible ? <CircleCheck /> : <BanIcon />}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: normalize(111),
    alignItems: 'center',
    gap: normalizedSizes.size2,
    padding: normalizedSizes.size2,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  badge: { alignSelf: 'stretch' },
});
