/*
 * Shows the outcome of a company search as a count and a grid of clickable cards, and hands the
 * clicked merchant to the caller whole.
 */
import type { Merchant } from '@/api/money-movement';
import { StaticAddress } from '@/ui-kit/forms/StaticAddress';
import { Card } from '@/ui-kit/layout/Card';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { payeeSearchL10n as texts } from '../../texts/payeeSearchTexts';
import { FieldCell, FieldGrid } from '../forms/FieldGrid';

const useStyles = makeStyles(({ palette }) => ({ result: { border: `1px solid ${palette.grey.light}` } }));

interface PayeeSearchResultsProps {
  /** None before the first search. */
  results?: readonly Merchant[];
  /**
   * Gets the same object that the search returned, with its ids and address where it has them.
   */
  resultClick: (result: Merchant) => void;
}

/**
 * Undefined results leave the status area empty, while an empty list shows the text for no
 * results. Cards are keyed by billerId, or merchantId where that is null or undefined, and last by
 * name, so two merchants without ids need different names.
 */
export function PayeeSearchResults({ results, resultClick }: PayeeSearchResultsProps) {
  const classes = useStyles();
  return (
    <div className="payee-search-results">
      {/* It stands there before its text does, and without the companies: so the number is read out, and nothing else. */}
      <div role="status">
        {results && (
          <Text tag="p" weight="bold" mb={3}>
            {results.length ? `${texts.results} ${texts.counter(results.length)}` : texts.noResults}
          </Text>
        )}
      </div>
      <FieldGrid>
        {results?.map((result) => (
          <FieldCell key={result.billerId ?? result.merchantId ?? result.name} weight={2}>
            <Card className={cx('mb-3', classes.result)} onClick={() => resultClick(result)}>
              <Text weight="bold">{result.name}</Text>
              {result.address && <StaticAddress address={result.address} className="mb-0" />}
            </Card>
          </FieldCell>
        ))}
      </FieldGrid>
    </div>
  );
}
