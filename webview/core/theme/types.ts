import type { spacing, pxToRem } from './units';
import type { zIndices } from './breakpoints';

/** A style record of the theme: colours, flags and nested records such as `disabled` or `hover`. */
export type ComponentStyles = Record<string, any>;

export interface PaletteGroup {
  main: string;
  contrastText: string;
  light: string;
  dark: string;
}

export interface Palette {
  primary: PaletteGroup;
  secondary: PaletteGroup;
  callToAction: PaletteGroup;
  /** The page itself: `main` is its background, `contrastText` its text. */
  default: PaletteGroup;
  error: PaletteGroup;
  grey: PaletteGroup;
  common: { black: string; white: string };
  background: { paper: string };
}

export interface TypeSize {
  /** Pixels, or a ready CSS size. */
  fontSize: number | string;
  mobileFontSize: number | string;
}

export interface Typography {
  fontFamily: string;
  fontWeightLight: number | string;
  fontWeightRegular: number | string;
  fontWeightBold: number | string;
  h1: TypeSize;
  h2: TypeSize;
  h3: TypeSize;
  body1: TypeSize;
  body2: TypeSize;
  subtext: TypeSize;
  button: { fontSize: number };
  input: { fontSize: number; borderRadius: number };
}

export interface AppTheme {
  palette: Palette;
  typography: Typography;
  overrides: Record<string, ComponentStyles>;
  defaultComponentTheme: Record<string, ComponentStyles>;
  config: {
    common?: { showAvatars?: boolean; disableMobileFontScaling?: boolean };
    /** Per page, a map of widget key to its place and whether it shows. */
    widgets?: Record<string, any>;
  };
  /** Addresses: `logo`, `altLogo`, `smallLogo`, `login`, `accountBanner` and more. */
  images: Record<string, string | undefined>;
  styles?: { global?: Record<string, any> };
  shadows: { sm: string; md: string; lg: string };
  pxToRem: typeof pxToRem;
  spacing: typeof spacing;
  zIndex: typeof zIndices;
  breakpoints: Record<string, string>;
  components: Record<string, any>;
  fontSizes: Record<string, string>;
  colors: Record<string, any>;
}

type DeepPartial<T> = T extends (...args: any[]) => unknown ? T : T extends object ? { [K in keyof T]?: DeepPartial<T[K]> } : T;

/** The bank's look as its server sends it; whatever is absent comes from the built-in base theme. */
export type PlatformTheme = DeepPartial<AppTheme>;
