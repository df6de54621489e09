/*
 * Shows the account options as a dropdown button, with the entries, the click handler and the
 * drawers all coming from one hook.
 */
import { DropdownMenuButton } from '@/ui-kit/forms/DropdownMenuButton';
import { cx } from '@/ui-kit/style';
import { accountCommonTexts } from '../../accountTexts';
import { isAddAccountEnabled, useAccountOptions, type AccountOptionsProps } from './useAccountOptions';

export function AccountOptionsMenu(props: AccountOptionsProps) {
  // No close callback is passed: closing a drawer has nothing else to close here, unlike in the
  // phone's sheet.
  const { options, choose, drawers } = useAccountOptions(props);
  return (
    <>
      <DropdownMenuButton
        raised
        block
        className={cx('account-options-button', isAddAccountEnabled() && 'with-add-account')}
        aria-label={accountCommonTexts.accountOptionsBtn()}
        items={options}
        onItemClick={choose}
      >
        {accountCommonTexts.accountOptionsBtn()}
      </DropdownMenuButton>
      {drawers}
    </>
  );
}
