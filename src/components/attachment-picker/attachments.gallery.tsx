/*
 * Demonstrates the pieces of a photo composer: empty, filled and uploading slots, the round
 * buttons on and off, a message field that holds a picture, and the chooser. The local `Chooser`
 * plays the parent's part: it holds the visibility and the address of the photo, and updates them
 * from the picker's two callbacks.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { AttachmentBox } from '../attachment-box/attachment-box';
import { AttachmentInput } from '../attachment-input/attachment-input';
import { Button } from '../button/button';
import type { Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { Image } from '../image/image';
import { MessageField } from '../message-field/message-field';
import { SendButton } from '../send-button/send-button';
import { View } from '../view/view';
import { AttachmentPicker } from './attachment-picker';

/**
 * Gives a handler to the controls that are shown for their looks alone.
 */
const ignorePress = () => {};

function Chooser() {
  // The picker only asks to be hidden; setting this to false in `onClose` is what takes it away.
  const [isVisible, setIsVisible] = useState(false);
  // Undefined until a photo is chosen, and until then `??` puts the sample picture in the
  // background.
  const [photo, setPhoto] = useState<string>();
  return (
    <View height={560} radius={normalizedSizes.size4} style={{ overflow: 'hidden' }}>
      <Image source={photo ?? plantPicture('monstera')} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View p={normalizedSizes.size4}>
        <Button title="Add a photo" onPress={() => setIsVisible(true)} />
      </View>
      <AttachmentPicker
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        onImageSelect={({ uri }) => setPhoto(uri)}
      />
    </View>
  );
}

/**
 * The first three states hold nothing and are written inline; `chooser` keeps state in hooks and
 * so has a component of its own.
 */
const gallery: Gallery = {
  title: 'Attachments',
  states: {
    // The two empty slots differ only in their icon, and the two filled ones only in the spinner
    // layer.
    slots: () => (
      <View
        row
        space={normalizedSizes.size2}
        p={normalizedSizes.size2}
        color={colorTokens.surface.backgroundSecondary}
      >
        <AttachmentBox onAddImage={ignorePress} />
        <AttachmentBox onAddImage={ignorePress} uploadIcon="cloud-upload" />
        <AttachmentBox url={plantPicture('monstera')} />
        <AttachmentBox url={plantPicture('monstera')} uploading />
      </View>
    ),
    'composer buttons': () => (
      <View row centerX space={normalizedSizes.size5}>
        <AttachmentInput onAddAttachment={ignorePress} />
        <AttachmentInput onAddAttachment={ignorePress} disabled />
        <SendButton disabled={false} onPress={ignorePress} />
        <SendButton disabled onPress={ignorePress} />
      </View>
    ),
    'text box of a composer': () => (
      <View row>
        <MessageField>
          <AttachmentBox url={plantPicture('monstera')} style={{ margin: normalizedSizes.size2 }} />
        </MessageField>
      </View>
    ),
    chooser: Chooser,
  },
};

export default gallery;
