import { LogOut } from 'lucide-react';
import { headerTexts } from '@/core/l10n';
import { handleLogout } from '@/core/rest';
import { TextButton, type TextButtonProps } from '@/ui-kit/buttons/TextButton';
import { Icon } from '@/ui-kit/icons/Icon';

export function LogoutButton(props: TextButtonProps) {
  return (
    <TextButton {...props} onClick={() => handleLogout()}>
      <Icon icon={LogOut} />
      {headerTexts.logout()}
    </TextButton>
  );
}
