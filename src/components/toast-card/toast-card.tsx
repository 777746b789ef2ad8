import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import type { ToastOptions } from '@/core/toast';
import { t } from '@/core/translations';
import { CheckCircleFilledIcon } from '@/design-system/icons/check-circle-filled-icon';
import { WarningIcon } from '@/design-system/icons/warning-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { timeToPress } from '@/platform/screen-reader';
import { Text } from '../text/text';
import { TextButton } from '../text-button/text-button';
import { AnimatedView, View } from '../view/view';

type Edge = 'top' | 'bottom';

export type ToastCardHandle = {
  showToast: (options: ToastOptions) => void;
  /** Slides the card out towards `position`, by default the edge it sits at. */
  hideToast: (position?: Edge) => void;
};

const SLIDE_MS = 250;

/** The one toast of the application. Everything else shows toasts through `core/toast`. */
export function ToastCard({ ref }: { ref?: Ref<ToastCardHandle> }) {
  const { toast, edge, slide, showToast, hideToast, isLeaving, submit } = useToast();
  useImperativeHandle(ref, () => ({ showToast, hideToast }));
  if (!toast) return null;

  const isError = toast.variant === 'error';
  const submitText = toast.submitText ?? t('common:done');
  return (
    // Who aims at the button of a card that slides out would press what lies beneath: until the card has gone, all of
    // its place is the button.
    <View
      style={[styles.place, edge]}
      onStartShouldSetResponderCapture={() => !isError && isLeaving()}
      onResponderGrant={submit}
    >
      <AnimatedView
        row
        centerX
        role="alert"
        aria-live="polite"
        // All that TalkBack says when the card appears. Android would keep the last message's where this had none.
        aria-label={offersAction(toast) ? `${toast.message}, ${submitText}` : toast.message}
        style={[styles.toast, isError && styles.errorToast, slide]}
      >
        {toast.showCheckIcon && (
          <View style={styles.warningIconContainer}>
            <CheckCircleFilledIcon
              width={normalizedSizes.size4_5}
              height={normalizedSizes.size4_5}
              color={colorTokens.base.white}
            />
          </View>
        )}
        {isError && (
          <View style={styles.warningIconContainer}>
            <WarningIcon color={colorTokens.base.white} />
          </View>
        )}
        <Text variant="callout" color={colorTokens.base.white} style={styles.message}>
          {toast.message}
        </Text>
        {!isError && (
          <TextButton
            text={submitText}
            textProps={{ color: colorTokens.base.white, weight: 'bold' }}
            onPress={submit}
          />
        )}
      </AnimatedView>
    </View>
  );
}

const offersAction = ({ variant, onSubmit }: ToastOptions) => variant !== 'error' && onSubmit !== undefined;

type ShownToast = ToastOptions & { id: number; position: Edge; padding: number };

let lastId = 0;

function useToast() {
  const insets = useSafeAreaInsets();
  const [toast, setToast] = useState<ShownToast | null>(null);
  // What is on screen, sliding out included, with the callbacks still owed to it. Features send what nobody undid
  // from `onHide`, so it is let go before it is called: it must neither run twice nor get lost.
  const shown = useRef<ShownToast>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isSlidingOut = useRef(false);

  const offset = useSharedValue(0);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const hiddenOffset = (edge: Edge, padding: number) =>
    (edge === 'top' ? -1 : 1) * (normalizedSizes.size14 + padding + insets[edge]);

  const settle = () => {
    const onHide = shown.current?.onHide;
    shown.current = null;
    onHide?.();
  };

  // The card of a modal goes with it, whatever it still shows.
  const settleLast = useEffectEvent(settle);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      settleLast();
    },
    [],
  );

  const leave = (id: number) => {
    if (shown.current?.id !== id) return;
    setToast(null);
    settle();
  };

  const hideToast = (position = shown.current?.position) => {
    if (!shown.current || !position) return;
    clearTimeout(timer.current);
    isSlidingOut.current = true;
    const { id, padding } = shown.current;
    offset.set(
      withTiming(
        hiddenOffset(position, padding),
        { duration: SLIDE_MS, easing: Easing.in(Easing.ease) },
        (isFinished) => {
          if (isFinished) scheduleOnRN(leave, id);
        },
      ),
    );
  };

  const showToast = (options: ToastOptions) => {
    clearTimeout(timer.current);
    isSlidingOut.current = false;
    settle();

    const isError = options.variant === 'error';
    const position = isError ? 'top' : (options.position ?? 'bottom');
    const padding = isError ? normalizedSizes.size2 : (options.padding ?? normalizedSizes.size23);
    lastId += 1;
    shown.current = { ...options, id: lastId, position, padding };
    setToast(shown.current);
    offset.set(hiddenOffset(position, padding));
    offset.set(withTiming(0, { duration: SLIDE_MS, easing: Easing.out(Easing.ease) }));

    const { id } = shown.current;
    const leaveAfter = (time: number) => {
      if (shown.current?.id !== id) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => hideToast(position), time);
    };
    const { timeout = 5000 } = options;
    if (timeout <= 0) return;
    leaveAfter(timeout);
    // A toast without a button leaves all the same: it might lie over "Back" for minutes.
    if (offersAction(options)) void timeToPress(timeout).then(leaveAfter);
  };

  const submit = () => {
    if (!shown.current) return;
    const { onSubmit } = shown.current;
    shown.current = { ...shown.current, onSubmit: undefined, onHide: undefined };
    hideToast();
    onSubmit?.();
  };

  const edge = toast && { [toast.position]: toast.padding + insets[toast.position] };
  return { toast, edge, slide, showToast, hideToast, isLeaving: () => isSlidingOut.current, submit };
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: normalizedSizes.size4, right: normalizedSizes.size4 },
  toast: {
    padding: normalizedSizes.size4,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.foreground.highEmphasis,
  },
  errorToast: { backgroundColor: colorTokens.warning.default },
  warningIconContainer: { marginRight: normalizedSizesWidth.size3 },
  message: { flex: 1 },
});
