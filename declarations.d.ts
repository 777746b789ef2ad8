/// <reference types="expo/types" />

declare module '*.svg' {
  import type { FC } from 'react';
  import type { SvgProps } from 'react-native-svg/lib/typescript/elements/Svg';

  const component: FC<SvgProps>;
  export default component;
}

declare module '*.webp' {
  const source: number;
  export default source;
}

declare module '*.webm' {
  const source: number;
  export default source;
}

declare module '*.ttf' {
  const source: number;
  export default source;
}
