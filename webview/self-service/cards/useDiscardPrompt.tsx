import { useState } from 'react';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';

export interface DiscardTexts {
  title: string;
  text: string;
  cancelText: string;
  confirmText: string;
}

/** Asks before edits are thrown away: `ask` gets what is to happen once the customer agrees. */
export function useDiscardPrompt(texts: DiscardTexts) {
  const [agreed, setAgreed] = useState<() => void>();
  const dismiss = () => setAgreed(undefined);
  const prompt = (
    <ConfirmModal
      {...texts}
      isOpen={Boolean(agreed)}
      onClose={dismiss}
      comesFirst
      onConfirm={() => {
        dismiss();
        agreed?.();
      }}
    />
  );
  return { ask: (whenAgreed: () => void) => setAgreed(() => whenAgreed), prompt };
}
