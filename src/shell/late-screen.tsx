import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { AnimatedView, Button, Header, Skeleton, Text, View } from '@/components';
import { patiently } from '@/core/patiently';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { type FeatureName, fetchFeature, findScreen, type ScreenName } from './late-features';
import { useTimeOnTop } from './page-on-top';

/** A screen whose feature is fetched when the first of its screens opens, if not before. */
export function lateScreen<Name extends FeatureName>(feature: Name, screen: ScreenName<Name>) {
  return () => <LateScreen feature={feature} screen={screen} />;
}

function LateScreen({ feature, screen }: { feature: FeatureName; screen: string }) {
  // Found at once when its feature is there: not a frame without it.
  const [Screen, setScreen] = useState(() => findScreen(feature, screen));
  const [hasFailed, setHasFailed] = useState(false);
  useTimeOnTop();

  useEffect(() => {
    if (Screen || hasFailed) return;
    patiently(() => fetchFeature(feature)).then(
      () => setScreen(() => findScreen(feature, screen)),
      () => setHasFailed(true),
    );
  }, [Screen, hasFailed, feature, screen]);

  if (Screen) return <Screen />;
  return (
    // Most often it is there before anybody would notice that it was missing.
    <AnimatedView flex={1} color={colorTokens.surface.primary} entering={FadeIn.delay(150)}>
      <Header backVisible />
      {hasFailed ? <Failure onRetry={() => setHasFailed(false)} /> : <Waiting />}
    </AnimatedView>
  );
}

const Waiting = () => (
  <View px={normalizedSizes.size5} py={normalizedSizes.size5} space={normalizedSizes.size4}>
    <Skeleton height={normalizedSizes.size48} style={styles.block} />
    <Skeleton height={normalizedSizes.size6} width="60%" style={styles.block} />
    <Skeleton height={normalizedSizes.size24} style={styles.block} />
    <Skeleton height={normalizedSizes.size24} style={styles.block} />
  </View>
);

const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <View flex={1} center px={normalizedSizes.size5} space={normalizedSizes.size5}>
    <Text center>{t('common:errors.somethingWentWrong')}</Text>
    <Button title={t('common:tryAgain')} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({ block: { borderRadius: normalizedSizes.size4 } });
