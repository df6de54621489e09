/*
 * Renders a link button for an account's documents; edocsButtonChoice picks both its target and
 * its text.
 */
import { FileText } from 'lucide-react';
import type { Account } from '@/api/accounts';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { edocsButtonChoice } from './edocsButtonChoice';

export function EdocsButton({ account }: { account: Account }) {
  const choice = edocsButtonChoice(account);
  // No choice means no button, though the parent's cell around it remains.
  if (!choice) return null;
  return (
    <LinkButton block raised color="primary" className="edocs-button" to={choice.to}>
      <Icon icon={FileText} /> {choice.text}
    </LinkButton>
  );
}
