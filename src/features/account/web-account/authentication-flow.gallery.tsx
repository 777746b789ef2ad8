/*
 * Lists the states of the sign-in window for the gallery: the whole window behind a button, single
 * fields, and the page after a mail was sent. States that react to typing or opening keep their
 * value in their own useState, since the components leave that to their owner.
 */
import { useState } from 'react';
import { Button } from '@/components';
import type { Gallery } from '@/components/gallery/gallery';
import { AuthInput } from './auth-input';
import { AuthenticationFlow } from './authentication-flow';
import { ForgotPasswordEmailSent } from './forgot-password-email-sent';

/**
 * Fills the required onChangeEmail where a press should do nothing.
 */
const nothing = () => {};

const gallery: Gallery = {
  title: 'Sign-in window',
  states: {
    'the window': () => {
      const [visible, setVisible] = useState(false);
      return (
        <>
          <Button title="Sign in" onPress={() => setVisible(true)} />
          <AuthenticationFlow visible={visible} onClose={() => setVisible(false)} />
        </>
      );
    },
    'a field': () => {
      // Starts with some text, because the control that empties the field appears only when there
      // is a value.
      const [text, setText] = useState('daisy@example');
      return <AuthInput variant="email" placeholder="Email" value={text} onChangeText={setText} />;
    },
    'a field with an error': () => {
      // Also not empty, so the eye control and the error message can be seen together.
      const [text, setText] = useState('secret');
      return (
        <AuthInput
          variant="password"
          placeholder="Password"
          value={text}
          error="Password is incorrect"
          onChangeText={setText}
        />
      );
    },
    'mail sent a moment ago': () => (
      <ForgotPasswordEmailSent email="daisy@example.com" cooldownSeconds={25} onChangeEmail={nothing} />
    ),
  },
};

export default gallery;
