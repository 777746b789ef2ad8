/*
 * Draws a square slot in one of two forms, decided by `url` alone. Without one, the whole box is a
 * button that asks for a photo. With one, it shows the picture and a remove button, plus a spinner
 * layer while `uploading`. The component keeps no state, so the parent has to pass the new `url`
 * after an addition and clear it after a removal.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { CloudUploadIcon, EmptyImageIcon } from '@/design-system/icons/attachment-icons';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';
import { Image } from '../image/image';
import { View } from '../view/view';

/**
 * The type of `uploadIcon` is derived from these keys, so a new entry here widens the prop by
 * itself.
 */
const emptyIcons = { 'add-image': EmptyImageIcon, 'cloud-upload': CloudUploadIcon };

type AttachmentBoxProps = {
  /**
   * Null, undefined and an empty string all count as an empty slot.
   */
  url?: string | null;
  /**
   * Takes effect only together with a `url`; an empty slot shows no spinner.
   */
  uploading?: boolean;
  onRemoveAttachment?: () => void;
  onAddImage?: () => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
  uploadIcon?: keyof typeof emptyIcons;
};

/** A slot for one photo. */
export function AttachmentBox({
  url,
  uploading = false,
  onRemoveAttachment,
  onAddImage,
  size = normalizedSizes.size19,
  style,
  uploadIcon = 'add-image',
}: AttachmentBoxProps) {
  // `style` comes last, so a caller can override the size and the other box styles in both forms.
  const box = [styles.box, { width: size, height: size }, style];

  if (!url) {
    const EmptyIcon = emptyIcons[uploadIcon];
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={t('askBotanist:photos')}
        style={box}
        onPress={() => onAddImage?.()}
      >
        {EmptyIcon && <EmptyIcon />}
      </TouchableOpacity>
    );
  }

  // Later children lie on top. The remove button has to stay last, or the spinner layer would
  // cover it and an upload in progress could not be removed.
  return (
    <View style={box}>
      <Image source={url} contentFit="cover" style={StyleSheet.absoluteFill} />
      {uploading && (
        <View center color={colorTokens.surface.overlay} style={StyleSheet.absoluteFill}>
          <Animation source={animationAssets.loadingSpinner} loop style={styles.spinner} />
        </View>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={t('common:delete')}
        hitSlop={20}
        style={styles.remove}
        onPress={onRemoveAttachment}
      >
        <CloseIcon width={normalize(7)} height={normalize(7)} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the picture and the spinner layer to the rounded corners. The radius
 * of `remove` is half its side, which makes it a disc.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalizedSizes.size2,
    backgroundColor: colorTokens.base.white,
    overflow: 'hidden',
  },
  spinner: { width: normalizedSizes.size6, height: normalizedSizes.size6 },
  remove: {
    position: 'absolute',
    top: normalizedSizes.size1,
    right: normalizedSizesWidth.size1,
    alignItems: 'center',
    justifyContent: 'center',
    width: normalizedSizes.size4_5,
    height: normalizedSizes.size4_5,
    borderRadius: normalizedSizes.size4_5 / 2,
    backgroundColor: colorTokens.foreground.mediumEmphasis,
  },
});
