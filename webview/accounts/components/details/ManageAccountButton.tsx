/*
 * Renders one of two link buttons between an account's page and its manage page: the way in, or
 * with allowReturn the way back.
 */
import { Check, Settings } from 'lucide-react';
import type { AccountId } from '../../state/accountRequests';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx } from '@/ui-kit/style';
import { accountDetailsTexts } from '../../accountTexts';

interface ManageAccountButtonProps {
  accountId: AccountId;
  className?: string;
  minWidth?: number | string;
  /** Leads from the manage page back to the account. */
  allowReturn?: boolean;
  /**
   * When false, the Tab key skips the button, but a click still works.
   */
  allowTabFocus?: boolean;
  /** On white, where a white box would be lost. */
  outlined?: boolean;
}

export function ManageAccountButton({
  accountId,
  className,
  minWidth,
  allowReturn = false,
  allowTabFocus = true,
  outlined = false,
}: ManageAccountButtonProps) {
  // With replace, moving to and fro between the two pages adds nothing to the history, so the
  // browser's back button leaves the account instead of retracing each switch.
  const common = {
    replace: true,
    className: cx('manage-account-button', className),
    tabIndex: allowTabFocus ? 0 : -1,
    style: { minWidth },
  };
  // The outlined prop matters only on the way in, where it takes the place of the raised look.
  return allowReturn ? (
    <LinkButton {...common} block color="callToAction" to={`/accounts/${accountId}`}>
      <Icon icon={Check} />
      {accountDetailsTexts.finishedBtn()}
    </LinkButton>
  ) : (
    <LinkButton {...common} block outlined={outlined} raised={!outlined} color="primary" to={`/accounts/${accountId}/manage`}>
      <Icon icon={Settings} />
      {/* Extensions give it another name. */}
      <span className="manage-account-label">{accountDetailsTexts.manageBtn()}</span>
    </LinkButton>
  );
}
