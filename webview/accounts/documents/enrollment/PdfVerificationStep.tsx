/*
 * Has the customer open a test PDF and type in the code that stands there before the enrolment
 * goes on. The code is kept in the form's values and handed to onNext as it was typed. The
 * enrolment form takes such a code as a prop and sends it along with the preferences.
 */
import { DisclosureService, DisclosureView } from '@/consent/public';
import { openExternalUrl } from '@/core/browser';
import { formatApiUrl } from '@/core/rest';
import { Button } from '@/ui-kit/buttons/Button';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { tellIfBlocked } from '@/ui-kit/notifications/tellIfBlocked';
import { Text } from '@/ui-kit/text/Text';
import { documentsL10n } from '../documentTexts';
import type { EdocRouteType } from '../documentTypes';
import { EnrollmentCard } from './EnrollmentCard';

/**
 * Statements and going paperless share one disclosure, so a change to that choice for one of them
 * has to be made on its own line.
 */
const pdfVerificationService: Record<EdocRouteType, DisclosureService> = {
  'estatements': DisclosureService.ACCTS_ESTATEMENT_PDF_VERIFICATION,
  'go-paperless': DisclosureService.ACCTS_ESTATEMENT_PDF_VERIFICATION,
  'notices': DisclosureService.ACCTS_NOTICES_PDF_VERIFICATION,
  'tax': DisclosureService.TAX_DOCUMENTS_PDF_VERIFICATION,
};

interface PdfVerificationStepProps {
  type: EdocRouteType;
  /**
   * While this is empty the button that opens the file is disabled.
   */
  pdfUrl: string;
  onNext(code: string): void;
  /** Without it there is no way back to show. */
  onBack?(): void;
}

/** The customer shows that PDF files can be opened, by typing what stands in one. */
export function PdfVerificationStep({ type, pdfUrl, onNext, onBack }: PdfVerificationStepProps) {
  const texts = documentsL10n.enrollment.code;
  // The next button is free as soon as the code holds one character; the field takes at most 30.
  // The texts of this step are the same for each type, while the card and the disclosure follow
  // the type.
  return (
    <EnrollmentCard type={type}>
      <FormContainer initialValues={{ code: '' }} onSubmit={({ code }) => onNext(code)}>
        {({ values }) => (
          <Form name="enrollment-pdf-form">
            <Text as="p">{texts.formText()}</Text>
            <div className="row mt-3">
              <div className="col-12 col-md-6 mb-3">
                <Button
                  block
                  color="primary"
                  aria-label={texts.getCodeBtnLabel()}
                  disabled={!pdfUrl}
                  onClick={() => {
                    // Opened directly in the click handler, with nothing awaited before it:
                    // browsers tend to block windows that do not follow straight from a press. The
                    // outcome goes to tellIfBlocked.
                    tellIfBlocked(openExternalUrl(formatApiUrl(pdfUrl, false)));
                  }}
                >
                  {texts.getCodeBtn()}
                </Button>
              </div>
              <div className="col-12 col-md-6">
                <TextField name="code" placeholder={texts.enterCodeText()} maxLength={30} autoComplete="off" />
              </div>
            </div>
            <DisclosureView service={pdfVerificationService[type]} />
            <FormActions
              submitLabel={texts.nextBtn()}
              cancelLabel={texts.cancelBtn()}
              onCancel={onBack}
              isSubmitDisabled={!values.code}
            />
          </Form>
        )}
      </FormContainer>
    </EnrollmentCard>
  );
}
