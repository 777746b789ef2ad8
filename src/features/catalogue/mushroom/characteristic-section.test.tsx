/*
 * Puts raw records through the schema before drawing them, as the names are normalised there.
 */
import { render, screen } from '@testing-library/react-native';
import { CharacreristicSection } from './characteristic-section';
import { CharacteristicSchema } from './schemas';

it("calls a characteristic by the server's own title where the application has no word for it", () => {
  // Nameless, the first is looked up as 'cap shape' and falls back to its title; the second
  // becomes 'stipecharacter', whose translation wins over 'Stem'.
  const sent = [
    { id: 1, title: 'Cap Shape' },
    { id: 2, title: 'Stem', name: 'stipeCharacter' },
  ];
  render(<CharacreristicSection data={sent.map((one) => CharacteristicSchema.parse(one))} />);
  expect(screen.getByText('Cap Shape')).toBeOnTheScreen();
  expect(screen.getByText('Stipe Character')).toBeOnTheScreen();
});
