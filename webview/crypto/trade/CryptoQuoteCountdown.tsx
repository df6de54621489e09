import { useEffect, useRef, type MouseEvent } from 'react';
import { useIsSending } from '@/core/orders';
import { mediaQueries } from '@/core/theme';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { isTap, pressedAt } from '@/ui-kit/hooks/isTap';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { destroyNotifications, notifyError, ToastType } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { cryptoText } from '../cryptoText';
import { QUOTE_SECONDS, useCountdown } from './useCountdown';

interface CryptoQuoteCountdownProps {
  submitLabel: string;
  /** Rejects when the trade was refused: another try needs another price. */
  submit: () => Promise<unknown>;
  requestNewQuote: () => Promise<unknown>;
  /** The id of what is traded. The button takes the focus: whoever can't see the screen hears first what it does. */
  describedBy?: string;
}

const useStyles = makeStyles(({ palette }) => ({
  box: { display: 'grid', justifyItems: 'center', gap: '0.75rem', margin: '1rem 0' },
  bar: { width: '100%', height: 8, borderRadius: 4, backgroundColor: palette.grey.light, overflow: 'hidden' },
  level: { height: '100%', transition: 'width 300ms', '@media (prefers-reduced-motion: reduce)': { transition: 'none' } },
  button: { width: '100%', [mediaQueries.md.min]: { width: '50%' } },
}));

const colorOf = (seconds: number) => (seconds === 0 ? '#b3261e' : seconds <= 10 ? '#d99a00' : '#2e7d32');

/** Spoken at these moments only: a voice that counts every second hides everything else. */
const announced = [5, 10, 20];

/** Milliseconds in which nobody has read a price. */
const REACTION_TIME = 500;

/** The trade's own button, for as long as its price holds; then the way to a new price. */
export function CryptoQuoteCountdown(props: CryptoQuoteCountdownProps) {
  const { submitLabel, submit, requestNewQuote, describedBy } = props;
  const classes = useStyles();
  const isSending = useIsSending();
  const { seconds, isValid, expire, restart } = useCountdown(isSending);
  const button = useRef<HTMLButtonElement>(null);
  const isExpired = seconds === 0;
  const appearedAt = useRef(0);
  useEffect(() => {
    button.current?.focus({ preventScroll: true });
    appearedAt.current = performance.now();
  }, [isExpired]);

  const trade = async (event: MouseEvent) => {
    // The second of two quick presses was meant for the button that stood here before. Keys and taps may not be counted.
    const isCounted = event.detail > 0 && !isTap(event);
    const isMeant = isCounted ? event.detail === 1 : pressedAt(event) - appearedAt.current > REACTION_TIME;
    if (!isMeant || !isValid()) return;
    // The refusal of the last try would stand beside the receipt.
    destroyNotifications(ToastType.Error);
    try {
      await submit();
    } catch (failure) {
      expire();
      notifyError({ message: failure });
    }
  };
  const renew = async () => {
    destroyNotifications(ToastType.Error);
    try {
      await requestNewQuote();
      restart();
    } catch (failure) {
      notifyError({ message: failure });
    }
  };

  const mark = isSending ? undefined : announced.find((moment) => seconds <= moment);
  return (
    <div className={classes.box}>
      <div className={classes.bar} aria-hidden>
        <div
          className={classes.level}
          style={{ width: `${((seconds || QUOTE_SECONDS) / QUOTE_SECONDS) * 100}%`, backgroundColor: colorOf(seconds) }}
        />
      </div>
      {isExpired ? (
        <Text aria-live="assertive">{cryptoText('drawerReviewQuoteExpiredText')}</Text>
      ) : (
        <div>
          <Text>{cryptoText('drawerReviewQuoteValidForText')}</Text>{' '}
          <Text role="timer" weight="bold">
            {cryptoText('drawerReviewQuoteTimeLabel', { seconds, count: seconds })}
          </Text>
          <VisuallyHiddenText aria-live="assertive">
            {mark && cryptoText('drawerReviewQuoteTimeAnnounceLabel', { seconds: mark })}
          </VisuallyHiddenText>
        </div>
      )}
      <AsyncButton
        ref={button}
        color="callToAction"
        className={classes.button}
        isLoading={isSending}
        aria-describedby={isExpired ? undefined : describedBy}
        onClick={isExpired ? renew : trade}
      >
        {isExpired ? cryptoText('drawerReviewRequestNewQuoteButtonLabel') : submitLabel}
      </AsyncButton>
    </div>
  );
}
