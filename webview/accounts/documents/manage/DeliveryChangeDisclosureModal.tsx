import { LegalTerms, useLegalTerms, type DisclosureService } from '@/consent/public';
import { useIsFormSubmitting } from '@/ui-kit/forms/formState';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { documentsL10n } from '../documentTexts';
import { getDocumentRouteSegment, type DocumentType } from '../documentTypes';

interface DeliveryChangeDisclosureModalProps {
  services: readonly DisclosureService[];
  type: DocumentType;
  /** What waits for the customer's acceptance. */
  save(): Promise<unknown>;
  onClose(): void;
}

function TermsModal({ services, type, save, onClose }: DeliveryChangeDisclosureModalProps) {
  const { title, continueBtn, cancelBtn } = documentsL10n.estatements.manage.disclosure;
  const terms = useLegalTerms(services);
  return (
    <ConfirmModal
      isOpen={Boolean(terms.disclosures ?? terms.error)}
      title={title()}
      confirmText={continueBtn()}
      confirmDisabled={!terms.isReadable}
      cancelText={cancelBtn()}
      onClose={onClose}
      onConfirm={async () => {
        if (!terms.accept()) return;
        await save();
        onClose();
      }}
    >
      <LegalTerms
        terms={terms}
        showDisclosureText={documentsL10n[getDocumentRouteSegment(type)].manage.viewDisclosures()}
        displayInline
      />
    </ConfirmModal>
  );
}

/**
 * Stands inside the form. The button that was pressed is busy until the form is free again;
 * a dialog opened before that could not give it the focus back.
 */
export const DeliveryChangeDisclosureModal = (props: DeliveryChangeDisclosureModalProps) =>
  useIsFormSubmitting() ? null : <TermsModal {...props} />;
