/*
 * Holds the chosen theme in React state and hands it to the status bar, to the navigator and,
 * through a context, to useTheme. The choice lives only as long as the provider and starts as
 * light on each mount.
 */
import {
  ThemeProvider as NavigationTheme,
  type Theme as NavigationThemeValues,
} from 'expo-router/react-navigation';
import { StatusBar } from 'expo-status-bar';
import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { colorTokens, fontFamily } from './tokens';

export enum Theme {
  DARK = 'dark',
  LIGHT = 'light',
}

type ThemeState = { theme: Theme; setTheme: (theme: Theme) => void };

/**
 * Null marks the absence of a provider, which lets useTheme tell it from a real state.
 */
const ThemeContext = createContext<ThemeState | null>(null);

/** Settles the status bar and the navigator's own surfaces. All other colours are tokens and never change. */
export function ThemeProvider({ children }: PropsWithChildren) {
  const [theme, setTheme] = useState(Theme.LIGHT);
  return (
    <ThemeContext value={{ theme, setTheme }}>
      <StatusBar style={theme === Theme.DARK ? 'light' : 'dark'} />
      <NavigationTheme value={navigationThemes[theme]}>{children}</NavigationTheme>
    </ThemeContext>
  );
}

export function useTheme() {
  // Throwing here shows the mistake at once, where a silent default would give callers a setTheme
  // without effect.
  const state = useContext(ThemeContext);
  if (!state) throw new Error('useTheme must be used within a ThemeProvider');
  return state;
}

const light: NavigationThemeValues = {
  dark: false,
  colors: {
    primary: colorTokens.primary.default,
    background: colorTokens.surface.backgroundSecondary,
    card: colorTokens.base.white,
    text: colorTokens.foreground.highEmphasis,
    border: colorTokens.borders.default,
    notification: colorTokens.info.default,
  },
  fonts: {
    regular: { fontFamily, fontWeight: '400' },
    medium: { fontFamily, fontWeight: '500' },
    bold: { fontFamily, fontWeight: '700' },
    heavy: { fontFamily, fontWeight: '800' },
  },
};

/**
 * The inner spread is needed because a bare colors object would replace all of light's colours,
 * not just the background. ThemeProvider reads this table while rendering, after the module has
 * loaded.
 */
const navigationThemes: Record<Theme, NavigationThemeValues> = {
  [Theme.LIGHT]: light,
  [Theme.DARK]: { ...light, dark: true, colors: { ...light.colors, background: colorTokens.base.black } },
};
