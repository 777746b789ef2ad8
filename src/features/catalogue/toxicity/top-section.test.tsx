/*
 * Renders the section for all four pairs of flags and checks which verdicts and notices appear,
 * and in which order.
 */
import { render, screen } from '@testing-library/react-native';
import { TopSection } from './top-section';

/**
 * Anchored at both ends: a text counts only as a whole, which keeps the plant's names out.
 */
const texts = /^(Non-Toxic|Toxic|Toxic to .*|Safe to .*|Attention!)$/;

it.each([
  { people: false, animals: false, shown: ['Non-Toxic'] },
  { people: true, animals: true, shown: ['Toxic', 'Attention!'] },
  { people: true, animals: false, shown: ['Toxic to People', 'Safe to Animals', 'Attention!'] },
  { people: false, animals: true, shown: ['Safe to People', 'Toxic to Animals', 'Attention!'] },
])('toxic to people $people, to animals $animals', ({ people, animals, shown }) => {
  render(
    <TopSection
      name="Ivy"
      botanicalName="Hedera"
      isPoisonousToHumans={people}
      isPoisonousToAnimals={animals}
    />,
  );
  // Children may be one string or several pieces; ['Toxic to ', 'People'] becomes 'Toxic to
  // People'.
  expect(screen.getAllByText(texts).map(({ props }) => [props.children].flat().join(''))).toEqual(shown);
});
