import { router } from 'expo-router';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image, TabIcon, View } from '@/components';
import { TabRoutes } from '@/components/tab-icon/tab-routes';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';
import { isiOS } from '@/platform/os';
import { CAMERA_SIZE, CameraIcon } from './camera-icon';

export function TabBar() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      color={colorTokens.componentColors.buttons.tabBarButtons.bg}
      pb={isiOS ? Math.min(bottom, normalizedSizes.size3_5) : bottom}
    >
      <View pointerEvents="none" style={styles.curve}>
        <Image source={imageAssets.cameraTab} contentFit="contain" style={styles.curveImage} />
      </View>
      <View>
        <View row role="tablist" style={styles.tabs}>
          <TabIcon i18nRouteKey={TabRoutes.HOME} />
          <TabIcon i18nRouteKey={TabRoutes.MY_GARDEN} />
          <View style={styles.cameraRoom} />
          <TabIcon i18nRouteKey={TabRoutes.ASK_BOTANIST} />
          <TabIcon i18nRouteKey={TabRoutes.PROFILE} />
        </View>
        <CameraButton />
      </View>
    </View>
  );
}

function CameraButton() {
  const openCamera = () => {
    playHaptic('medium');
    router.navigate({ pathname: '/identification-camera', params: { openFor: 'plant' } });
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('identification:cameraFeatureType.single')}
      onPress={openCamera}
      style={styles.camera}
    >
      <CameraIcon />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tabs: { alignItems: 'center', justifyContent: 'space-evenly', height: CAMERA_SIZE },
  cameraRoom: { width: CAMERA_SIZE },
  curve: { position: 'absolute', left: 0, right: 0, top: -normalizedSizes.size4, alignItems: 'center' },
  curveImage: { width: '100%', height: normalizedSizes.size4_5 },
  camera: { position: 'absolute', top: -normalizedSizes.size2_5, alignSelf: 'center' },
});
