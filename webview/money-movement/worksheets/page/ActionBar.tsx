import type { ReactNode } from 'react';
import { boxCorner, roomToStick } from '@/core/theme';
import { cx, makeStyles, styleClass } from '@/ui-kit/style';

const useStyles = makeStyles((theme) => ({
  bar: {
    [roomToStick]: { position: 'sticky' },
    'bottom': 0,
    'zIndex': 1,
    'display': 'flex',
    'flexWrap': 'wrap',
    'gap': theme.spacing(2),
    'marginTop': theme.spacing(3),
    'padding': theme.spacing(2, 3),
    // Phones with rounded corners keep the lowest strip for themselves.
    'paddingBottom': 'max(0.5rem, env(safe-area-inset-bottom))',
    'borderRadius': boxCorner,
    'backgroundColor': theme.palette.common.white,
    'boxShadow': '0 -1px 4px rgba(0, 0, 0, 0.12)',
    // At the end of a card it is a part of it.
    '.card > &': { marginTop: 0, borderRadius: `0 0 ${boxCorner}px ${boxCorner}px` },
    '& > button': { flex: '1 1 0', minWidth: 'min-content' },
    // In large text it would cover half of a phone's screen.
    '@container (max-width: 15rem)': { position: 'static' },
  },
}));

/** For what scrolls behind the bar: a field that gets the focus comes out from under it. */
export const aboveActionBar = styleClass({ '& :is(a, button, input, select)': { scrollMarginBottom: '7rem' } });

/** Keeps the way on within a thumb's reach, however long the page is. */
export function ActionBar({ className, children }: { className?: string; children: ReactNode }) {
  const classes = useStyles();
  return <div className={cx(classes.bar, className)}>{children}</div>;
}
