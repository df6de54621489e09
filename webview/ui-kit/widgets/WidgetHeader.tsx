import type { ReactNode } from 'react';
import { cx, makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { tileRow } from './tile';
import { WidgetIcon } from './WidgetIcon';
import { WidgetTitle } from './WidgetTitle';

export interface WidgetHeaderProps {
  icon?: ReactNode;
  /** Text or text key, as the next. */
  title?: string;
  subtitle?: string;
  className?: string;
  /** Follows the title, or stands alone. */
  children?: ReactNode;
}

const useStyles = makeStyles(() => ({
  header: tileRow,
  texts: { flexGrow: 1, minWidth: 0, textWrap: 'balance' },
}));

/** The row on top of a widget: icon, title and a line below it. */
export function WidgetHeader({ icon, title, subtitle, className, children }: WidgetHeaderProps) {
  const classes = useStyles();
  return (
    <div className={cx('widget-header', className, classes.header)}>
      {icon && <WidgetIcon>{icon}</WidgetIcon>}
      {title && (
        <div className={classes.texts}>
          <WidgetTitle name={title} />
          {subtitle && <L10n name={subtitle} as="p" size="sm" className="widget-subtitle" />}
        </div>
      )}
      {children}
    </div>
  );
}
