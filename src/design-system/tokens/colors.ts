/**
 * Turns compact strings of hex colours into two exported lookups, one by plain colour name and one
 * by purpose. Data runs one way while the module loads: steps and scales become solid colours,
 * rgba derives translucent ones from those, colorPrimitives joins both, and colorTokens picks from
 * the result. The order of the constants matters, because each is computed from those above it.
 * All final values are plain strings, so an edited shade reaches every token that points at it
 * without further changes.
 */
const steps = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900, 950] as const;

/** Eighteen scales from light to dark, one colour per step. */
const scales = {
  green: '#EDFCF3 #D3F8E0 #AAF0C7 #73E2A7 #3BCC84 #17B26A #0B9055 #097347 #0A5B39 #094B31 #042A1C',
  scarletRed: '#FEF3F2 #FEE4E2 #FFCDC9 #FDAAA4 #F97970 #F04438 #DE3024 #BB241A #9A221A #80231C #460D09',
  goldenrodOrange: '#FEFBE8 #FEF7C3 #FEEB8A #FDD947 #FAC315 #EAAA08 #CA8204 #A15C07 #85480E #713B12 #421E06',
  azure: '#EFF8FF #DAEEFF #BEE2FF #91D0FF #5DB5FD #2E90FA #2176EF #1960DC #1B4DB2 #1C448C #162A55',
  azureRadiance: '#EDFAFF #D6F2FF #B5EAFF #83DFFF #48CBFF #1EACFF #068EFF #007AFF #085DC5 #0D519B #0E315D',
  deYork: '#EFFAF1 #D9F2DC #B7E3BF #7FCB92 #55B26F #339652 #237840 #1C6035 #184D2B #153F25 #0B2315',
  salmon: '#FFF4F1 #FFE6E1 #FFD1C7 #FFB1A0 #FF8B71 #F85E3B #E5421D #C13414 #A02E14 #842C18 #481307',
  jordyBlue: '#EEF6FF #DAEBFF #BDDDFF #90C8FF #72B5FF #3586FC #1F67F1 #1750DE #1942B4 #1A3B8E #152656',
  bermuda: '#F3FAF7 #D7F0E7 #AEE1D0 #7FCBB4 #53AE96 #39937C #2B7664 #265F52 #224D44 #204139 #0E2522',
  alabaster: '#FBFBFB #F1F1F1 #DCDCDC #BDBDBD #989898 #7C7C7C #656565 #525252 #464646 #3D3D3D #292929',
  starDust: '#F6F6F6 #E7E7E7 #D1D1D1 #B0B0B0 #999999 #6D6D6D #5D5D5D #4F4F4F #454545 #3D3D3D #262626',
  brightSun: '#FEFCE8 #FEFAC3 #FDF08B #FCE148 #F9D22E #E8B40A #C98B05 #A06308 #844E0F #704013 #422106',
  mediumPurple: '#F6F3FF #EFE9FE #E0D6FE #CAB5FD #B08CF9 #9659F5 #8B3BEC #7C29D8 #6822B5 #561E94 #351065',
  iron: '#F6F7F8 #EBECEE #DADDE1 #C2C8CE #A5ACB5 #8E96A3 #7D8493 #707685 #5F626E #4E515A #323439',
  wildSand: '#F8F8F8 #F3F3F3 #DCDCDC #BDBDBD #989898 #7C7C7C #656565 #525252 #464646 #3D3D3D #292929',
  white: '#FFFFFF #EFEFEF #DCDCDC #BDBDBD #989898 #7C7C7C #656565 #525252 #464646 #3D3D3D #292929',
  radicalRed: '#FFF1F2 #FEE5E7 #FDCED4 #FAA7B2 #F77589 #EE3B5B #DB234C #B91740 #9B163C #851639 #4A071B',
  selago: '#F7F7FB #EBEBF5 #E3E4F1 #CCCCE6 #B0AED7 #938DC5 #7F73B4 #6D60A1 #5B5087 #4C436F #302B4A',
};

/**
 * Crosses each scale with each step: 18 scales times 11 steps give 198 names, such as green50 or
 * iron950. A new scale joins the type by itself, and a name outside the grid, such as green550,
 * fails to compile.
 */
type ScaleColor = `${keyof typeof scales}${(typeof steps)[number]}`;
/**
 * The names that have a hex value, which rgba can take apart. Plain white stands beside a scale
 * that is also called white, whose names carry a step: white50 is #FFFFFF again, but white100 is
 * #EFEFEF.
 */
type SolidColor = 'white' | 'black' | ScaleColor;

