import type { ComponentProps, ElementType, JSX } from 'react';
import { cx, styleClass, type StyleSource } from './styles';
import { useAppTheme } from './theme';

interface StyledOptions {
  /** Props that only the styles read. */
  ignoredForwardProps?: readonly string[];
  /** Hands `color` on to the wrapped component; otherwise only the styles see it. */
  forwardColorProp?: boolean;
  shouldForwardProp?: (name: string) => boolean;
}

/**
 * `styled('div')({ margin: 0 })`, or with props of its own:
 * `styled('div', { ignoredForwardProps: ['open'] })<{ open: boolean }>(({ open, theme }) => ({ … }))`.
 */
export function styled<Tag extends ElementType>(tag: Tag, options: StyledOptions = {}) {
  const { ignoredForwardProps = [], forwardColorProp = false, shouldForwardProp } = options;
  const passes = (name: string) =>
    !ignoredForwardProps.includes(name) &&
    (name !== 'color' || forwardColorProp) &&
    (shouldForwardProp?.(name) ?? true);

  return function make<Extra extends object = object>(styles: StyleSource<ComponentProps<Tag> & Extra>) {
    type Props = ComponentProps<Tag> & Extra;
    const Element = tag as ElementType;

    function Styled(props: Props): JSX.Element {
      const theme = useAppTheme();
      const record = typeof styles === 'function' ? styles({ ...props, theme }) : styles;
      const forwarded = Object.fromEntries(Object.entries(props).filter(([name]) => passes(name)));
      return <Element {...forwarded} className={cx(styleClass(record), (props as { className?: string }).className)} />;
    }
    return Styled;
  };
}
