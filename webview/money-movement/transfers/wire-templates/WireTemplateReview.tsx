import { useRef, useState } from 'react';
import type { WireTemplate } from '@/api/money-movement';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { addWireTemplate, fetchWireTemplates, updateWireTemplate } from '../../services/wireTemplateServices';
import { wireTemplateTexts as texts } from '../../texts/wireTemplateTexts';
import { describeMaxAmount, MEMO_FIELDS, type WireTemplateValues } from './wireTemplate';

async function isKept({ name, sourceAccount, endpoint }: WireTemplate): Promise<boolean> {
  const { wireTemplates } = await fetchWireTemplates();
  return wireTemplates.some(
    (one) => one.name === name && one.sourceAccount?.id === sourceAccount?.id && one.endpoint?.id === endpoint?.id,
  );
}

interface WireTemplateReviewProps {
  template: WireTemplateValues;
  onSaved(isHere: boolean): void;
  onCancel(): void;
}

export function WireTemplateReview({ template, onSaved, onCancel }: WireTemplateReviewProps) {
  const { id, name = '', links } = template;
  // The drawer takes a moment to go: nothing is saved a second time in it.
  const [isSaved, setSaved] = useState(false);
  // The bank may have made the template all the same: before it is asked for a second one, we look.
  const isAnswerLost = useRef(false);

  const isShown = useIsShown();
  useTypedGuard(!isSaved);

  const save = async () => {
    const payload = { ...template, maxAmount: Number(template.maxAmount ?? 0) };
    try {
      if (id && links?.update) await updateWireTemplate(links.update, payload);
      else if (!(isAnswerLost.current && (await isKept(payload)))) await addWireTemplate(payload);
    } catch (error) {
      isAnswerLost.current ||= mayHaveActed(error);
      notifyError({ message: writeFailureMessage(error, texts.saveLost()) });
      return;
    }
    setSaved(true);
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
