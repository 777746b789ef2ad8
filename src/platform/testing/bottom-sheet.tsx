import type { BottomSheetBackdropProps, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import {
  createContext,
  type FC,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Pressable, ScrollView, TextInput, View } from 'react-native';

const CloseContext = createContext(() => {});

type SheetProps = Partial<BottomSheetModalProps> & { ref?: Ref<unknown>; onClose?: () => void };

/** The real sheet measures itself against a screen. This one is open or closed, at once, and says so. */
function useSheet(
  { ref, onAnimate, onChange, onClose, onDismiss, ...props }: SheetProps,
  isOpenAtFirst: boolean,
) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  const reportFirst = useEffectEvent(() => {
    if (isOpenAtFirst) onChange?.(0, 0, 0);
  });
  useEffect(() => reportFirst(), []);
  const isClosing = useRef(false);
  const open = () => {
    isClosing.current = false;
    onAnimate?.(-1, 0, 0, 0);
    setIsOpen(true);
    onChange?.(0, 0, 0);
  };
  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    onAnimate?.(0, -1, 0, 0);
    setIsOpen(false);
    onChange?.(-1, 0, 0);
    onClose?.();
    onDismiss?.();
  };
  useImperativeHandle(ref, () => ({ present: open, expand: open, snapToIndex: open, dismiss: close, close }));

  if (!isOpen) return null;
  const Backdrop = props.backdropComponent as FC<Partial<BottomSheetBackdropProps>> | undefined;
  const Footer = props.footerComponent as FC | undefined;
  return (
    <CloseContext value={close}>
      {Backdrop && <Backdrop />}
      {props.children as ReactNode}
      {Footer && <Footer />}
    </CloseContext>
  );
}

export const BottomSheetModal = (props: SheetProps) => useSheet(props, false);
const BottomSheet = (props: SheetProps) => useSheet(props, true);
export default BottomSheet;

export function BottomSheetBackdrop({
  onPress,
  pressBehavior,
}: {
  onPress?: () => void;
  pressBehavior?: string;
}) {
  const close = useContext(CloseContext);
  const press = () => {
    onPress?.();
    close();
  };
  return <Pressable aria-label="Bottom sheet backdrop" disabled={pressBehavior === 'none'} onPress={press} />;
}

export const BottomSheetModalProvider = ({ children }: { children: ReactNode }) => children;
export const BottomSheetFooter = ({ children }: { children: ReactNode }) => children;
export { ScrollView as BottomSheetScrollView, TextInput as BottomSheetTextInput, View as BottomSheetView };
