/*
 * Puts the verdict on a plant's toxicity under its names, and a disclaimer under the verdict. The
 * two flags go unchanged to ToxicitySection, which picks the form of the verdict. Here they are
 * merged only to choose between a quiet box and a warning card.
 */
import { StyleSheet } from 'react-native';
import { Text, View, WarningCard } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { TitlePanel } from '../disease/title-panel';
import { ToxicitySection } from './toxicity-section';

/**
 * Both flags must be settled by the caller; there is no third state for a plant of which nothing
 * is known.
 */
type TopSectionProps = {
  name: string;
  botanicalName: string;
  isPoisonousToAnimals: boolean;
  isPoisonousToHumans: boolean;
};

export function TopSection({
  name,
  botanicalName,
  isPoisonousToAnimals,
  isPoisonousToHumans,
}: TopSectionProps) {
  // One harmful flag is enough for the warning: toxic to animals but not to people gives false,
  // and so the card.
  const isSafe = !isPoisonousToAnimals && !isPoisonousToHumans;
  return (
    <TitlePanel title={name} subtitle={botanicalName}>
      <ToxicitySection
        isPoisonousToAnimals={isPoisonousToAnimals}
        isPoisonousToHumans={isPoisonousToHumans}
      />
      {isSafe ? (
        <View py={normalizedSizes.size4} px={normalizedSizes.size5} style={styles.disclaimer}>
          <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
            {t('toxicityDetail:disclaimerSafe')}
          </Text>
        </View>
      ) : (
        <WarningCard
          title={`${t('common:attention')}!`}
          content={t('toxicityDetail:disclaimer')}
          showInfoIcon={false}
        />
      )}
    </TitlePanel>
  );
}

const styles = StyleSheet.create({
  disclaimer: {
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
});
