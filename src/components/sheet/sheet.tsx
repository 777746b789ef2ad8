import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, Suspense, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { makeWayForSheet } from '@/core/toast';
import { BottomSheet } from './late';
import { sheetHost } from './sheet-host';
import { useStableComponent } from './use-stable-component';

export type SheetHandle = {
  show: () => void;
  /** Calls `onClosePress` first, then closes the sheet. */
  hide: () => void;
  /** For an answer that takes its time: the returned function tells whether the sheet has stayed open since. */
  watch: () => () => boolean;
};

export type SheetProps = Omit<Partial<BottomSheetModalProps>, 'children' | 'style'> & {
  ref?: Ref<SheetHandle>;
  /** Above everything else and closed until shown; otherwise in its place and open. */
  isModal?: boolean;
  showHandle?: boolean;
  showClose?: boolean;
  hasBackdrop?: boolean;
  closeOnBackdropPress?: boolean;
  onBackdropPress?: () => void;
  onClosePress?: () => void;
  /** Called when an inline sheet has closed; a modal one reports through `onDismiss`. */
  onClose?: () => void;
  useScrollView?: boolean;
  scrollEnabled?: boolean;
  scrollViewStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  bottomPadEnabled?: boolean;
  /** Stays at the bottom edge while the content scrolls. */
  footer?: ReactNode;
  children?: ReactNode;
};

/** The application's bottom sheet. It is as high as its content, and dragging it down does not close it. */
export function Sheet({ ref, isModal = false, ...props }: SheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const sheet = useRef<Pick<SheetHandle, 'show' | 'hide'>>(null);
  const closings = useRef(0);

  const show = () => {
    if (isModal) makeWayForSheet();
    setIsLeaving(false);
    if (sheet.current) sheet.current.show();
    else setIsOpen(true);
  };
  const leave = () => {
    closings.current += 1;
    setIsLeaving(true);
    if (sheet.current) sheet.current.hide();
    else setIsOpen(false);
  };
  const hide = () => {
    props.onClosePress?.();
    leave();
  };
  const watch = () => {
    const before = closings.current;
    return () => closings.current === before;
  };
  useImperativeHandle(ref, () => ({ show, hide, watch }));

  const dismiss = () => {
    closings.current += 1;
    setIsOpen(false);
    props.onDismiss?.();
  };
  const content = (
    <BottomSheet
      {...props}
      isModal={isModal}
      isLeaving={isLeaving}
      ref={sheet}
      hide={hide}
      leave={leave}
      onDismiss={dismiss}
    />
  );
  const Modal = useStableComponent(() => content);
  sheetHost.useHosted(Modal, isModal && isOpen, isLeaving);

  return isModal ? null : <Suspense>{content}</Suspense>;
}
