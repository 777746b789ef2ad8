import { type ComponentProps, useState } from 'react';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { FormImageInput } from './form-image-input';
import { FormSelector } from './form-selector';
import { FormTextInput } from './form-text-input';

const ignore = () => {};

function Row({ initial, ...props }: ComponentProps<typeof FormTextInput> & { initial?: string }) {
  const [text, setText] = useState(initial);
  return <FormTextInput value={text} onChangeText={setText} {...props} />;
}

const gallery: Gallery = {
  title: 'Form rows',
  states: {
    'a form': () => (
      <FullWidth>
        <Row label="E-mail" placeholder="you@example.com" />
        <FormSelector label="Plant" placeholder="Choose a plant" onPress={ignore} />
        <FormSelector label="Plant" text="Monstera deliciosa" onPress={ignore} />
        <FormImageInput label="Photo" chatId="gallery" onImageSelect={ignore} onImageUploading={ignore} />
        <Row label="Question" placeholder="What would you like to know?" multiline noChevron />
      </FullWidth>
    ),
    'with an error': () => (
      <FullWidth>
        <Row label="E-mail" initial="you@" error="Please enter a valid email" />
      </FullWidth>
    ),
  },
};

export default gallery;
