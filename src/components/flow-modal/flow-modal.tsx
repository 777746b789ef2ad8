import { useIsFocused } from 'expo-router';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  type ModalProps,
  type NativeSyntheticEvent,
  StyleSheet,
  TouchableOpacity,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { takeOverToast } from '@/core/toast';
import { t } from '@/core/translations';
import { ChevronLeft } from '@/design-system/icons/chevron-left';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { isAndroid, isiOS } from '@/platform/os';
import { ToastCard, type ToastCardHandle } from '../toast-card/toast-card';
import { View } from '../view/view';
import { FlowSteps } from './flow-steps';

type FlowModalProps = Pick<ModalProps, 'statusBarTranslucent'> & {
  visible: boolean;
  /** The header button: steps back on a later step, and closes the flow on the first. */
  onClose: () => void;
  /** Closes the flow from any step, as the system's back button does. */
  onDismiss?: () => void;
  onRequestClose?: (event: NativeSyntheticEvent<unknown>) => void;
  /** The steps so far, the current one last. The caller owns it; the modal only slides between them. */
  stepStack?: string[];
  disableStepTransitions?: boolean;
  stickyFooter?: ReactNode;
  /** The body of the current step. */
  children?: ReactNode;
};

/** A full-height page that slides over the application and leads through the steps of one task. */
export function FlowModal({
  visible,
  onClose,
  onDismiss = onClose,
  onRequestClose,
  stepStack = [],
  disableStepTransitions = false,
  statusBarTranslucent = true,
  stickyFooter,
  children,
}: FlowModalProps) {
  // A modal hides whatever screen opens meanwhile, so it steps aside until its own is back.
  const isShown = useIsFocused() && visible;
  const { isClosing, closeWith } = useStillClose();
  const isFirstStep = stepStack.length <= 1;

  const pressHeader = () => {
    playHaptic('light');
    if (isFirstStep) closeWith(onClose);
    else onClose();
  };

  return (
    <Modal
      visible={isShown}
      animationType="slide"
      presentationStyle={isiOS ? 'pageSheet' : undefined}
      // Shows the application around the page's round corners.
      transparent={isAndroid}
      statusBarTranslucent={statusBarTranslucent}
      onRequestClose={(event) => {
        onRequestClose?.(event);
        closeWith(onDismiss);
      }}
    >
      <Page>
        <View row style={styles.header}>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t(isFirstStep ? 'common:close' : 'common:back')}
            hitSlop={10}
            style={[styles.headerButton, isFirstStep && styles.closeButton]}
            onPress={pressHeader}
          >
            {isFirstStep ? (
              <CloseIcon color={colorTokens.foreground.lowEmphasis} />
            ) : (
              <ChevronLeft color={colorTokens.foreground.lowEmphasis} />
            )}
          </TouchableOpacity>
        </View>
        <FlowSteps
          stepStack={stepStack}
          isStill={disableStepTransitions || isClosing || !isShown}
          stickyFooter={stickyFooter}
        >
          {children}
        </FlowSteps>
      </Page>
      {isShown && <ModalToast />}
    </Modal>
  );
}

function Page({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View flex={1} style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      {/* Also on Android: windows that reach from edge to edge don't shrink for the keyboard. */}
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

/** Closes one render later, when the slides are off: the step must not slide out of a page that goes down. */
function useStillClose() {
  const [closing, setClosing] = useState<{ close: () => void } | null>(null);
  useEffect(() => {
    if (!closing) return;
    closing.close();
    setClosing(null);
  }, [closing]);
  return { isClosing: closing !== null, closeWith: (close: () => void) => setClosing({ close }) };
}

/** The application's own toast would lie under the modal: while it is open, its card answers the calls. */
function ModalToast() {
  const card = useRef<ToastCardHandle>(null);
  useEffect(
    () =>
      takeOverToast({
        show: (options) => card.current?.showToast(options),
        hide: () => card.current?.hideToast(),
      }),
    [],
  );
  return <ToastCard ref={card} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    backgroundColor: colorTokens.surface.backgroundPrimary,
    borderTopLeftRadius: normalizedSizes.size6,
    borderTopRightRadius: normalizedSizes.size6,
    overflow: 'hidden',
  },
  header: { paddingVertical: normalizedSizes.size4, paddingHorizontal: normalizedSizesWidth.size5 },
  headerButton: {
    alignItems: 'center',
    justifyContent: 'center',
    width: normalize(28),
    height: normalize(28),
    borderRadius: normalize(14),
  },
  closeButton: { backgroundColor: colorTokens.surface.secondary },
});
