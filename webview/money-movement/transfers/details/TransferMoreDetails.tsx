/*
 * Shows a transfer's further facts behind a button that opens and closes them, with its disclosure
 * text underneath. The facts are the transfer's attributes, its memo and its note, in that order.
 * Those without a value drop out, and when none is left the button goes too. The disclosure shows
 * whether or not there are facts, open or closed.
 */
import { ChevronDown, ChevronUp } from 'lucide-react';
import { useId, useState } from 'react';
import type { ScheduledTransfer } from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { getTransferDetailAttributes } from '../../model/transferDisplay';
import { splitMemoLines } from '../../model/wireMemo';
import { transferDetailL10n as texts } from '../../texts/transferDetailTexts';
import { FactList, type Fact } from './TransferAttributes';

const memoNames = [texts.memo1, texts.memo2, texts.memo3, texts.memo4];

/**
 * A Fedwire memo is split, and each line is named by its position: the line at index 1 gets
 * `memo2`. Beyond the fourth, `memoNames[line]` is undefined and the plain memo name steps in.
 * Other methods give a single fact whose value may be missing, which the caller filters out.
 */
function memoOf({ memo, method }: ScheduledTransfer): Fact[] {
  if (method !== TransferMethod.Fedwire) return [{ name: texts.memo, value: memo }];
  return splitMemoLines(memo, method).map((value, line) => ({ name: memoNames[line] ?? texts.memo, value }));
}

export function TransferMoreDetails({ transfer }: { transfer: ScheduledTransfer }) {
  const id = useId();
  const [isOpen, setOpen] = useState(false);
  const { note, details } = transfer;
  const entries: Fact[] = [
    ...getTransferDetailAttributes(transfer),
    ...memoOf(transfer),
    { name: texts.note, value: note },
  ].filter(({ value }) => Boolean(value));
  const disclosure = details?.find(({ name }) => name === 'disclosureText')?.value;

  return (
    <>
      {entries.length > 0 && (
        <div className="transfer-more-details">
          <TextButton
            color="callToAction"
            className={flushWords}
            aria-expanded={isOpen}
            aria-controls={id}
            onClick={() => setOpen(!isOpen)}
          >
            {isOpen ? texts.showLessBtn : texts.showMoreBtn}
            {isOpen ? <ChevronUp size="1.25rem" aria-hidden /> : <ChevronDown size="1.25rem" aria-hidden />}
          </TextButton>
          <Collapse id={id} isOpen={isOpen} unmountOnClose>
            <FactList facts={entries} />
          </Collapse>
        </div>
      )}
      {disclosure && <HtmlL10n tag="div" className="transfer-disclosure mt-3" l10n={disclosure} />}
    </>
  );
}
