import { useEffect, useEffectEvent } from 'react';
import { useLocation } from '@/core/router';
import { notifySuccess } from '@/ui-kit/notifications';
import { updateRecipientTexts } from '../texts/updateRecipientTexts';
import { say } from '../texts/zelleText';

/** Tells on entry that somebody was given another name on the way here. */
export function useUpdatedRecipientNotice(): void {
  const { state } = useLocation<{ updatedRecipient?: unknown } | undefined>();
  const tell = useEffectEvent(() => {
    if (state?.updatedRecipient) notifySuccess({ message: say(updateRecipientTexts.recipientUpdated) });
  });
  useEffect(() => tell(), []);
}
