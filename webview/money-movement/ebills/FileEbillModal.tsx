/*
 * Collects a reason and an optional note, sends them through the caller's fileEbill, and tells the
 * rest of the app that money data changed. The form does the sending and reports the outcome
 * through onFiled or onFailed; the modal keeps that outcome in a ref. An unclear failure is
 * announced only when the window closes, so the form stays open for another try.
 */
import { useRef } from 'react';
import type { EBillFiling } from '@/api/money-movement';
import { EBillFileReason } from '@/api/money-movement-values';
import { tellMoneyChange } from '@/core/orders';
import { writeFailureMessage } from '@/core/rest';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextAreaField } from '@/ui-kit/forms/TextAreaField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { schema } from '@/ui-kit/validation';
import { Modal } from '@/ui-kit/widgets/Modal';
import { ebillPanelL10n } from '../texts/ebillTexts';

const { file: texts } = ebillPanelL10n;

interface FilingValues {
  reason: EBillFileReason | '';
  note: string;
}

/**
 * NoneSpecified is not offered. An untouched select holds '' instead, which the schema refuses
 * with reasonRequired.
 */
const reasons = Object.values(EBillFileReason).filter((reason) => reason !== EBillFileReason.NoneSpecified);

const fileEbillSchema = schema.object({
  reason: schema.string().required(texts.reasonRequired),
  note: schema.string().textFieldPattern(),
});

interface FileEbillModalProps {
  isOpen: boolean;
  onClose(): void;
  fileEbill(filing: EBillFiling): Promise<unknown>;
}

interface FileEbillFormProps extends Omit<FileEbillModalProps, 'isOpen'> {
  /** It is done, or may be: the bank knows more than the page after a lost answer, and of a bill paid on another device. */
  onFiled(): void;
  onFailed(): void;
}

function FileEbillForm({ onClose, fileEbill, onFiled, onFailed }: FileEbillFormProps) {
  const isShown = useIsShown();
  const save = async ({ reason, note }: FilingValues) => {
    try {
      // The cast only removes '' from the type; the required rule stops an empty reason before
      // this call.
      await fileEbill({ reason: reason as EBillFileReason, note });
    } catch (error) {
      // Runs whether or not the window is still open, so a late failure is not lost.
      notifyError({ message: writeFailureMessage(error, texts.place) });
      // Whoever still has the question open may try again first.
      if (isShown()) onFailed();
      else onFiled();
      return;
    }
    // Must come before onClose: it clears the unclear mark, so that closing does not announce the
    // same change again. After one failed try and one good one, tellMoneyChange runs once, not
    // twice.
    onFiled();
    if (isShown()) onClose();
    notifySuccess({ message: texts.success });
  };
  return (
    <FormContainer<FilingValues> initialValues={{ reason: '', note: '' }} validationSchema={fileEbillSchema} onSubmit={save}>
      <Form>
        <TypedGuard />
        <SelectField
          required
          name="reason"
          label={texts.reasonLabel}
          placeholder={texts.reasonPlaceholder}
          options={reasons}
          optionLabel={texts.reason}
        />
        <TextAreaField name="note" label={texts.noteLabel} maxLength={200} />
        <ModalFormActions confirmText={texts.submitBtn} cancelText={texts.cancelBtn} onCancel={onClose} />
      </Form>
    </FormContainer>
  );
}

/** Asks how a bill was settled outside the bank. After a failure it stays as it was filled in. */
export function FileEbillModal({ isOpen, onClose, fileEbill }: FileEbillModalProps) {
  // True after a failure that was met with the window open. It is a ref because nothing drawn
  // depends on it, and close must read the value of this moment rather than that of an earlier
  // render.
  const isUnclear = useRef(false);
  const close = () => {
    onClose();
    if (isUnclear.current) tellMoneyChange();
    isUnclear.current = false;
  };
  const done = () => {
    isUnclear.current = false;
    tellMoneyChange();
  };
  return (
    <Modal isOpen={isOpen} title={texts.title} className="show-file-ebill-modal" onClose={close}>
      <FileEbillForm onClose={close} fileEbill={fileEbill} onFiled={done} onFailed={() => (isUnclear.current = true)} />
    </Modal>
  );
}
