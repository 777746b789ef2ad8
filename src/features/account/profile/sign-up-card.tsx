/*
 * Draws the card that invites a user to make an account; the whole card is one button leading to
 * '/main-auth'. It takes no props and checks nothing itself: `Settings` draws it only for an
 * anonymous user.
 */
import { router } from 'expo-router';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { CloudIcon } from './icons';

export function SignUpCard() {
  // The middle column has `flex: 1`, so a long translation wraps between tile and chevron instead
  // of pushing the chevron out.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.card}
      onPress={() => router.push('/main-auth')}
    >
      <View center style={styles.tile}>
        <CloudIcon />
      </View>
      <View flex={1}>
        <Text weight="bold">{t('settings:signUpCard.title')}</Text>
        <Text variant="footnote" center color={colorTokens.foreground.mediumEmphasis} style={styles.subtitle}>
          {t('settings:signUpCard.subtitle')}
        </Text>
      </View>
      <ChevronRight />
    </TouchableOpacity>
  );
}

/**
 * Both sides of the tile come from `normalizedSizes`, which keeps it square; horizontal margins
 * and paddings use the width scale instead. Taking one side from each could stretch the tile.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: normalizedSizes.size4,
    marginHorizontal: normalizedSizesWidth.size5,
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size5,
    borderRadius: normalizedSizes.size4,
    backgroundColor: colorTokens.secondary.default,
  },
  // Centred only for its lines of like length: on a small phone the last word before the break would stand alone.
  subtitle: { textAlign: 'left' },
  tile: {
    width: normalizedSizes.size12,
    height: normalizedSizes.size12,
    marginRight: normalizedSizesWidth.size3,
    borderRadius: normalizedSizes.size3,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    backgroundColor: colorTokens.base.white,
  },
});
