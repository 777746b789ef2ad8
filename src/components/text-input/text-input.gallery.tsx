import { type ComponentProps, useState } from 'react';
import { normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { TextInput } from './text-input';

function Field({ initial = '', ...props }: ComponentProps<typeof TextInput> & { initial?: string }) {
  const [text, setText] = useState(initial);
  return (
    <View row pt={props.error && props.error !== true ? normalizedSizes.size8 : 0}>
      <TextInput placeholder="Name of your plant" value={text} onChangeText={setText} {...props} />
    </View>
  );
}

const gallery: Gallery = {
  title: 'Text input',
  states: {
    empty: () => <Field />,
    filled: () => <Field initial="Monstera deliciosa" />,
    'with an addon': () => <Field addonText="Group" initial="Balcony" />,
    'marked as wrong': () => <Field initial="Balcony" error />,
    'with a message': () => <Field addonText="Group" initial="Balcony" error="This name is taken" />,
    'with a message, without a border': () => (
      <Field initial="somebody@" noBorder error="Please enter a valid email" />
    ),
  },
};

export default gallery;
