/*
 * Connects an `InactivityWatch` to the warning dialog. The watch reports the seconds left through
 * `onWarning`, which opens the dialog with its countdown or, with undefined, closes it. Both
 * closing and confirming send a ping.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { ActionType, getSystemSetting } from '@/core/actions';
import type { RootState } from '@/core/global';
import { sessionTimeoutTexts } from '@/core/l10n';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { InactivityWatch } from './InactivityWatch';
import { SessionCountdown } from './SessionCountdown';

const DEFAULT_MINUTES = 15;

/** Warns an idle user, who can then keep the session. */
export default function SessionInactivityTimer() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  // Undefined means no warning. Zero still counts as one, hence the comparisons with undefined
  // below.
  const [secondsLeft, setSecondsLeft] = useState<number>();
  // Created once per mounting, so a later change of the setting doesn't reach a running watch.
  const [watch] = useState(
    () =>
      new InactivityWatch({
        maxInactivityMinutes: Number(
          getSystemSetting(store.getState(), 'consumerAuthentication.session.inactivity.minutes', DEFAULT_MINUTES),
        ),
        userActive: () => dispatch({ type: ActionType.USER_ACTIVE }),
        onWarning: setSecondsLeft,
      }),
  );
  // What `start` returns serves as the effect's cleanup.
  useEffect(() => watch.start(), [watch]);

  // `onConfirm` gets `sendPing` itself, so it must work without being called on `watch`, and the
  // dialog receives what it returns.
  return (
    <ConfirmModal
      isOpen={secondsLeft !== undefined}
      comesFirst
      onClose={() => void watch.sendPing()}
      title={sessionTimeoutTexts.warningTitle()}
      describedBy="session-countdown"
      confirmText={sessionTimeoutTexts.warningCancel()}
      onConfirm={watch.sendPing}
    >
      {secondsLeft !== undefined && <SessionCountdown seconds={secondsLeft} />}
    </ConfirmModal>
  );
}
