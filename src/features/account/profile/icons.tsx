/*
 * Binds filled Phosphor glyphs, and one bubble drawn by hand, to the sizes and colours used in the
 * profile screens. Each export is made by `createIcon` from a drawing and a set of values.
 * `SettingItem` passes its own width, height and colour to the leading icon of a row but only a
 * colour to the copy hint, and `SignUpCard` draws the cloud with no props.
 */
import Cloud from '@phosphor-icons/core/fill/cloud-fill.svg';
import Copy from '@phosphor-icons/core/fill/copy-fill.svg';
import Page from '@phosphor-icons/core/fill/file-text-fill.svg';
import Arrow from '@phosphor-icons/core/fill/navigation-arrow-fill.svg';
import Person from '@phosphor-icons/core/fill/user-fill.svg';
import { Path } from 'react-native-svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { Svg, type SvgProps } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';

/**
 * Shared by three icons that differ only in their drawing, so a change here reaches all of them.
 */
const row = { width: 24, height: 23, color: colorTokens.foreground.highEmphasis };

/** The set has no speech bubble with a question mark. */
const QuestionBubble = (props: SvgProps) => (
  <Svg viewBox="0 0 256 256" {...props}>
    <Path
      fillRule="evenodd"
      d="M232 128A104 104 0 0 1 79 220L45 231A16 16 0 0 1 25 211L36 177A104 104 0 1 1 232 128ZM128 62C104 62 85 79 85 101A9 9 0 0 0 103 101C103 89 114 80 128 80S153 89 153 101 142 122 128 122A9 9 0 0 0 119 131V142A9 9 0 0 0 137 142V139C157 135 171 120 171 101 171 79 152 62 128 62ZM128 166A13 13 0 1 0 128 192 13 13 0 1 0 128 166Z"
    />
  </Svg>
);

export const DocumentIcon = createIcon(Page, row);
export const LocationIcon = createIcon(Arrow, row);
export const QuestionBubbleIcon = createIcon(QuestionBubble, row);
export const UserIcon = createIcon(Person, { width: 15, height: 17, color: colorTokens.base.black });
export const CopyIcon = createIcon(Copy, { width: 21, height: 22, color: colorTokens.base.white });
/**
 * The box is 240 by 176, a ratio of 1.36 against 1.47 for 28 by 19, so under SVG's usual fitting
 * the height sets the scale.
 */
export const CloudIcon = createIcon(Cloud, {
  width: 28,
  height: 19,
  // Only the cloud: the set leaves room for taller drawings.
  viewBox: '8 40 240 176',
  color: colorTokens.primary.default,
});
