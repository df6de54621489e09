/*
 * Shows the minutes and seconds left, counted down to a fixed moment.
 */
import { useEffect, useState } from 'react';
import { sessionTimeoutTexts } from '@/core/l10n';
import { Text } from '@/ui-kit/text/Text';

export function SessionCountdown({ seconds }: { seconds: number }) {
  // Measured against the clock, so late ticks don't add up. A later change of `seconds` has no
  // effect.
  const [end] = useState(() => Date.now() + seconds * 1000);
  const [remaining, setRemaining] = useState(seconds);

  useEffect(() => {
    // Rounding absorbs a tick's delay: 118.996 seconds still show as 119.
    const timer = setInterval(() => setRemaining(Math.max(0, Math.round((end - Date.now()) / 1000))), 1000);
    return () => clearInterval(timer);
  }, [end]);

  return (
    <Text id="session-countdown" role="timer" className="session-timer text-center d-block">
      {sessionTimeoutTexts.warningBody(Math.floor(remaining / 60), remaining % 60)}
    </Text>
  );
}
