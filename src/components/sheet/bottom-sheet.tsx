import Gorhom, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  BottomSheetHandle,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
  BottomSheetView,
} from '@gorhom/bottom-sheet';
import {
  type ComponentProps,
  createContext,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { onHardwareBack } from '@/platform/hardware-back';
import { isAndroid } from '@/platform/os';
import { Close } from '../close/close';
import { View } from '../view/view';
import { onCloseSheets } from './close-sheets';
import { type Hosted, isCovering } from './create-host';
import { FocusAnchor } from './focus-anchor';
import { outOfReach } from './out-of-reach';
import type { SheetHandle, SheetProps } from './sheet';
import { useGesturesUntilClosing } from './use-gestures-until-closing';
import { useStableComponent } from './use-stable-component';

/** Whether another sheet lies over this one. */
const CoveredContext = createContext(false);

export const gestures = { Gesture, GestureDetector, GestureHandlerRootView, Swipeable };

/** What `SheetHost` lays over the application: the open modal sheets, the latest on top. */
export function SheetLayer({ sheets }: { sheets: Hosted[] }) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <BottomSheetModalProvider>
        {sheets.map(({ id, Component }, index) => (
          <CoveredContext key={id} value={sheets.slice(index + 1).some(isCovering)}>
            <Component />
          </CoveredContext>
        ))}
      </BottomSheetModalProvider>
    </View>
  );
}

// Not within the component: the React Compiler skips one that hands a hook on.
const motion = {
  // What the library does on Android. A browser would get a spring, which rests long after the sheet has gone from
  // sight, with the backdrop still in the way.
  animationConfigs: { duration: 250, easing: Easing.out(Easing.exp) },
  gestureEventsHandlersHook: useGesturesUntilClosing,
};

// By the library's `DEFAULT_ACCESSIBILITY_ROLE` each of its boxes is a slider, which would keep the content from screen
// readers, and the backdrop a button: Android, which can't click it, would press what lies in its middle instead.
const silent = {
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  accessibilityHint: null,
};
const Handle = (props: ComponentProps<typeof BottomSheetHandle>) => (
  <BottomSheetHandle {...props} {...silent} />
);
const Background = ({ style }: BottomSheetBackgroundProps) => (
  <View color={colorTokens.surface.backgroundPrimary} style={[topCorners, style]} />
);

type BottomSheetProps = Omit<SheetProps, 'ref'> & {
  ref: Ref<Pick<SheetHandle, 'show' | 'hide'>>;
  hide: () => void;
  /** Closes the sheet without a word to its owner. */
  leave: () => void;
  /** An inline sheet stays below the screen's edge, where the keyboard would still find it. */
  isLeaving: boolean;
};

