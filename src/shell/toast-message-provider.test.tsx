import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { hideToast, showToast } from '@/core/toast';
import { useToastMessage } from '@/core/use-toast-message';
import { ToastMessageProvider } from './toast-message-provider';

function Screen() {
  const toast = useToastMessage();
  return <Pressable aria-label="Save" onPress={() => toast.showToast({ message: 'Saved', timeout: 0 })} />;
}

const open = () =>
  render(
    <ToastMessageProvider>
      <Screen />
    </ToastMessageProvider>,
  );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows what screens and other code have to say in one card, the latest only', () => {
  showToast({ message: 'Too early' });
  open();
  expect(screen.queryByText('Too early')).toBeNull();

  fireEvent.press(screen.getByLabelText('Save'));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  act(() => showToast({ message: 'Synchronised', timeout: 0 }));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Synchronised')).toBeOnTheScreen();
  expect(screen.queryByText('Saved')).toBeNull();

  act(() => hideToast());
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Synchronised')).toBeNull();
});

it('says where the hook belongs', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<Screen />)).toThrow('useToastMessage must be used within a ToastMessageProvider');
});