/**
 * Splits each scale at its spaces and pairs every colour with the step at the same position: in
 * green, #17B26A has index 5 and becomes green500. Each string therefore needs exactly eleven
 * colours in step order, with single spaces between them. One too few would leave a name without a
 * value, and one too many would be stored under a name ending in "undefined". The compiler would
 * notice neither, because Object.fromEntries loses the exact names and the cast restores them
 * unchecked.
 */
const solidColors = {
  white: '#FFFFFF',
  black: '#000000',
  ...Object.fromEntries(
    Object.entries(scales).flatMap(([name, colors]) =>
      colors.split(' ').map((color, index) => [`${name}${steps[index]}`, color]),
    ),
  ),
} as Record<SolidColor, string>;

/**
 * Gives a solid colour an opacity, normally from 0 to 1, which is written out as it comes, without
 * clamping. The parameter type shuts out transparent and the alpha names, whose values are not
 * hex. Calls made during loading must stay below solidColors, which has to be filled first.
 */
export function rgba(name: SolidColor, opacity: number): string {
  // The starts 1, 3 and 5 skip the # and cut out the red, green and blue pairs. For
  // azureRadiance700, #007AFF, these are 00, 7A and FF, read in base 16 as 0, 122 and 255. Only
  // the six-digit form works: a short #FFF would leave the last pair empty and give NaN.
  const [red, green, blue] = [1, 3, 5].map((start) =>
    Number.parseInt(solidColors[name].slice(start, start + 2), 16),
  );
  // With an opacity of 0.04 the same colour becomes rgba(0,122,255,0.04), which is the value of
  // alphaBlue4.
  return `rgba(${red},${green},${blue},${opacity})`;
}

/** Every colour by name. Components take theirs from `colorTokens`, which says what a colour is for. */
export const colorPrimitives = {
  ...solidColors,
  transparent: 'transparent',
  alphaBlack4: rgba('black', 0.04),
  alphaBlack8: rgba('black', 0.08),
  alphaBlack16: rgba('black', 0.16),
  alphaBlack20: rgba('black', 0.2),
  alphaBlack28: rgba('black', 0.28),
  alphaBlack52: rgba('black', 0.52),
  alphaBlack60: rgba('black', 0.6),
  alphaBlack72: rgba('black', 0.72),
  alphaBlack92: rgba('black', 0.92),
  alphaWhite24: rgba('white', 0.24),
  alphaWhite32: rgba('white', 0.32),
  alphaWhite88: rgba('white', 0.88),
  alphaBlue4: rgba('azureRadiance700', 0.04),
  alphaBlue8: rgba('azureRadiance700', 0.08),
  alphaLightGray32: rgba('selago100', 0.32),
  alphaLightGray60: rgba('selago100', 0.6),
  alphaYellow8: rgba('brightSun400', 0.08),
};

/**
 * A second name for the same object, not a copy; it keeps the long table below short to read.
 */
const palette = colorPrimitives;

/**
 * Gives palette colours a purpose. Tokens with the same source stay independent entries:
 * warning.default and destructiveButton.bg both hold scarletRed500, yet pointing one elsewhere
 * leaves the other alone. The nesting is part of the interface, since components read full paths
 * such as componentColors.buttons.tabBarButtons, and the colour gallery walks it expecting only
 * strings or further groups. The const assertion makes every level read-only for the compiler but
 * freezes nothing at run time.
 */
