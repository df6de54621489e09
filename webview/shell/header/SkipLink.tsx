import { headerTexts } from '@/core/l10n';
import { cx, makeStyles } from '@/ui-kit/style';

const useStyles = makeStyles((theme) => ({
  link: {
    'position': 'absolute',
    'left': -9999,
    'zIndex': theme.zIndex.mobileHeader + 1,
    'minWidth': '2.5rem',
    'minHeight': '2.25rem',
    'padding': theme.spacing(2, 3),
    'border': 0,
    'background': theme.palette.common.white,
    'color': theme.palette.callToAction.main,
    '&:focus': { left: 0, outline: `2px solid ${theme.palette.secondary.main}`, outlineOffset: -2 },
  },
}));

/** Lets the keyboard pass over header and menus. A button, since the address after "#" names the page. */
export function SkipLink() {
  const classes = useStyles();
  return (
    <button type="button" className={cx('skip-link', classes.link)} onClick={() => document.getElementById('main')?.focus()}>
      {headerTexts.skipToContent()}
    </button>
  );
}
