/*
 * Stacks the header above the step's content in a column at least as high as the window.
 */
import type { ReactNode } from 'react';
import { cx, styleClass } from '@/ui-kit/style';
import { LoginHeader } from './LoginHeader';

/**
 * The dvh unit follows the browser's bars as they come and go on phones. As a minimum, it lets a
 * longer step grow and scroll.
 */
const mainClass = styleClass({ display: 'flex', flexDirection: 'column', flex: '1 0 auto', minHeight: '100dvh' });
/**
 * Takes the height left under the header, for children that want to fill it.
 */
const contentClass = styleClass({ display: 'flex', flexDirection: 'column', flex: '1 0 auto' });

export interface LoginMainLayoutProps {
  transparent?: boolean;
  className?: string;
  children?: ReactNode;
}

export function LoginMainLayout({ transparent, className, children }: LoginMainLayoutProps) {
  return (
    <div className={cx('login-main', mainClass, className)}>
      <LoginHeader transparent={transparent} />
      <div className={cx('login-content', contentClass)}>{children}</div>
    </div>
  );
}
