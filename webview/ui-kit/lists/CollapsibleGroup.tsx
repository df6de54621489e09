/*
 * Shows a section with a heading, optional actions and a body that folds. The open state belongs
 * to the caller: a press only calls `onToggle`, and the new `isOpen` comes back to turn the arrow
 * and move the body.
 */
import { ChevronDown } from 'lucide-react';
import type { ReactNode } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';

export interface CollapsibleGroupProps {
  title: ReactNode;
  /**
   * Open when left out.
   */
  isOpen?: boolean;
  /** Without it the group stays as it is. */
  onToggle?(): void;
  /**
   * Takes the place of the visible title as the button's name for screen readers; without it the
   * title is read.
   */
  toggleLabel?: string;
  /** Stands at the right of the title. */
  actions?: ReactNode;
  className?: string;
  children: ReactNode;
}

/**
 * The arrow turns by the button's `aria-expanded`, not by a class, so what is seen and what is
 * announced cannot part. In the header, the auto margin pushes the actions to the right edge, also
 * when they have wrapped onto a line of their own. The toggle clears the browser's button look so
 * that it reads as the heading it stands in.
 */
const useStyles = makeStyles(({ palette, pxToRem, spacing }) => ({
  group: {
    marginBottom: spacing(3),
  },
  header: {
    'display': 'flex',
    // In large text the actions stand below a long word.
    'flexWrap': 'wrap',
    'alignItems': 'center',
    'gap': spacing(0, 2),
    'minHeight': pxToRem(44),
    'padding': `${spacing(1)} 0`,
    '& > :not(:first-child)': { marginLeft: 'auto' },
  },
  heading: { flex: '1 1 0', maxWidth: '100%', lineHeight: 1.25, overflowWrap: 'break-word' },
  toggle: {
    display: 'inline-flex',
    alignItems: 'center',
    gap: spacing(1),
    maxWidth: '100%',
    minHeight: pxToRem(44),
    padding: 0,
    border: 0,
    background: 'none',
    color: 'inherit',
    font: 'inherit',
    textAlign: 'left',
    cursor: 'pointer',
    // The ring leaves the words alone.
    '&:focus': { outlineOffset: 4 },
  },
  title: { minWidth: 0 },
  icon: {
    flexShrink: 0,
    color: palette.grey.main,
    transition: 'transform 200ms',
    '[aria-expanded="false"] > &': { transform: 'rotate(-90deg)' },
  },
}));

/** A part of a list under a heading that folds it away. */
export function CollapsibleGroup(props: CollapsibleGroupProps) {
  // With `isOpen` false and no `onToggle` the body stays folded, as there is no button to open it.
  const { title, isOpen = true, onToggle, toggleLabel, actions, className, children } = props;
  const classes = useStyles();
  // Ties the button's `aria-controls` to the body, so both must use this one id.
  const bodyId = useUniqueId('group');
  return (
    <section className={cx(className, classes.group)}>
      <div className={classes.header}>
        <Heading tag="h2" size="h3" className={classes.heading}>
          {onToggle ? (
            <button
              type="button"
              className={classes.toggle}
              aria-label={toggleLabel}
              aria-expanded={isOpen}
              aria-controls={bodyId}
              onClick={onToggle}
            >
              <span className={classes.title}>{title}</span>
              <ChevronDown size="1.125rem" className={classes.icon} aria-hidden />
            </button>
          ) : (
            title
          )}
        </Heading>
        {actions}
      </div>
      <Collapse id={bodyId} isOpen={isOpen} duration={250} unmountOnClose>
        {children}
      </Collapse>
    </section>
  );
}
