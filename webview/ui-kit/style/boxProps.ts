/*
 * Sorts style props by two lookup tables: `spaces` turns a spacing shorthand into CSS property
 * names, and `plain` lists the props copied under their own name. `backgroundColor` stands apart
 * because it may be a palette path. `splitBoxProps` walks the props once, and what matches none of
 * these goes into the second record, which the caller can hand on to an element.
 */
import type { AppTheme } from '@/core/theme/types';
import { valueAt } from '@/core/theme/records';
import { pxToRem } from '@/core/theme/units';
import type { StyleRecord } from './styles';

type Length = number | string;

/** Style props of the kit's boxes and texts. Spacing numbers are steps of 4 pixels: `mt={4}` is one rem. */
export interface BoxProps {
  m?: Length;
  mt?: Length;
  mr?: Length;
  mb?: Length;
  ml?: Length;
  mx?: Length;
  my?: Length;
  p?: Length;
  pt?: Length;
  pr?: Length;
  pb?: Length;
  pl?: Length;
  px?: Length;
  py?: Length;
  gap?: Length;
  display?: string;
  flex?: Length;
  flexDirection?: string;
  flexWrap?: string;
  flexGrow?: number;
  flexShrink?: number;
  alignItems?: string;
  alignSelf?: string;
  justifyContent?: string;
  textAlign?: string;
  textTransform?: string;
  textDecoration?: string;
  whiteSpace?: string;
  wordBreak?: string;
  lineHeight?: Length;
  fontSize?: Length;
  fontWeight?: Length;
  fontStyle?: string;
  verticalAlign?: string;
  width?: Length;
  minWidth?: Length;
  maxWidth?: Length;
  height?: Length;
  minHeight?: Length;
  maxHeight?: Length;
  overflow?: string;
  position?: string;
  /** A palette path such as "grey.light", or a colour. */
  backgroundColor?: string;
}

const spaces: Record<string, string[]> = {
  m: ['margin'],
  mt: ['marginTop'],
  mr: ['marginRight'],
  mb: ['marginBottom'],
  ml: ['marginLeft'],
  mx: ['marginLeft', 'marginRight'],
  my: ['marginTop', 'marginBottom'],
  p: ['padding'],
  pt: ['paddingTop'],
  pr: ['paddingRight'],
  pb: ['paddingBottom'],
  pl: ['paddingLeft'],
  px: ['paddingLeft', 'paddingRight'],
  py: ['paddingTop', 'paddingBottom'],
  gap: ['gap'],
};

/**
 * A style prop missing here ends up among the others and so on the element. Each part but the last
 * needs its closing space, or two names would fuse into one that matches nothing.
 */
const plain = new Set(
  (
    'display flex flexDirection flexWrap flexGrow flexShrink alignItems alignSelf justifyContent textAlign textTransform ' +
    'textDecoration whiteSpace wordBreak lineHeight fontSize fontWeight fontStyle verticalAlign width minWidth maxWidth ' +
    'height minHeight maxHeight overflow position'
  ).split(' '),
);

/** Parts a component's props into the styles they ask for and everything else. */
export function splitBoxProps<Props extends object>(props: Props, theme: AppTheme): [StyleRecord, Omit<Props, keyof BoxProps>] {
  const styles: StyleRecord = {};
  const others: Record<string, unknown> = {};
  // The order of the props becomes the order of the styles: `m` written after `mt` overrides it,
  // `m` written before leaves `mt` in force.
  for (const [name, value] of Object.entries(props)) {
    const properties = spaces[name];
    // An unset prop must not become a key, or it would blank out a default when the caller spreads
    // these styles over its own.
    if (value === undefined) continue;
    if (properties) {
      // `mx={2}` gives 2 * 4 = 8 pixels, converted to rem, for both marginLeft and marginRight; a
      // string such as "auto" is taken as it is.
      for (const property of properties) styles[property] = typeof value === 'number' ? pxToRem(value * 4) : value;
    } else if (name === 'backgroundColor') {
      // Only a string found in the palette replaces the value. A path that ends at a group of
      // colours, or a plain colour, stays as written.
      const color = valueAt(theme.palette, String(value));
      styles[name] = typeof color === 'string' ? color : value;
    } else if (plain.has(name)) styles[name] = value;
    else others[name] = value;
  }
  return [styles, others as Omit<Props, keyof BoxProps>];
}
