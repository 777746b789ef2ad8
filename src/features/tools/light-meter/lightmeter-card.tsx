/*
 * Draws the light as a bar that fills from the left, above a panel with the reading's title, a
 * help button and a line of advice. It keeps no state: the value sets the width of the fill, the
 * title comes already translated, and a press on help goes to the parent. A new value is enough to
 * set the bar moving, as the style animates the width.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { AnimatedView, BadgeButton, Text, View } from '@/components';
import { t } from '@/core/translations';
import { SunIcon } from '@/design-system/icons/sun-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize, SCREEN_WIDTH } from '@/design-system/tokens/size-rule';

/**
 * The gradient's full length and the fill's width at a value of 1. Both must use the same number,
 * or a full reading would not end on the last colour. On a screen 390 wide it is 338, so 0.5
 * uncovers 169 and the dark value of 0.05 still shows 16.9.
 */
const LINEAR_GRADIENT_WIDTH = SCREEN_WIDTH - 20 - 32;

/**
 * The light value is a share of the bar and isn't clamped here; calculateLightValue() keeps it
 * between 0.05 and 1.
 */
type LightmeterCardProps = { lightValue: number; title: string; onHelpPress: () => void };

export const LightmeterCard = ({ lightValue, title, onHelpPress }: LightmeterCardProps) => (
  <View style={styles.card}>
    <View style={styles.track}>
      <AnimatedView style={[styles.fill, { width: lightValue * LINEAR_GRADIENT_WIDTH }]}>
        <LinearGradient
          colors={['#007AFF', '#00B2FF', '#FFE500', '#FF9500']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.gradient}
        />
      </AnimatedView>
    </View>
    <InfoPanel title={title} onHelpPress={onHelpPress} />
  </View>
);

/**
 * The live region has a screen reader speak a new title without interrupting. As the title changes
 * with the band and not with every reading, small shifts of light stay silent.
 */
const InfoPanel = ({ title, onHelpPress }: { title: string; onHelpPress: () => void }) => (
  <>
    <View row centerX space={normalizedSizes.size3} style={styles.reading}>
      <View center style={styles.sun}>
        <SunIcon width={normalize(28)} height={normalize(28)} color={colorTokens.base.white} />
      </View>
      <View flex={1}>
        <Text variant="callout" weight="bold" aria-live="polite">
          {title}
        </Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {t('lightmeter:info.currentLevel')}
        </Text>
      </View>
      <BadgeButton title={t('common:help')} style={styles.help} onPress={onHelpPress} />
    </View>
    <View style={styles.advice}>
      <Text variant="footnote2" color={colorTokens.primary.default}>
        {`${t('lightmeter:info.label')}: ${t('lightmeter:info.title')}`}
      </Text>
    </View>
  </>
);

/**
 * A change of width takes one second, as long as the gap between two readings in useLightValue(),
 * so one movement ends about when the next can begin. The track's hidden overflow gives the bar
 * its round ends.
 */
const styles = StyleSheet.create({
  card: { borderRadius: normalize(20), backgroundColor: colorTokens.surface.primary },
  track: {
    height: normalize(8),
    margin: normalize(20),
    borderRadius: normalize(8),
    overflow: 'hidden',
    backgroundColor: colorTokens.tertiary.light,
  },
  // The gradient keeps its length, and more light uncovers more of it.
  fill: {
    height: '100%',
    overflow: 'hidden',
    transitionProperty: 'width',
    transitionDuration: 1000,
    transitionTimingFunction: 'ease',
  },
  gradient: { width: LINEAR_GRADIENT_WIDTH, height: '100%' },
  reading: { paddingHorizontal: normalize(20), paddingBottom: normalizedSizes.size4 },
  sun: {
    width: normalize(48),
    height: normalize(48),
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.componentColors.icons.icon3,
  },
  help: { marginHorizontal: 0 },
  advice: {
    paddingVertical: normalizedSizes.size3,
    paddingHorizontal: normalize(20),
    borderTopWidth: 0.5,
    borderTopColor: colorTokens.borders.default,
  },
});
