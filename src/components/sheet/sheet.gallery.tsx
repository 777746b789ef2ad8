/*
 * Shows the sheet in its main forms for looking at and trying out: modal and stacked, with a
 * footer over scrolling content, and inline. The modal examples are driven through refs: a button
 * calls `show` on the handle, and a button inside the sheet calls `hide` or shows the next one.
 * The progress steps stand alongside, without a sheet.
 */
import { useRef, useState } from 'react';
import { colorTokens, fontFace, fonts, normalizedSizes } from '@/design-system/tokens';
import { Button } from '../button/button';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { View } from '../view/view';
import { ProgressStep } from './progress-step';
import { Sheet, type SheetHandle } from './sheet';
import { SheetTextInput } from './sheet-text-input';

/**
 * Both sheets are siblings here, not one inside the other; the stacking comes from the order in
 * which they are shown and from `push`, which leaves the first one open underneath.
 */
function Stacked() {
  const first = useRef<SheetHandle>(null);
  const second = useRef<SheetHandle>(null);
  // Lives outside both sheets, so what is typed in the first appears in the heading of the second:
  // at the start it asks “Monstera”. Each keystroke redraws the sheets' content without mounting
  // it anew, so the field keeps its focus.
  const [name, setName] = useState('Monstera');
  return (
    <>
      <Button title="Open a sheet" onPress={() => first.current?.show()} />
      <Sheet ref={first} isModal>
        <View space={normalizedSizes.size4}>
          <Text variant="headline3" weight="bold">
            Name your plant
          </Text>
          <SheetTextInput aria-label="Name" value={name} onChangeText={setName} style={fieldStyle} />
          <Button title="Next" onPress={() => second.current?.show()} />
        </View>
      </Sheet>
      <Sheet ref={second} isModal stackBehavior="push" showHandle={false}>
        <View space={normalizedSizes.size4}>
          <Text variant="headline3" weight="bold">
            Keep “{name}”?
          </Text>
          <Text color={colorTokens.foreground.mediumEmphasis}>
            This sheet lies on the first one. Its backdrop closes only this one.
          </Text>
          <Button title="Keep it" onPress={() => second.current?.hide()} />
        </View>
      </Sheet>
    </>
  );
}

/**
 * Dynamic sizing is off so that the height asked for is 60% and not that of the content, which
 * leaves the twenty lines to scroll while the footer stays.
 */
function WithFooter() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button variant="tertiaryButton" title="Open one with a footer" onPress={() => sheet.current?.show()} />
      <Sheet
        ref={sheet}
        isModal
        scrollEnabled
        snapPoints={['60%']}
        enableDynamicSizing={false}
        footer={<Button title="Done" onPress={() => sheet.current?.hide()} />}
      >
        <View space={normalizedSizes.size3}>
          {LINES.map((line) => (
            <Text key={line}>{line}</Text>
          ))}
        </View>
      </Sheet>
    </>
  );
}

const LINES = Array.from({ length: 20 }, (_, index) => `Line ${index + 1}`);

/**
 * The field is a plain text input that does not go through `Text`, so it has to be given the
 * application's font and size here.
 */
const fieldStyle = {
  ...fontFace(),
  fontSize: fonts.body2.fontSize,
  padding: normalizedSizes.size4,
  borderRadius: normalizedSizes.size3,
  backgroundColor: colorTokens.surface.backgroundSecondary,
};

/**
 * The inline sheet needs a parent with a height of its own: the box is 320 high and cuts off what
 * stands out.
 */
const gallery: Gallery = {
  title: 'Sheet',
  states: {
    'modal, stacked, with a text field': Stacked,
    'with a footer': WithFooter,
    'in its place': () => (
      <FullWidth>
        <View height={320} color={colorTokens.surface.tertiary} style={{ overflow: 'hidden' }}>
          <Sheet hasBackdrop={false}>
            <Text variant="headline3" weight="bold">
              Always there
            </Text>
            <Text color={colorTokens.foreground.mediumEmphasis}>It is as high as what it holds.</Text>
          </Sheet>
        </View>
      </FullWidth>
    ),
    'progress steps': () => (
      <View space={normalizedSizes.size2} p={normalizedSizes.size4} color={colorTokens.base.black}>
        <ProgressStep text="Looking at the leaves" isCompleted />
        <ProgressStep text="Comparing flowers" isCompleted={false} />
      </View>
    ),
  },
};

export default gallery;
