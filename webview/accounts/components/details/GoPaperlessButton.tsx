/*
 * Renders a link button that leads to the paperless enrollment of the given account. It checks no
 * capability itself, so the caller has to test goPaperless first.
 */
import { Leaf } from 'lucide-react';
import type { Account } from '@/api/accounts';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { accountDetailsTexts } from '../../accountTexts';

export const GoPaperlessButton = ({ account }: { account: Account }) => (
  <LinkButton
    block
    raised
    color="primary"
    className="go-paperless-button"
    to={`/accounts/${account.id}/documents/enrollment/go-paperless`}
  >
    <Icon icon={Leaf} /> {accountDetailsTexts.goPaperlessBtn()}
  </LinkButton>
);