export const colorTokens = {
  base: {
    black: palette.black,
    white: palette.white,
  },
  surface: {
    primary: palette.starDust50,
    secondary: palette.iron50,
    tertiary: palette.alabaster50,
    backgroundPrimary: palette.white,
    backgroundSecondary: palette.wildSand50,
    overlay: palette.alphaBlack20,
  },
  foreground: {
    highEmphasis: palette.black,
    mediumEmphasis: palette.alphaBlack72,
    lowEmphasis: palette.alphaBlack28,
    ghostEmphasis: palette.alphaBlack20,
    solidPrimary: palette.starDust400,
    solidSecondary: palette.starDust200,
  },
  primary: {
    default: palette.azureRadiance700,
    light: palette.azureRadiance400,
    dark: palette.azureRadiance900,
    onPrimary: palette.white,
    soft: palette.azureRadiance200,
    natural: palette.azureRadiance950,
  },
  secondary: {
    default: palette.wildSand50,
    light: palette.white,
    dark: palette.alabaster400,
    onPrimary: palette.black,
    softDisabled: palette.alabaster300,
    natural: palette.alabaster800,
  },
  tertiary: {
    default: palette.starDust400,
    light: palette.white100,
    dark: palette.starDust800,
    onPrimary: palette.white,
    soft: palette.starDust200,
    natural: palette.starDust950,
  },
  success: {
    default: palette.green500,
    light: palette.green50,
    dark: palette.deYork700,
    onPrimary: palette.white,
    soft: palette.deYork300,
    natural: palette.deYork900,
  },
  info: {
    default: palette.black,
    light: palette.alabaster200,
    dark: palette.azureRadiance700,
    onPrimary: palette.white,
    soft: palette.wildSand50,
    natural: palette.wildSand600,
  },
  warning: {
    default: palette.scarletRed500,
    light: palette.scarletRed600,
    dark: palette.scarletRed900,
    onPrimary: palette.white,
    soft: palette.scarletRed50,
    natural: palette.starDust50,
  },
  borders: {
    default: palette.starDust100,
    borderDisabled: palette.alphaBlack4,
    borderBottom: palette.alphaBlack8,
    secondaryDefault: palette.azureRadiance700,
    secondaryBorderDisabled: palette.alphaBlack4,
    tertiaryDefault: palette.alphaBlack52,
    tertiaryBorderDisabled: palette.alphaWhite24,
  },
  camera: {
    uploadImageBg: palette.alphaWhite32,
    uploadImageBgBorder: palette.white,
  },
  componentColors: {
    buttons: {
      primaryButton: {
        bg: palette.azureRadiance700,
        bgDisabled: palette.wildSand50,
        lightBg: palette.alphaBlue8,
        fg: palette.white,
        fg2: palette.azureRadiance700,
        fg3: palette.black,
        fg4: palette.starDust400,
        borderDisabled: palette.alphaBlack16,
        border: palette.azureRadiance700,
      },
      secondaryButton: {
        bg: palette.wildSand50,
        fg: palette.azureRadiance700,
        icon1: palette.deYork400,
        icon2: palette.radicalRed500,
        icon3: palette.goldenrodOrange400,
        icon4: palette.azureRadiance700,
        icon5: palette.bermuda300,
      },
      tertiaryButton: {
        bg: palette.alphaYellow8,
        bgDisabled: palette.black,
        fg: palette.brightSun400,
        fgDisabled: palette.white,
      },
      tabBarButtons: {
        bg: palette.alabaster100,
        fg: palette.azureRadiance700,
        fgDisabled: palette.starDust400,
      },
      switchButtons: {
        activeBg: palette.alphaBlack60,
        passiveBg: palette.white,
        border: palette.alphaWhite24,
        fgDisabled: palette.alphaWhite88,
        fg: palette.alphaBlack92,
      },
      destructiveButton: {
        bg: palette.scarletRed500,
        bgDisabled: palette.white,
        fg: palette.white,
        fgDisabled: palette.scarletRed500,
      },
    },
    badge: {
      primaryBadge: {
        bg: palette.alphaBlue8,
        fg: palette.azureRadiance700,
        border: palette.azureRadiance700,
        bgDisabled: palette.alphaBlue4,
        fgDisabled: palette.jordyBlue400,
      },
      secondaryBadge: {
        bg: palette.alphaBlack52,
        fg: palette.white,
        border: palette.alphaBlack52,
        bgDisabled: palette.alphaBlue4,
        fgDisabled: palette.jordyBlue400,
      },
    },
    borders: {
      primaryBorder: {
        border: palette.starDust100,
        borderDisabled: palette.alphaBlack4,
        bottomBorder: palette.alphaBlack8,
      },
      secondaryBorder: {
        border: palette.azureRadiance700,
        borderDisabled: palette.alphaBlack4,
      },
      tertiaryBorder: {
        border: palette.alphaBlack52,
        borderDisabled: palette.alphaWhite24,
      },
    },
    formElements: {
      search: {
        inputBg: palette.starDust50,
        fgDisabled: palette.alphaBlack28,
        fg: palette.alphaBlack92,
        fg2: palette.starDust400,
        fg3: palette.azureRadiance700,
      },
      chat: {
        bg: palette.alphaLightGray32,
        inputBg: palette.alphaLightGray32,
        fgDisabled: palette.starDust400,
        border: palette.alphaLightGray60,
        fg1: palette.alphaBlack92,
        fg2: palette.starDust400,
        fg3: palette.azureRadiance700,
        fg4: palette.white,
        fg5: palette.starDust200,
      },
    },
    icons: {
      icon1: palette.jordyBlue500,
      icon2: palette.deYork300,
      icon3: palette.brightSun500,
    },
    popup: {
      fg1: palette.alphaBlack92,
    },
  },
} as const;
