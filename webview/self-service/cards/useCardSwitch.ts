import { useState } from 'react';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { cardControlsTexts } from './cardControlsTexts';

interface CardSwitchOptions {
  isOn: boolean;
  /** That tells so. What another one says counts, whatever was pressed before. */
  record?: unknown;
  /** Resolves with the state that holds afterwards. */
  save(isOn: boolean): Promise<boolean>;
  successText(isOn: boolean): string;
  /** Stands above the reason. */
  errorTitle?(isOn: boolean): string;
  /** The answer got lost: only the bank knows the state now. */
  onUnknown?(): unknown;
}

/** A switch of a card moves only when the bank has agreed, and takes no second press before. */
export function useCardSwitch({ isOn: told, record, save, successText, errorTitle, onUnknown }: CardSwitchOptions) {
  const [isOn, setOn] = useState(told);
  const [known, setKnown] = useState(record);
  if (known !== record) {
    setKnown(record);
    setOn(told);
  }
  const [isRunning, run] = useSingleRun();
  const change = () =>
    run(async () => {
      try {
        setOn(await save(!isOn));
      } catch (error) {
        notifyError({ title: errorTitle?.(!isOn), message: writeFailureMessage(error, cardControlsTexts.place) });
        if (mayHaveActed(error)) void onUnknown?.();
        return;
      }
      notifySuccess({ message: successText(!isOn) });
    });
  return { isOn, isRunning, change };
}
