/*
 * Two buttons in a row, which lead away from the camera to a disease search and to a botanist. The
 * row supplies each button with a type and a press handler; the type alone decides label and
 * colours. No choice is kept, so neither half is ever marked as selected.
 */
import { router } from 'expo-router';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const { switchButtons } = colorTokens.componentColors.buttons;

export function DiseaseIdentifierFeatureSwitch() {
  // The second target uses dismissTo, which goes back to that page if it is already in the stack
  // instead of laying another copy on top.
  return (
    <View row centerY space={normalizedSizes.size1_5}>
      <DiseaseIdentifierFeatureButton
        type="exploreDisease"
        onPress={() => router.navigate('/disease-search')}
      />
      <DiseaseIdentifierFeatureButton type="askExpert" onPress={() => router.dismissTo('/ask-botanist')} />
    </View>
  );
}

type DiseaseIdentifierFeatureButtonProps = { type: 'exploreDisease' | 'askExpert'; onPress: () => void };

/** Looks like one half of the switch that other kinds have in this place. */
export function DiseaseIdentifierFeatureButton({ type, onPress }: DiseaseIdentifierFeatureButtonProps) {
  // One flag picks both the background and the text colour, so the two can't get out of step.
  const isLight = type === 'exploreDisease';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.button, isLight ? styles.light : styles.dark]}
      onPress={onPress}
    >
      <Text
        variant="callout"
        weight="bold"
        center
        numberOfLines={2}
        color={isLight ? switchButtons.fg : switchButtons.fgDisabled}
      >
        {t(`identification:disease.${type}`)}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The radius is half the minimum height, which gives round ends to a one-line label. A label of
 * two lines may make the button taller; the radius stays as it is.
 */
const styles = StyleSheet.create({
  button: {
    width: normalize(160),
    minHeight: normalize(45, 'height'),
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: normalizedSizes.size2,
    paddingHorizontal: normalizedSizes.size3,
    borderRadius: normalize(45, 'height') / 2,
  },
  light: { backgroundColor: switchButtons.passiveBg },
  dark: { backgroundColor: colorTokens.base.black, borderWidth: 0.5, borderColor: switchButtons.border },
});
