import { useState } from 'react';
import { velto } from '@/core/global';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { QuestionModal, type QuestionTexts } from './QuestionModal';

interface Props {
  label: string;
  /** What is deleted, for those who don't see the row. */
  name: string;
  className?: string;
  texts: QuestionTexts;
  successMessage: string;
  onDelete: () => Promise<unknown>;
}

/** Asks before it deletes, and tells how that went. */
export function DeleteButton({ label, name, className, texts, successMessage, onDelete }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const confirm = async () => {
    try {
      await onDelete();
      velto.NotificationService?.success(successMessage);
    } catch (failure) {
      velto.NotificationService?.error(failure as Error);
    }
    setIsAsking(false);
  };
  return (
    <>
      <TextButton className={className} aria-label={`${label} ${name}`} onClick={() => setIsAsking(true)}>
        {label}
      </TextButton>
      <QuestionModal isOpen={isAsking} onClose={() => setIsAsking(false)} texts={texts} onConfirm={confirm} />
    </>
  );
}
