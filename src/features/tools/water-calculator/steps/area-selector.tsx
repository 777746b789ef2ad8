/*
 * Lets the user choose between outdoor and indoor on two cards that act as radio buttons. The
 * choice is kept here: a press sets the state, the cards are drawn anew, and an effect then
 * reports the area to the parent. Since the effect also runs on mount, the parent has an answer
 * even if the user presses nothing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { IndoorIcon, OutdoorIcon } from '../icons';

type Area = 'indoor' | 'outdoor';

const { primaryButton } = colorTokens.componentColors.buttons;
const icons = { indoor: IndoorIcon, outdoor: OutdoorIcon };

type AreaSelectorProps = { defaultArea: Area; onAreaSelect: (area: Area) => void };

/** Reports the selected area, also the one it begins with. */
export function AreaSelector({ defaultArea, onAreaSelect }: AreaSelectorProps) {
  // The default counts for the first render only; changing the prop later does not move the
  // selection.
  const [selected, setSelected] = useState(defaultArea);
  // Calls the parent's latest callback without being a dependency of the effect. Were
  // `onAreaSelect` itself a dependency, a parent that passes a new function on each render would
  // get a report each time.
  const report = useEffectEvent(onAreaSelect);
  // A press on the card that is already selected leaves the state as it is, so it is not reported
  // again.
  useEffect(() => {
    report(selected);
  }, [selected]);
  return (
    <View role="radiogroup" aria-label={t('waterCalculator:step2.title')} row space={normalizedSizes.size4}>
      {(['outdoor', 'indoor'] as const).map((type) => (
        <AreaSelectionCard key={type} type={type} isSelected={type === selected} onSelect={setSelected} />
      ))}
    </View>
  );
}

type AreaSelectionCardProps = { type: Area; isSelected: boolean; onSelect: (type: Area) => void };

function AreaSelectionCard({ type, isSelected, onSelect }: AreaSelectionCardProps) {
  // The capital letter is needed: JSX would take a lowercase name for a built-in element.
  const Icon = icons[type];
  const color = isSelected ? primaryButton.fg : primaryButton.fg3;
  const backgroundColor = isSelected ? primaryButton.bg : primaryButton.bgDisabled;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      style={[styles.card, { backgroundColor }]}
      onPress={() => onSelect(type)}
    >
      <Icon color={color} />
      <Text variant="callout" weight="bold" color={color}>
        {t(`waterCalculator:step2.area.${type}.title`)}
      </Text>
      <Text variant="caption" center color={color}>
        {t(`waterCalculator:step2.area.${type}.subtitle`)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: normalizedSizes.size2,
    paddingVertical: normalizedSizes.size6,
    paddingHorizontal: normalizedSizes.size3,
    borderRadius: normalizedSizes.size4_5,
  },
});
