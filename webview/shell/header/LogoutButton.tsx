/*
 * Draws a text button with icon and label that calls handleLogout when pressed.
 */
import { LogOut } from 'lucide-react';
import { headerTexts } from '@/core/l10n';
import { handleLogout } from '@/core/rest';
import { TextButton, type TextButtonProps } from '@/ui-kit/buttons/TextButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, styleClass } from '@/ui-kit/style';

/** Readable on whatever colour the bank has given to the header. */
const look = styleClass({ color: 'inherit' });

/**
 * The click handler stands after the spread props, so an onClick from the caller has no effect; a
 * className is added to the inherited colour.
 */
export function LogoutButton({ className, ...props }: TextButtonProps) {
  return (
    <TextButton {...props} className={cx(look, className)} onClick={() => handleLogout()}>
      <Icon icon={LogOut} />
      {headerTexts.logout()}
    </TextButton>
  );
}
