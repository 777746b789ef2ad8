/** A line for a small tile, and the sentences behind it. */
export type Care = [summary: string, text: string];

export interface Plant {
  id: number;
  /** Names its pictures: "<picture>" and "<picture>-2". */
  picture: string;
  name: string;
  botanicalName: string;
  /** Former ones too, under which people still look for it. */
  otherNames?: string[];
  order: string;
  family: string;
  class?: string;
  group: 'indoor' | 'succulent' | 'flower' | 'kitchen' | 'tree' | 'weed';
  /** Whom it harms. Its pages know only "safe" and "toxic", so that bristles and stings count as poison. */
  toxicTo?: 'animals' | 'everybody';
  /** What harms whom, where the usual sentence would mislead. Begins with "It", and only warns. */
  caution?: string;
  traits: {
    light: 'low' | 'indirect' | 'sun';
    care: 'easy' | 'moderate' | 'demanding';
    size: 'small' | 'medium' | 'large';
  };
  /** Stands on the home tab, with this label if there is one. */
  featured?: string | true;
  overview: string;
  water: Care;
  light: Care;
  soil: Care;
  warmth: Care;
  place: string;
  propagation: string;
  story: string;
  /** How to handle it. The botanist says so to owners of namesakes, too: nothing on eating it or on its powers. */
  use: string;
  fact: string;
}
