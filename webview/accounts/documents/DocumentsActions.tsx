/*
 * Renders up to two tiles beside the documents: a link supplied by the page, and the questions and
 * answers whose address comes from the company's attributes. Each is left out independently when
 * it has no address to lead to.
 */
import { CircleHelp } from 'lucide-react';
import type { ReactNode } from 'react';
import { getCompanyAttribute } from '@/core/settings';
import { Icon } from '@/ui-kit/icons/Icon';
import { tileGroup } from '@/ui-kit/tools/tileGroup';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { documentsL10n } from './documentTexts';

interface DocumentsActionsProps {
  displayActionBtn: boolean;
  /**
   * Without a link the tile stays away even if `displayActionBtn` is true.
   */
  actionBtnLink?: string;
  actionBtnText: string;
  actionBtnIcon: ReactNode;
  actionBtnClassName?: string;
}

/** What stands beside the documents: where else to go, and the bank's answers to questions. */
export function DocumentsActions({
  displayActionBtn,
  actionBtnLink,
  actionBtnText,
  actionBtnIcon,
  actionBtnClassName,
}: DocumentsActionsProps) {
  // A company without this attribute gets no tile for questions.
  const faqUrl = getCompanyAttribute('accounts.edocs.faq.url');
  return (
    <div className={tileGroup}>
      {displayActionBtn && actionBtnLink && (
        <ActionTile to={actionBtnLink} title={actionBtnText} icon={actionBtnIcon} className={actionBtnClassName} />
      )}
      {faqUrl && <ActionTile to={faqUrl} title={documentsL10n.faqsBtn()} icon={<Icon icon={CircleHelp} />} />}
    </div>
  );
}
