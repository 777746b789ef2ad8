/*
 * Supplies the gallery with small controls: icons, switches, buttons and a video. Only the
 * switches hold state; the other samples are fixed by their props, such as the badge button in its
 * plain, disabled and loading forms.
 */
import { useState } from 'react';
import { videoAssets } from '@/design-system/assets/video-assets';
import { colorPrimitives, normalizedSizes } from '@/design-system/tokens';
import { AppIcon } from '../app-icon/app-icon';
import { BadgeButton } from '../badge-button/badge-button';
import { Close } from '../close/close';
import { Switch } from '../switch/switch';
import { Video } from '../video/video';
import { View } from '../view/view';
import type { Gallery } from './gallery';

const { size4, size24, size48 } = normalizedSizes;

/**
 * The first two switches read one state in opposite ways: they begin on and off, and a press on
 * either swaps both. The third gets a constant true and no handler, so the state doesn't touch it.
 */
function Switches() {
  const [isToggled, setIsToggled] = useState(true);
  const toggle = () => setIsToggled(!isToggled);
  return (
    <View row centerX space={size4}>
      <Switch isToggled={isToggled} onChange={toggle} />
      <Switch isToggled={!isToggled} onChange={toggle} />
      <Switch isToggled toggleSize={normalizedSizes.size6} onColor={colorPrimitives.green500} />
    </View>
  );
}

const gallery: Gallery = {
  title: 'Small controls',
  states: {
    AppIcon: () => (
      <View row space={size4}>
        <AppIcon size={size24} />
        <AppIcon variant="withGradient" />
      </View>
    ),
    Switch: Switches,
    Close: () => (
      <View row>
        <Close />
      </View>
    ),
    BadgeButton: () => (
      <View row>
        <BadgeButton title="Edit" />
        <BadgeButton title="Edit" disabled />
        <BadgeButton title="Edit" loading />
      </View>
    ),
    // `overflow` cuts the video to the rounded box; without it the square corners would show.
    Video: () => (
      <View height={size48} radius={size4} style={{ overflow: 'hidden' }}>
        <Video source={videoAssets.OnboardingStep1Video} fadeInOnReady />
      </View>
    ),
  },
};

export default gallery;
