import { View } from '../view/view';

type SpacerProps = { twice?: boolean; thrice?: boolean; small?: boolean; size?: number };

/** Keeps 8 layout units free between two neighbours, or as many as asked for. */
export function Spacer({ twice, thrice, small, size = 0 }: SpacerProps) {
  const space = size > 0 ? size : small ? 4 : thrice ? 24 : twice ? 16 : 8;
  return <View style={{ minWidth: space, minHeight: space }} />;
}
