import type { ReactNode, Ref } from 'react';
import { type View as NativeView, StyleSheet } from 'react-native';
import { t } from '@/core/translations';
import { LeafCycleIcon } from '@/design-system/icons/leaf-cycle-icon';
import { PinLocationIcon } from '@/design-system/icons/pin-location-icon';
import { SunbornIcon } from '@/design-system/icons/sunborn-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { PlantCareCard } from '../plant-care-card/plant-care-card';
import { Text } from '../text/text';
import { View } from '../view/view';
import { RequirementCard } from './requirement-card';

type CareRequirement = { name: string; title: string; description: string };

type CareRequirementsSectionProps = {
  requirements: CareRequirement[];
  /** The whole block, for a screen that scrolls to it. */
  ref?: Ref<NativeView>;
};

const icons: Record<string, ReactNode> = {
  sunlight: <SunbornIcon />,
  soil: <LeafCycleIcon />,
  location: <PinLocationIcon />,
};

/** What a plant needs: the two weightiest points as tiles, the others as rows. */
export function CareRequirementsSection({ requirements, ref }: CareRequirementsSectionProps) {
  const entries = requirements.map((requirement, index) => ({
    ...requirement,
    key: `${requirement.title}-${index}`,
  }));
  return (
    <View ref={ref} my={normalizedSizes.size2}>
      <Text role="heading" variant="body3" weight="semibold">
        {t('plantDetail:careRequirements')}
      </Text>
      <View p={normalizedSizes.size4} space={normalizedSizes.size2} style={styles.container}>
        <View row space={normalize(9)}>
          {entries.slice(0, 2).map(({ key, title, description }) => (
            <RequirementCard key={key} title={title} subtitle={description} />
          ))}
        </View>
        {entries.slice(2).map(({ key, name, title, description }) => (
          <PlantCareCard key={key} title={title} subtitle={description} Icon={icons[name]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    marginTop: normalizedSizes.size1_5,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
});
