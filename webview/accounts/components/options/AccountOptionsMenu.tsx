import { DropdownMenuButton } from '@/ui-kit/forms/DropdownMenuButton';
import { accountCommonTexts } from '../../accountTexts';
import { useAccountOptions, type AccountOptionsProps } from './useAccountOptions';

export function AccountOptionsMenu(props: AccountOptionsProps) {
  const { options, choose, drawers } = useAccountOptions(props);
  return (
    <>
      <DropdownMenuButton
        outlined
        block
        className="account-options-button"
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
