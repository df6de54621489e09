import { useState } from 'react';
import { mayHaveActed } from '@/core/rest';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { destroyNotifications, notifyError, notifySuccess, ToastType } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { tellCardChange } from './cardChanges';
import { cardControlsTexts } from './cardControlsTexts';

interface CardSwitchOptions {
  isOn: boolean;
  /** That tells so. What another one says counts, whatever was pressed before. */
  record: unknown;
  /** Resolves with the state that holds afterwards. */
  save(isOn: boolean): Promise<boolean>;
  successText(isOn: boolean): string;
  /** Stands above the reason. */
  errorTitle?(isOn: boolean): string;
}

/** A switch of a card moves only when the bank has agreed, and takes no second press before. */
export function useCardSwitch({ isOn: told, record, save, successText, errorTitle }: CardSwitchOptions) {
  const [isOn, setOn] = useState(told);
  const [known, setKnown] = useState(record);
  if (known !== record) {
    setKnown(record);
    setOn(told);
  }
  const [isRunning, run] = useSingleRun();
  const isShown = useIsShown();
  const change = () =>
    run(async () => {
      // What was told of the switch before would contradict what comes of this press.
      destroyNotifications([ToastType.Success, ToastType.Error]);
      let isNow: boolean;
      try {
        isNow = await save(!isOn);
        setOn(isNow);
      } catch (error) {
        notifyFailedWrite(error, { title: errorTitle?.(!isOn), place: cardControlsTexts.place });
        // Only the bank knows the state now.
        if (mayHaveActed(error)) tellCardChange();
        return;
      }
      // Whoever left and came back has read the cards before the change.
      if (!isShown()) tellCardChange();
      // The bank may agree, and leave the card as it was.
      if (isNow === isOn) notifyError({ title: errorTitle?.(!isOn) });
      else notifySuccess({ message: successText(!isOn) });
    });
  return { isOn, isRunning, change };
}
