import { useShowAvatars } from '@/core/browser';
import { cardRowStyles } from '@/ui-kit/lists/cardRowStyles';
import { cx, makeStyles } from '@/ui-kit/style';

const useStyles = makeStyles((theme) => ({ badge: cardRowStyles(theme).badge }));

/** "Mary Ann Smith" is MA. */
export const recipientInitials = (name: string): string =>
  name
    .split(' ', 2)
    .map((word) => Array.from(word)[0])
    .join('')
    .toUpperCase();

/** The round badge before a name, where the bank wants to have them. */
export function RecipientAvatar({ name, text = recipientInitials(name) }: { name: string; text?: string }) {
  const classes = useStyles();
  return useShowAvatars() ? (
    <span className={cx('recipient-avatar', classes.badge)} aria-hidden>
      {text}
    </span>
  ) : null;
}
