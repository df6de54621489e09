import { useState } from 'react';
import { flushSync } from 'react-dom';
import type { WireTemplate } from '@/api/money-movement';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { sameId } from '@/ui-kit/forms/sameId';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { addWireTemplate, fetchWireTemplates, updateWireTemplate } from '../../services/wireTemplateServices';
import { wireTemplateTexts as texts } from '../../texts/wireTemplateTexts';
import { describeMaxAmount, MEMO_FIELDS, type WireTemplateValues } from './wireTemplate';

/** What the bank has made of a template, if it got there. */
async function findKept({ id, name, sourceAccount, endpoint }: WireTemplate): Promise<WireTemplate | undefined> {
  const { wireTemplates } = await fetchWireTemplates();
  return wireTemplates.find((one) =>
    id
      ? sameId(one.id, id)
      : one.name === name && one.sourceAccount?.id === sourceAccount?.id && one.endpoint?.id === endpoint?.id,
  );
}

interface WireTemplateReviewProps {
  template: WireTemplateValues;
  /** A new template whose answer got lost: before the bank is asked for a second one, we look for it. */
  unanswered: WireTemplate | undefined;
  onUnanswered(sent: WireTemplate): void;
  onSaved(isHere: boolean): void;
  onCancel(): void;
}

export function WireTemplateReview({ template, unanswered, onUnanswered, onSaved, onCancel }: WireTemplateReviewProps) {
  const { id, name = '' } = template;
  // The drawer takes a moment to go: nothing is saved a second time in it.
  const [isSaved, setSaved] = useState(false);
  const isShown = useIsShown();
  useTypedGuard(!isSaved);

  const save = async () => {
    const payload = { ...template, maxAmount: Number(template.maxAmount ?? 0) };
    let sent = unanswered;
    try {
      if (sent) sent = await findKept(sent);
      // Something may have been put right since the first try.
      const { id: keptId, links } = sent ?? template;
      if (links?.update) await updateWireTemplate(links.update, { ...payload, id: keptId, links });
      else if (!sent) await addWireTemplate(payload);
    } catch (error) {
      if (!id && mayHaveActed(error)) onUnanswered(sent ?? payload);
      notifyError({ message: writeFailureMessage(error, texts.saveLost()) });
      return;
    }
    // The way on asks whether something would be lost.
    flushSync(() => setSaved(true));
    onSaved(isShown());
    notifySuccess({ message: id ? texts.updated(name) : texts.created(name) });
  };

  const rows = [
    [texts.toLabel(), template.endpoint?.displayName],
    [texts.fromLabel(), template.sourceAccount?.displayName],
    [texts.maxAmount(), describeMaxAmount(template.maxAmount)],
    [texts.noteLabel(), template.note],
    ...MEMO_FIELDS.map((field, index) => [texts.memoLabel(index + 1), template[field]]),
  ];
  return (
    <div className="wire-template-review">
      <Text as="p" size="lg" weight="bold">
        {name}
      </Text>
      {rows.map(([label, value]) => (
        <AttributeValue key={label} name={label} value={value} />
      ))}
      <FormActions submitLabel={texts.save()} onSubmit={save} isSubmitting={isSaved} cancelLabel={texts.cancel()} onCancel={onCancel} />
    </div>
  );
}
