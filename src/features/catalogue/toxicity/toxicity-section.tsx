/*
 * Picks the form of the verdict: flags that differ get separate rows for people and animals, equal
 * ones a single answer.
 */
import { ToxicitySection as ToxicityRows } from '../frame/toxicity-section';
import { SingularToxicityResult } from './singular-toxicity-result';

type ToxicitySectionProps = { isPoisonousToAnimals: boolean; isPoisonousToHumans: boolean };

export function ToxicitySection(props: ToxicitySectionProps) {
  const { isPoisonousToAnimals, isPoisonousToHumans } = props;
  if (isPoisonousToAnimals !== isPoisonousToHumans) return <ToxicityRows {...props} />;
  // Both flags are equal here, so one speaks for both.
  return <SingularToxicityResult isSafe={!isPoisonousToHumans} />;
}
