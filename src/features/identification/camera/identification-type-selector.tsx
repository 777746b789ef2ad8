/*
 * A scrolling row of badges from which the kind of thing to identify is chosen. The store supplies
 * the selection to begin with, and a choice goes out through the callback: nothing is written to
 * the store here. The scroll component draws the badges and tells each whether it is selected.
 */
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { FocusableScroll, Text } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { type TranslationKey, t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { identificationTypes } from '../config';
import type { IdentificationType } from '../constants';
import { selectIdentification } from '../slice';
import { LeafIcon } from './icons/leaf-icon';

type IdentificationTypeSelectorProps = { onChange: (type: IdentificationType) => void };

export function IdentificationTypeSelector({ onChange }: IdentificationTypeSelectorProps) {
  const { identificationType } = useAppSelector(selectIdentification);
  // The index is looked up in the same array that is drawn, so the configured types can be
  // reordered without a change here.
  return (
    <FocusableScroll
      data={identificationTypes}
      initialSelectionIndex={identificationTypes.findIndex(({ type }) => type === identificationType)}
      RenderComponent={IdentifyTypeBadge}
      onChange={({ type }) => onChange(type)}
    />
  );
}

type IdentifyTypeBadgeProps = TouchableOpacityProps & { i18nKey: TranslationKey; isSelected: boolean };

export function IdentifyTypeBadge({ i18nKey, isSelected, ...touchable }: IdentifyTypeBadgeProps) {
  const { bg, fg, fgDisabled } = colorTokens.componentColors.buttons.tertiaryButton;
  const color = isSelected ? fg : fgDisabled;
  // The order of the props matters: touch props from outside may override the role and the
  // selected state, but a style from outside is replaced by the badge's own.
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      {...touchable}
      style={[styles.badge, isSelected && { backgroundColor: bg }]}
    >
      <LeafIcon color={color} />
      <Text variant="callout" weight="bold" color={color}>
        {t(i18nKey)}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizes.size1_5,
    paddingVertical: normalizedSizes.size2,
    paddingHorizontal: normalizedSizes.size3,
    marginHorizontal: normalizedSizes.size1_5,
    borderRadius: normalizedSizes.size5,
  },
});