export default function BottomSheet({
  ref,
  hide,
  leave,
  isModal,
  isLeaving,
  showHandle = true,
  showClose = true,
  hasBackdrop = true,
  closeOnBackdropPress = true,
  onBackdropPress,
  onClosePress,
  useScrollView = true,
  scrollEnabled = false,
  scrollViewStyle,
  style,
  bottomPadEnabled = true,
  footer,
  children,
  ...settings
}: BottomSheetProps) {
  const modal = useRef<BottomSheetModal>(null);
  const inline = useRef<Gorhom>(null);
  const reach = outOfReach(useContext(CoveredContext) || isLeaving);
  const { bottom } = useSafeAreaInsets();
  const bottomPad = bottomPadEnabled ? bottom + normalizedSizes[isAndroid ? 'size5' : 'size2'] : 0;

  // Dismissed before it moves, a sheet would stay below the screen for good; dismissed on its way up, it may still go on
  // to its place. So it leaves as soon as it moves, and once more when it is there.
  const hasMoved = useRef(false);
  const isDismissed = useRef(false);
  const leaveIfDismissed = () => {
    hasMoved.current = true;
    if (isDismissed.current) modal.current?.dismiss();
  };
  const onAnimate: typeof settings.onAnimate = (...move) => {
    if (!hasMoved.current) requestAnimationFrame(leaveIfDismissed);
    settings.onAnimate?.(...move);
  };
  const onChange: typeof settings.onChange = (index, ...place) => {
    // Where motion is reduced, nothing else tells that the sheet has come.
    if (index >= 0) leaveIfDismissed();
    settings.onChange?.(index, ...place);
  };

  useImperativeHandle(ref, () => ({
    show() {
      isDismissed.current = false;
      if (isModal) modal.current?.present();
      else inline.current?.snapToIndex(0);
    },
    hide() {
      isDismissed.current = true;
      if (!isModal) inline.current?.close();
      else if (hasMoved.current) leaveIfDismissed();
    },
  }));
  // A modal sheet is mounted by the wish to see it.
  useEffect(() => modal.current?.present(), []);

  const giveUp = () => {
    if (onBackdropPress) {
      onBackdropPress();
      onClosePress?.();
    }
    leave();
  };
  // To the owner, a page that opens over the sheet means what a press beside it does: the user has gone elsewhere.
  const goElsewhere = useEffectEvent(giveUp);
  const goBack = useEffectEvent(() => {
    if (closeOnBackdropPress) giveUp();
    else if (showClose) hide();
    // The page below must not leave from under the sheet.
    return true;
  });
  useEffect(() => (isModal ? onHardwareBack(() => goBack()) : undefined), [isModal]);
  useEffect(() => (isModal ? onCloseSheets(() => goElsewhere()) : undefined), [isModal]);

  const Backdrop = useStableComponent((props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      {...silent}
      opacity={0.8}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior={closeOnBackdropPress ? 'close' : 'none'}
      onPress={giveUp}
    />
  ));
  const Footer = useStableComponent((props: BottomSheetFooterProps) => (
    <BottomSheetFooter {...props}>
      <View {...reach} p={normalizedSizes.size5} pb={bottomPad} color={colorTokens.surface.backgroundPrimary}>
        {footer}
      </View>
    </BottomSheetFooter>
  ));

  // One record: `useBottomSheetContentContainerStyle` composes at most two. It adds a footer's height, pad included.
  const bodyStyle = StyleSheet.flatten([styles.body, !footer && { paddingBottom: bottomPad }, style]);
  // The library's `Portal` hands its children on late, which would throw the cursor of a text field to the end.
  const Body = useStableComponent(() => (
    <>
      <FocusAnchor />
      {showClose && <Close color={colorTokens.base.white} style={styles.close} onPress={hide} />}
      {children}
    </>
  ));
  // Not `aria-modal`, which would keep the footer and the backdrop from screen readers.
  const box = {
    ...reach,
    role: isModal ? ('dialog' as const) : undefined,
    enableFooterMarginAdjustment: Boolean(footer),
  };
  const shared = {
    index: 0,
    enablePanDownToClose: false,
    enableDynamicSizing: true,
    ...motion,
    ...silent,
    handleComponent: showHandle ? Handle : null,
    handleStyle: styles.handle,
    handleIndicatorStyle: styles.handleIndicator,
    backgroundComponent: Background,
    backdropComponent: hasBackdrop ? Backdrop : undefined,
    footerComponent: footer ? Footer : undefined,
    ...settings,
    onAnimate,
    onChange,
    children: useScrollView ? (
      <BottomSheetScrollView
        {...box}
        style={scrollViewStyle}
        contentContainerStyle={bodyStyle}
        scrollEnabled={scrollEnabled}
        keyboardShouldPersistTaps="handled"
      >
        <Body />
      </BottomSheetScrollView>
    ) : (
      <BottomSheetView {...box} style={bodyStyle}>
        <Body />
      </BottomSheetView>
    ),
  };
  return isModal ? <BottomSheetModal ref={modal} {...shared} /> : <Gorhom ref={inline} {...shared} />;
}

const topCorners = {
  borderTopLeftRadius: normalizedSizes.size4,
  borderTopRightRadius: normalizedSizes.size4,
};

const styles = StyleSheet.create({
  layer: { pointerEvents: 'box-none' },
  body: {
    flexGrow: 0,
    padding: normalizedSizes.size5,
    backgroundColor: colorTokens.surface.backgroundPrimary,
    ...topCorners,
  },
  close: {
    position: 'absolute',
    top: normalizedSizes.size5,
    right: 0,
    zIndex: 1,
    backgroundColor: colorTokens.surface.overlay,
  },
  handle: topCorners,
  handleIndicator: {
    width: normalize(42),
    height: normalizedSizes.size1_5,
    backgroundColor: colorTokens.tertiary.light,
  },
});
