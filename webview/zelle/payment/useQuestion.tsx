/*
 * Turns a yes-or-no dialog into a promise that calling code can await. Asking stores the texts and
 * a resolver in state, which opens the dialog, and either button settles the promise. The caller
 * must render the returned element, or the promise stays pending until unmount.
 */
import { useEffect, useState } from 'react';
import type { L10nText } from '@/core/l10n';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { say } from '../texts/zelleText';

interface Question {
  texts: Record<'title' | 'body' | 'confirm' | 'cancel', L10nText>;
  params?: Record<string, string>;
}

/** A yes or no that something waits for. Whoever leaves the screen has said no. */
export function useQuestion() {
  const [asked, setAsked] = useState<Question>();
  const [answer, setAnswer] = useState<(isAgreed: boolean) => void>();
  // This cleanup also runs after a normal answer, once the state turns undefined. Its late false
  // changes nothing, because the first resolve was queued earlier and a promise settles only once.
  useEffect(() => () => answer?.(false), [answer]);

  const ask = (texts: Question['texts'], params?: Question['params']) =>
    new Promise<boolean>((resolve) => {
      setAsked({ texts, params });
      // A state setter calls a function it is given, so the callback is wrapped in another one to
      // be stored instead of run.
      setAnswer(() => (isAgreed: boolean) => {
        setAnswer(undefined);
        // What comes next, perhaps another question, finds this one closed.
        setTimeout(() => resolve(isAgreed));
      });
    });
  const read = (name: keyof Question['texts']) => (asked ? say(asked.texts[name], asked.params) : '');
  const question = (
    <ConfirmModal
      isOpen={Boolean(answer)}
      title={read('title')}
      text={read('body')}
      confirmText={read('confirm')}
      cancelText={read('cancel')}
      onConfirm={() => answer?.(true)}
      onClose={() => answer?.(false)}
    />
  );
  return { ask, question };
}
