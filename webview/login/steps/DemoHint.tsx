import { translate } from '@/core/l10n';
import { makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';

const useStyles = makeStyles((theme) => ({
  panel: {
    'marginTop': theme.spacing(4),
    'padding': theme.spacing(2, 3),
    'backgroundColor': 'color-mix(in srgb, currentColor 8%, transparent)',
    'borderRadius': theme.typography.input.borderRadius,
    'fontSize': theme.pxToRem(14),
    '& summary': { cursor: 'pointer' },
    '&[open] summary': { marginBottom: theme.spacing(2) },
  },
}));

/** For whoever tries the application out: shown when the bank sends a text for it, as no real bank does. */
export function DemoHint() {
  const classes = useStyles();
  return (
    <details className={classes.panel}>
      <summary>{translate('login.demo.title')}</summary>
      <L10n name="login.demo.hint" size="sm" />
    </details>
  );
}
