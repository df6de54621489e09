/*
 * Gives a text button that opens a web address and tells the customer if the browser has blocked
 * the window. An `onClick` of the caller is run as well, without the event.
 */
import { ExternalLink } from 'lucide-react';
import { openExternalUrl } from '@/core/browser';
import { TextButton, type TextButtonProps } from '@/ui-kit/buttons/TextButton';
import { tellIfBlocked } from '@/ui-kit/notifications/tellIfBlocked';

interface ExternalLinkButtonProps extends Omit<TextButtonProps, 'onClick'> {
  url: string;
  onClick?(): void;
}

/** Opens a page in a window of its own. Phones show the icon alone. */
export const ExternalLinkButton = ({ url, onClick, children, ...props }: ExternalLinkButtonProps) => (
  <TextButton
    {...props}
    onClick={() => {
      onClick?.();
      // Opened directly within the click, since browsers tend to block windows that no user action
      // has asked for.
      tellIfBlocked(openExternalUrl(url));
    }}
  >
    <ExternalLink size="1.25rem" aria-hidden />
    <span className="d-none d-md-inline">{children}</span>
  </TextButton>
);
