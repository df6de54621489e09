import type { ReactNode } from 'react';
import { cx, makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';

export interface MessagePanelProps {
  /** Text or text key, as the title. */
  text: string;
  title?: string;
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
    '& > p + *': { marginTop: theme.spacing(2) },
  },
}));

/** Stands where a list would be: nothing there, nothing found, or something went wrong. */
export function MessagePanel({ text, title, titleTag = 'h2', className, role, children }: MessagePanelProps) {
  const classes = useStyles();
  return (
    <div role={role} className={cx('message-panel', className, classes.panel)}>
      {title && <L10n name={title} as={titleTag} size="h3" weight="bold" />}
      <L10n name={text} as="p" />
      {children}
    </div>
  );
}
