/*
 * Lays out a scrollable account screen, with its close button outside the scroll area so that it
 * stays put while the rest moves. The hook for the focused field needs three attachments to work:
 * the outer view, the scroll view and its scroll events. The safe-area insets go in as padding of
 * the content, not of the frame, so the content can scroll through those margins.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppIcon, CloseButton, Text, useFocusedFieldInView, View } from '@/components';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';

/**
 * Without `onClose`, as in `Login`, the close button gets `undefined` and is still rendered.
 */
type AccountPageProps = { title: string; subtitle: string; onClose?: () => void; children: ReactNode };

/** What the account screens have in common: the mark, a title, and room for the keyboard. */
export function AccountPage({ title, subtitle, onClose, children }: AccountPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { container, scrollView, onScroll } = useFocusedFieldInView();
  return (
    <View ref={container} flex={1} color={colorTokens.surface.backgroundPrimary}>
      <CloseButton onPress={onClose} />
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <ScrollView
          ref={scrollView}
          scrollEventThrottle={16}
          onScroll={onScroll}
          contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          <View centerX space={normalizedSizes.size1}>
            <AppIcon width={normalizedSizesWidth.size17} height={normalizedSizes.size17} />
            <Text variant="headline2" weight="bold" center style={styles.title}>
              {title}
            </Text>
            <Text variant="footnote" center color={colorTokens.foreground.mediumEmphasis}>
              {subtitle}
            </Text>
          </View>
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the height, which gives `justifyContent` room to centre it;
 * content taller than the screen just grows and scrolls.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: normalizedSizes.size6,
    paddingHorizontal: normalizedSizesWidth.size5,
  },
  title: { marginTop: normalizedSizes.size3 },
});
