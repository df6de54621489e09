/*
 * Shows an introduction with a title, an icon and a list of points, and lets the customer dismiss
 * it. Two different buttons, a cross in the header on wide screens and a full-width button at the
 * end on phones, share one set of `dismiss` props. A click first corrects the scroll position and
 * then starts `onDismiss` through `useSingleRun`, whose flag disables the button meanwhile.
 */
import { useRef, type ReactNode } from 'react';
import { translate } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { Button } from '@/ui-kit/buttons/Button';
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';

interface OverviewItemProps {
  /** Texts or text keys. */
  title: string;
  description: string;
}

interface OverviewPanelProps extends OverviewItemProps {
  dismissButtonText: string;
  icon: ReactNode;
  /**
   * The titles serve as React keys, so they must differ within one panel.
   */
  items: readonly OverviewItemProps[];
  onDismiss: () => unknown;
}

/**
 * The scroll margin keeps the panel's top clear of whatever covers the top of the page when
 * `scrollIntoView` runs; 4.5rem applies where `--covered-top` isn't set.
 */
const useStyles = makeStyles((theme) => ({
  panel: { padding: theme.spacing(4, 0), scrollMarginTop: 'var(--covered-top, 4.5rem)' },
  header: { position: 'relative', padding: theme.spacing(0, 5), marginBottom: theme.spacing(3), textAlign: 'center' },
  close: { position: 'absolute', top: 0, right: 0 },
  halves: {
    display: 'grid',
    gap: theme.spacing(4),
    [mediaQueries.lg.min]: { gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' },
  },
  icon: { marginTop: theme.spacing(3), color: theme.palette.callToAction.main, textAlign: 'center' },
  item: { marginBottom: theme.spacing(3) },
}));

function OverviewItem({ title, description }: OverviewItemProps) {
  const classes = useStyles();
  return (
    <div className={classes.item}>
      <Text as="h3" weight="bold">
        {translate(title)}
      </Text>
      <Text as="p">{translate(description)}</Text>
    </div>
  );
}

/** Introduces a tab until the customer has seen enough of it. */
export function OverviewPanel({ title, description, dismissButtonText, icon, items, onDismiss }: OverviewPanelProps) {
  const isMobile = useIsMobile();
  const classes = useStyles();
  const [isClosing, run] = useSingleRun();
  const panel = useRef<HTMLElement>(null);
  const dismiss = {
    disabled: isClosing,
    // The scrolling has to come before `run`, while the panel is still in the page and can be
    // measured. A top of -300 means that the customer has scrolled 300 pixels past its start, so
    // the panel is brought back into view; at 40 its start is still below the window's edge and
    // nothing moves.
    onClick() {
      // What follows takes its place. Apple's browsers don't scroll along when something above is gone.
      if (panel.current!.getBoundingClientRect().top < 0) panel.current!.scrollIntoView();
      run(onDismiss);
    },
  };
  return (
    <section ref={panel} className={cx('overview-panel', classes.panel)}>
      <div className={classes.header}>
        <Heading tag="h2" size="h3">
          {translate(title)}
        </Heading>
        {!isMobile && (
          <CloseButton {...dismiss} className={classes.close} aria-label={translate(dismissButtonText)} />
        )}
      </div>
      <div className={classes.halves}>
        <div>
          <Text as="p" size="lg">
            {translate(description)}
          </Text>
          <div className={classes.icon}>{icon}</div>
        </div>
        <div>
          {items.map((item) => (
            <OverviewItem key={item.title} {...item} />
          ))}
        </div>
      </div>
      {isMobile && (
        <Button {...dismiss} color="callToAction" block>
          {translate(dismissButtonText)}
        </Button>
      )}
    </section>
  );
}
