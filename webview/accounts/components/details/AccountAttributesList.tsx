/*
 * Lists an account's facts as pairs of name and value: first the product, then one date, then the
 * attributes in the order in which the caller passes them. Product and date are left out when the
 * account has none.
 */
import type { Account, AccountAttribute } from '@/api/accounts';
import { formatDisplayDate } from '@/ui-kit/format';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { mediaQueries } from '@/core/theme';
import { cx, styleClass } from '@/ui-kit/style';
import { accountDetailsTexts } from '../../accountTexts';

/**
 * The repeated & raises the weight of the selectors, so that gap, border and flex win over the
 * styles that the children bring along.
 */
const listClass = styleClass({
  display: 'flex',
  flexDirection: 'column',
  columnGap: '2.5rem',
  // Wide screens have them one after the other.
  [mediaQueries.md.min]: {
    'flexDirection': 'row',
    'flexWrap': 'wrap',
    '&&& > *': { gap: '0.5rem', border: 0 },
    '&& > * > :last-child': { flex: '0 1 auto' },
  },
});

/** "Interest rate" becomes "interest-rate". */
const toClassName = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/**
 * An attribute's name serves as its React key, so names must not repeat within the list.
 */
export function AccountAttributesList({ account, attributes }: { account: Account; attributes: AccountAttribute[] }) {
  const { accountProduct, balanceAsOfDate, lastSyncTime } = account;
  const date = balanceAsOfDate || lastSyncTime;
  // Has to test the same field as the line above, or a sync time could be labelled as the date of
  // the balance.
  const dateLabel = balanceAsOfDate ? accountDetailsTexts.balanceAsOfLabel() : accountDetailsTexts.lastUpdatedLabel();
  return (
    <div className={cx('account-attributes', listClass)}>
      {accountProduct && (
        <AttributeValue className="account-product" name={accountDetailsTexts.product()} value={accountProduct} />
      )}
      {date && <AttributeValue className="last-updated" name={dateLabel} value={formatDisplayDate(date)} />}
      {attributes.map(({ name, value }) => (
        <AttributeValue key={name} className={toClassName(name)} name={name} value={value} />
      ))}
    </div>
  );
}
