import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Guard } from './guard';

function Broken(): never {
  throw new Error('no plant');
}

test('a state that fails leaves the others standing', () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <>
      <Guard>
        <Broken />
      </Guard>
      <Guard>
        <Text>Monstera</Text>
      </Guard>
    </>,
  );
  expect(screen.getByText('This state failed: no plant')).toBeTruthy();
  expect(screen.getByText('Monstera')).toBeTruthy();
});
