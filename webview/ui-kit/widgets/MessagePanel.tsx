import { CloudOff, Inbox } from 'lucide-react';
import type { ReactNode } from 'react';
import { Icon, type IconGlyph } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';

export interface MessagePanelProps {
  /** Text or text key, as the title. */
  text: string;
  title?: string;
  /** Says at a glance what is missing; without one it tells whether something went wrong. */
  icon?: IconGlyph;
  /** "h1" where the message is all there is on the page. */
  titleTag?: 'h1' | 'h2';
  className?: string;
  /** Where something went wrong. */
  role?: 'alert';
  /** Stands below the text, such as a button that tries again. */
  children?: ReactNode;
}

const useStyles = makeStyles((theme) => ({
  panel: {
    'display': 'flex',
    'flexDirection': 'column',
    'alignItems': 'center',
    'gap': theme.spacing(2),
    'padding': theme.spacing(5, 3),
    'textAlign': 'center',
    '& > p': { maxWidth: '28rem', textWrap: 'balance' },
    '& > p + *': { marginTop: theme.spacing(2) },
  },
  sign: {
    display: 'inline-flex',
    alignItems: 'center',
    justifyContent: 'center',
    width: theme.pxToRem(56),
    height: theme.pxToRem(56),
    marginBottom: theme.spacing(1),
    borderRadius: '50%',
    backgroundColor: theme.palette.primary.light,
    color: theme.palette.primary.main,
  },
}));

/** Stands where a list would be: nothing there, nothing found, or something went wrong. */
export function MessagePanel(props: MessagePanelProps) {
  const { text, title, titleTag = 'h2', className, role, icon = role === 'alert' ? CloudOff : Inbox, children } = props;
  const classes = useStyles();
  return (
    <div role={role} className={cx('message-panel', className, classes.panel)}>
      <span className={classes.sign}>
        <Icon icon={icon} />
      </span>
      {title && <L10n name={title} as={titleTag} size="h3" weight="bold" />}
      <L10n name={text} as="p" />
      {children}
    </div>
  );
}
