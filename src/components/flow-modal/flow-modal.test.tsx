import { router } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { useState } from 'react';
import { Modal } from 'react-native';
import { registerToast, showToast } from '@/core/toast';
import { Text } from '../text/text';
import { FlowModal } from './flow-modal';

const applicationToast = { show: jest.fn(), hide: jest.fn() };
const onDismiss = jest.fn();

/** A flow of two steps, opened by its address. */
function Flow() {
  const [visible, setVisible] = useState(true);
  const [stepStack, setStepStack] = useState(['first', 'second']);
  const dismiss = () => {
    onDismiss();
    setVisible(false);
  };
  return (
    <FlowModal
      visible={visible}
      stepStack={stepStack}
      onClose={() => (stepStack.length > 1 ? setStepStack(['first']) : dismiss())}
      onDismiss={dismiss}
    >
      <Text>{stepStack.at(-1)}</Text>
    </FlowModal>
  );
}

beforeEach(() => {
  jest.clearAllMocks();
  registerToast(applicationToast);
  renderRouter({ index: Flow, faq: () => <Text>another screen</Text> });
});

const sayHello = () => act(() => showToast({ message: 'hello' }));

it('steps back, then closes', () => {
  expect(screen.getByText('second')).toBeVisible();
  fireEvent.press(screen.getByLabelText('Back'));
  expect(screen.getByText('first')).toBeVisible();
  expect(onDismiss).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('first')).toBeNull();
});

it('shows toasts above itself, and hands them back to the application when it closes', () => {
  const onHide = jest.fn();
  act(() => showToast({ message: 'hello', onHide }));
  expect(screen.getByText('hello')).toBeOnTheScreen();
  expect(applicationToast.show).not.toHaveBeenCalled();

  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(onHide).toHaveBeenCalledTimes(1);
  sayHello();
  expect(applicationToast.show).toHaveBeenCalledTimes(1);
});

it('steps aside for another screen and comes back with its own, on the same step', () => {
  act(() => router.push('/faq'));
  expect(screen.queryByText('second')).toBeNull();
  sayHello();
  expect(applicationToast.show).toHaveBeenCalledTimes(1);

  act(() => router.back());
  expect(screen.getByText('second')).toBeVisible();
});
