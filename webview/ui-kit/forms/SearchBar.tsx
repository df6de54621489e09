import { Search } from 'lucide-react';
import { classNameBuilder, cx, makeStyles } from '@/ui-kit/style';
import { Input } from './Input';
import type { InputProps } from './Input';

const useStyles = makeStyles((theme) => ({
  bar: {
    position: 'relative',
    display: 'inline-flex',
    alignItems: 'center',
    '&.block': { display: 'flex', width: '100%' },
    '& input': { paddingLeft: `calc(1em + ${theme.pxToRem(32)})` },
  },
  icon: {
    position: 'absolute',
    left: theme.pxToRem(16),
    display: 'inline-flex',
    color: theme.palette.grey.main,
    pointerEvents: 'none',
  },
}));

export interface SearchBarProps extends InputProps {
  inputClassName?: string;
}

/** A text input with a magnifying glass; without a name of its own it is named by its placeholder. */
export function SearchBar({ inputClassName = '', className, block = false, ...props }: SearchBarProps) {
  const classes = useStyles();
  return (
    <div className={cx(classNameBuilder('search-bar', { ...props, block, className }), classes.bar)}>
      <span className={cx('search-icon', classes.icon)}>
        <Search aria-hidden="true" size="1em" />
      </span>
      <Input
        enterKeyHint="search"
        {...props}
        onKeyUp={(event) => {
          props.onKeyUp?.(event);
          // The keyboard of a phone would stay over what was found.
          if (event.key === 'Enter' && window.matchMedia('(hover: none)').matches) event.currentTarget.blur();
        }}
        block={block}
        className={`text-truncate ${inputClassName}`.trim()}
        aria-label={props['aria-label'] ?? props.placeholder}
      />
    </div>
  );
}
