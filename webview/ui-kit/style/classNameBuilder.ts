import { cx } from './styles';

const flags = ['block', 'disabled', 'contrast', 'required', 'reverse'];

const dasherize = (text: string): string =>
  text
    .trim()
    .replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
    .replace(/[-_\s]+/g, '-');

interface ClassNameOptions {
  /** The colour class when the props name none. */
  defaultPaletteProp?: string;
  /** Further props that become classes while they are true. */
  customProps?: readonly string[];
}

/**
 * The classes by which global styles, extensions and other areas address a kit
 * component: first base word, colour, true flags, `invalid`, the caller's own.
 */
export function classNameBuilder(base: string, props: object, options: ClassNameOptions = {}): string {
  const { defaultPaletteProp = 'default', customProps = [] } = options;
  const { color, valid, className } = props as { color?: string; valid?: unknown; className?: string };
  const [first = '', ...others] = base.split(' ');
  const classes = [first, dasherize(color || defaultPaletteProp)];
  const addOnce = (word: string) => {
    if (!classes.includes(word)) classes.push(word);
  };

  for (const [name, value] of Object.entries(props)) {
    if (value && (flags.includes(name) || customProps.includes(name))) addOnce(dasherize(name));
  }
  if (valid === false) classes.push('invalid');
  className?.split(' ').forEach(addOnce);
  return cx([...classes, ...others].filter(Boolean));
}
