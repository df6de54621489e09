/*
 * Ends the wizard: it tells the customer that it worked, shows the summary once more and offers
 * the ways on. On arrival the heading takes focus, an event is dispatched and the paying account
 * is remembered for the recipient; the buttons then leave through cancel or done. The offer to
 * keep a wire as a template follows below the buttons.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { CircleCheck } from 'lucide-react';
import { TransferStatus } from '@/api/money-movement-values';
import { isMobileApp, requestNative } from '@/core/bridge';
import { eventService } from '@/core/events';
import { Button } from '@/ui-kit/buttons/Button';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { CardBody } from '@/ui-kit/layout/CardBody';
import { cx, makeStyles, quietFocus, useAppTheme } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { keepPayingAccountId } from '../../../services/preferredAccounts';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import { transfersL10n } from '../../../texts/transferListTexts';
import { useTransferWizard } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { TransferReviewSummary } from '../summary/TransferReviewSummary';
import { CreateWireTemplateFromTransfer } from './CreateWireTemplateFromTransfer';
import { WizardActions } from './WizardActions';

/**
 * Scrolling to the heading stops short of the strip that is covered at the top: without
 * --covered-top the margin is 4.5rem + 1rem = 5.5rem.
 */
const useStyles = makeStyles({
  heading: { scrollMarginTop: 'calc(var(--covered-top, 4.5rem) + 1rem)' },
});

export function ConfirmationHeading({ text }: { text: string }) {
  const { palette } = useAppTheme();
  const classes = useStyles();
  const { isUnapproved } = useTransferWizard().data;
  const ref = useRef<HTMLDivElement>(null);
  // Whoever has scrolled down to the button reads, or hears, first that it worked.
  useEffect(() => {
    // Focus must not scroll by itself, since the next call does that: with 'nearest' a heading in
    // full view stays where it is. The div can take focus because of its tabIndex of -1.
    ref.current?.focus({ preventScroll: true });
    // Newer browsers answer with a promise, which an effect must not hand on.
    ref.current?.scrollIntoView({ block: 'nearest' });
  }, []);
  return (
    <div ref={ref} role="status" tabIndex={-1} className={cx('text-center mb-4', quietFocus, classes.heading)}>
      <CircleCheck size="3rem" color={palette.callToAction.main} aria-hidden />
      <Heading tag="h3" mt={2}>{text}</Heading>
      {isUnapproved && <strong>{transfersL10n.status(TransferStatus.Unapproved)}</strong>}
    </div>
  );
}

export function TransferConfirmationStep() {
  const { data, cancel, done } = useTransferWizard();
  const texts = useTransferTexts();

  const { offeredSource } = data;
  const { id, source, destination } = data.transfer;

  // Runs after the layout effect below, and again when one of the three values changes.
  useEffect(() => eventService.dispatchEvent('transfer:confirmed'), [destination, source, offeredSource]);

  // The next payment to the same recipient begins with this account. A later effect could run in another profile already.
  useLayoutEffect(() => void keepPayingAccountId(destination, source, offeredSource), [destination, source, offeredSource]);

  // In the mobile app the native side is asked to close its modal as well; done follows without
  // waiting for the answer.
  const finish = () => {
    if (isMobileApp()) void requestNative('closeQuickActionsModal');
    done();
  };
  // An id means that an existing transfer was changed: the heading says so, and the restart button
  // is left out.
  return (
    <CardBody className="transfer-confirmation">
      <ConfirmationHeading text={id ? transferCreateL10n.changed : texts.heading} />
      {data.reviewed && <TransferReviewSummary reviewed={data.reviewed} />}
      <WizardActions>
        {!id && (
          <OutlinedButton className="restart-btn" onClick={() => cancel(true)}>
            {texts.restartBtn}
          </OutlinedButton>
        )}
        <Button color="callToAction" className="done-btn" onClick={finish}>
          {texts.doneBtn}
        </Button>
      </WizardActions>
      <CreateWireTemplateFromTransfer />
    </CardBody>
  );
}
