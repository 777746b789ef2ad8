/*
 * Draws the provider buttons in two shapes: a bare mark for the login page and a row with mark and
 * text for the sign-up page. Both share the border and background of `styles.button`, show a
 * spinner in place of the icon while loading, and report that state through `aria-busy`. The
 * caller brings label, icon and handler; nothing here starts a sign-in by itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Spinner, Text } from '@/components';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { isAndroid } from '@/platform/os';
import { type SocialSignOption, SocialSignOptions } from '../session/sign-options';

type SocialButtonProps = { label: string; icon: ReactNode; loading?: boolean; onPress: () => void };

/** Only the provider's mark; `label` names it for screen readers. */
export function SocialLoginButton({ label, icon, loading = false, onPress }: SocialButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      aria-busy={loading}
      style={[styles.button, styles.mark]}
      onPress={onPress}
    >
      {loading ? <Waiting /> : icon}
    </TouchableOpacity>
  );
}

type SocialSignButtonProps = SocialButtonProps & { id: SocialSignOption; disabled?: boolean };

/**
 * `disabled` comes from outside, so that one running sign-in can block the other buttons too; a
 * button's own `loading` blocks it in any case.
 */
export function SocialSignButton({
  id,
  label,
  icon,
  loading = false,
  disabled = false,
  onPress,
}: SocialSignButtonProps) {
  // Apple's option renders nothing on Android, even if the caller's list holds it.
  if (isAndroid && id === SocialSignOptions.APPLE) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      aria-busy={loading}
      disabled={disabled || loading}
      style={[styles.button, styles.row]}
      onPress={onPress}
    >
      {loading ? <Waiting /> : icon}
      <Text variant="callout" weight="medium" style={isAndroid && { lineHeight: normalize(19) }}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Used above its definition, which works because the components read it only when they render,
 * after the module has loaded.
 */
const Waiting = () => (
  <Spinner size="small" color={colorTokens.foreground.solidPrimary} style={styles.spinner} />
);

/**
 * The spinner has a fixed square size, independent of the icon that it replaces. `mark` gets its
 * size from padding around its content, `row` from a set height.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.borders.borderDisabled,
    backgroundColor: colorTokens.surface.primary,
  },
  mark: {
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size7,
    borderRadius: normalizedSizes.size4,
  },
  row: {
    flexDirection: 'row',
    gap: normalizedSizesWidth.size3,
    height: normalizedSizes.size15,
    borderRadius: normalizedSizes.size4_5,
  },
  spinner: { width: normalizedSizes.size6, height: normalizedSizes.size6 },
});
