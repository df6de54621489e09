/*
 * Shows the balance of the account whose id is in the route, in dollars and in coins, with the
 * time it was read for. `useMoneyAsync` fetches it and fetches again when a watcher changes or the
 * customer presses the card or its button. Once a request has settled, the resulting amount is
 * handed to the parent.
 */
import { RotateCw } from 'lucide-react';
import { useEffect, useEffectEvent } from 'react';
import { useParams } from '@/core/router';
import { formatCurrency } from '@/ui-kit/format';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { notifyError } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { InfoTooltip } from '@/ui-kit/overlays/InfoTooltip';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { WidgetHeader } from '@/ui-kit/widgets/WidgetHeader';
import { CryptoDateFormat, formatMoment } from './cryptoDates';
import { CryptoIcon } from './CryptoIcon';
import { getCurrentBalance } from './cryptoRequests';
import { cryptoText } from './cryptoText';
import { formatCoins } from './formatCoins';

interface CryptoAccountWidgetProps {
  /** Any change reads the balance again. */
  shouldRefetchBalance?: unknown;
  /** Gets what the holding is worth in dollars. */
  onFetchBalance?: (amount: number | undefined) => void;
}

/** With large text the lines take the whole width, below the icon. */
const header = styleClass({ flexWrap: 'wrap', columnGap: '0.75rem' });
/**
 * Starts from 8rem and grows; `minWidth: 0` lets it shrink below the width of its content. When
 * less than 8rem is left beside the icon, the wrapping header moves it to a row of its own.
 */
const lines = styleClass({ flex: '1 1 8rem', minWidth: 0 });
const line = styleClass({ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: '0 0.75rem' });

/** As large as the words, so that its lines wrap where theirs do. */
function CryptoAccountWidgetLoader() {
  // The label width doubles as the React key, so the two rows need different ones.
  return (
    <div className={lines}>
      {[
        ['7rem', '4.6rem'],
        ['7.4rem', '6.5rem'],
      ].map(([label, value]) => (
        <div key={label} className={line}>
          <ContentLoader height={12} width={label} margin="0.3rem 0" />
          <ContentLoader height={12} width={value} margin="0.3rem 0" />
        </div>
      ))}
    </div>
  );
}

/** What the customer holds, and what it is worth right now. */
export function CryptoAccountWidget({ shouldRefetchBalance, onFetchBalance }: CryptoAccountWidgetProps) {
  // A route without an id yields an empty string, so the request still gets a string.
  const { id = '' } = useParams();
  // The request closes over `id`, which is why `id` has to be among the watchers: otherwise a
  // change of account would not bring a new balance.
  const [balance, { isLoading, error }, reload] = useMoneyAsync(() => getCurrentBalance(id), {
    watchers: [id, shouldRefetchBalance],
    onError: (failure) => notifyError({ message: failure }),
  });
  const [, run] = useSingleRun();
  // Shared by the card and the button inside it. A click on the button can bubble up to the card
  // and call this twice, so both calls go through the same `run` instead of straight to `reload`.
  const refresh = () => run(reload);
  // After a failure the amount is undefined even if `balance` still holds an earlier answer, so
  // neither the display nor the parent takes an old sum for the current one.
  const amount = error === undefined ? balance?.physicalCurrency?.amount : undefined;
  // An effect event sees the latest callback and amount without being a dependency. A parent that
  // passes a new function at each render therefore causes no extra report.
  const report = useEffectEvent(() => onFetchBalance?.(amount));
  // Depending on `isLoading` as well as `amount` means that a refresh which brings the same sum is
  // reported again when it ends. A failed request reports undefined.
  useEffect(() => {
    if (!isLoading) report();
  }, [isLoading, amount]);

  return (
    // The button inside does the same for the keyboard.
    <WidgetCard className="crypto-account-widget" hoverable role={undefined} tabIndex={undefined} onClick={refresh}>
      <WidgetHeader icon={<CryptoIcon />} className={header}>
        {isLoading ? (
          <CryptoAccountWidgetLoader />
        ) : (
          <div className={lines}>
            <div className={line}>
              <Text weight="bold">
                {cryptoText('accountWidgetTitle')}{' '}
                <InfoTooltip
                  enableClick={false}
                  title={cryptoText('balanceTooltipTitle')}
                  text={cryptoText('balanceTooltipText')}
                />
              </Text>
              <Text weight="bold">{formatCurrency(amount)}</Text>
            </div>
            <div className={line}>
              <Text size="sm" color="grey.dark">
                {balance?.asOfTimestamp &&
                  `${cryptoText('accountWidgetTimestampLabel')} ${formatMoment(balance.asOfTimestamp, CryptoDateFormat.TimeZone)}`}
              </Text>
              <Text size="sm" color="grey.dark">
                {formatCoins(balance?.cryptoCurrency)}
              </Text>
            </div>
          </div>
        )}
        <IconButton text aria-label={cryptoText('balanceRefreshLabel')} disabled={isLoading} onClick={refresh}>
          <RotateCw size="1.25rem" aria-hidden />
        </IconButton>
      </WidgetHeader>
    </WidgetCard>
  );
}
