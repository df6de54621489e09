/*
 * Chooses which page of a batch a phone shows, from the section in the address and the state of
 * the payment. The checks run in a fixed order: a batch being sent or ready for review comes
 * first, then results, then the choice of payees, and what remains is the form or a redirect.
 * Pages change by pushing an address, so the section comes back as a prop and the choice is made
 * anew. The form and the review work on the selected payments only, the results on the whole
 * batch.
 */
import { eventService } from '@/core/events';
import { Redirect, useHistory } from '@/core/router';
import { Button } from '@/ui-kit/buttons/Button';
import { Card } from '@/ui-kit/layout/Card';
import { CardBody } from '@/ui-kit/layout/CardBody';
import { Heading } from '@/ui-kit/text/Heading';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { worksheetTemplateL10n } from '../../texts/worksheetTemplateTexts';
import { allowSubmit, getSelectedWorksheetItems, getCurrentWorksheetWithValidItems } from '../model/worksheetItems';
import type { WorksheetView } from '../model/worksheetView';
import { ActionBar } from '../page/ActionBar';
import { CollapsibleItems } from '../page/CollapsibleItems';
import { titleOfResult } from '../page/describeResult';
import { PayResultSummary } from '../page/PayResultSummary';
import type { WorksheetPayment } from '../page/usePayWorksheet';
import { worksheetPath, type WorksheetSection } from '../page/worksheetAddress';
import { WorksheetEditor } from '../page/WorksheetEditor';
import { toResult } from '../pay/payWorksheet';
import { WorksheetTemplateActions } from '../templates/WorksheetTemplateActions';
import { WorksheetReviewPage } from './WorksheetReviewPage';
import { WorksheetSelectList } from './WorksheetSelectList';

interface PhonePagesProps {
  /** The batch that the address names. */
  id?: number;
  section: WorksheetSection;
  worksheet: WorksheetView;
  payment: WorksheetPayment;
}

/** Page by page: who is paid, how much, a last look, and what became of it. */
export function PhonePages({ id, section, worksheet, payment }: PhonePagesProps) {
  const history = useHistory();
  const goTo = (next?: WorksheetSection) => history.push(worksheetPath(id, next));
  // A narrowed copy for the form and the review. The list of payees and the results need the full
  // worksheet, or payees not yet picked would be missing there.
  const picked = { ...worksheet, items: getSelectedWorksheetItems(worksheet) };

  // Whatever the address says: nothing is edited while a batch is on its way.
  if (payment.sending || (section === 'review' && allowSubmit(picked))) {
    const goBack = () => {
      eventService.dispatchEvent('payMultiple:cancel');
      history.goUpTo(worksheetPath(id, 'form'));
    };
    // While sending, the batch on its way is shown, not what the store holds by now. Before that,
    // only the valid ones of the picked payments go to the review.
    return <WorksheetReviewPage worksheet={payment.sending ?? getCurrentWorksheetWithValidItems(picked)} payment={payment} onBack={goBack} />;
  }
  if (section === 'results') {
    // Worked out from the batch itself, so this page needs no memory of the payment that led here.
    // A single refused payment is enough for "linesRefused" and the button back to the form.
    const result = toResult(worksheet);
    return (
      <Card noGutters className="worksheet-result">
        <CardBody>
          <Heading tag="h2" size="h3" className="mb-2">
            {titleOfResult(result)}
          </Heading>
          <PayResultSummary result={result} />
        </CardBody>
        {result.state === 'linesRefused' && (
          <ActionBar>
            <Button color="callToAction" onClick={() => goTo('form')}>
              {payMultipleL10n.pay.editBtn}
            </Button>
          </ActionBar>
        )}
      </Card>
    );
  }
  // Payees are picked only for a batch without an id. With one, this section falls through to the
  // redirect to the form.
  if (section === 'select' && id === undefined) {
    return (
      <WorksheetSelectList worksheet={worksheet}>
        <ActionBar>
          <Button color="callToAction" disabled={!picked.items.length} onClick={() => goTo('form')}>
            {payMultipleL10n.nextBtn}
          </Button>
        </ActionBar>
      </WorksheetSelectList>
    );
  }
  // Has to come after the list of payees, which must show with nothing picked; the form and a
  // review would have nothing to work on.
  if (!picked.items.length) return <Redirect to={worksheetPath(undefined)} up />;
  // Also catches a review that may not be submitted, for example one opened by its address while a
  // line is incomplete.
  if (section !== 'form') return <Redirect to={worksheetPath(id, 'form')} />;
  return (
    <>
      {worksheet.template && (
        <CollapsibleItems title={worksheetTemplateL10n.toggleBtn} startsClosed>
          <Card className="mb-3">
            <WorksheetTemplateActions worksheet={picked} />
          </Card>
        </CollapsibleItems>
      )}
      <WorksheetEditor
        worksheet={picked}
        isPaying={payment.isPaying}
        onPay={async () => {
          // The review opens only if catchUp answers with a true value; otherwise the customer
          // stays on the form.
          if (await payment.catchUp()) goTo('review');
        }}
      />
    </>
  );
}
