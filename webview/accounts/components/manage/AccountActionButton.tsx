/*
 * Renders one account action as a block link button that runs the action's optional handler on
 * click and replaces the history entry.
 */
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { cx } from '@/ui-kit/style';
import type { AccountAction } from './accountActions';

export const AccountActionButton = ({ title, href, onClick, icon, className }: AccountAction) => (
  <LinkButton raised block replace to={href} onClick={() => onClick?.()} className={cx('account-action-btn', className)}>
    {icon} {title}
  </LinkButton>
);
