/*
 * Puts list, search and form pieces together in small working examples, with fixed data and local
 * state in place of a real area's. Each piece of state belongs to one exhibit: the selection to
 * the list, the filters to the search tags, the budget and the save counter to the form. Only the
 * Save button reaches out, through sendToBank; the rest stays in the browser.
 */
import { useState } from 'react';
import { formatCurrency } from '@/ui-kit/format';
import { AddressSkeleton } from '@/ui-kit/forms/AddressSkeleton';
import { MoneyInput } from '@/ui-kit/forms/MoneyInput';
import { StaticAddress } from '@/ui-kit/forms/StaticAddress';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { EllipsisText } from '@/ui-kit/lists/EllipsisText';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { InternalNavLink } from '@/ui-kit/lists/InternalNavLink';
import { SelectionProvider } from '@/ui-kit/lists/SelectionContext';
import { SummaryListItem } from '@/ui-kit/lists/SummaryListItem';
import { SearchActionButtons } from '@/ui-kit/search/SearchActionButtons';
import { SearchFilterTags } from '@/ui-kit/search/SearchFilterTags';
import { SummaryList } from '@/ui-kit/widgets/SummaryList';
import { Exhibit } from './Exhibit';
import { sendToBank } from './galleryData';

/**
 * Drawn in this order, without sorting. The dates fall in different years, which the year in the
 * date column tells apart.
 */
const payments = [
  { id: 'rent', date: '2026-03-01', to: 'Riverside Property Management of Greater Dayton and Montgomery County', amount: 1450 },
  { id: 'water', date: '2025-12-28', to: 'Miami Valley Water', amount: 61.18 },
];

/**
 * The postal code is nine bare digits, and any hyphen between the fifth and the sixth is left to
 * the component that shows it.
 */
const address = { line1: '1 Main Street', line2: 'Apartment 4', city: 'Dayton', state: 'OH', postalCode: '454021234' };

/**
 * Typed as an open record because tags are removed by key: the type inferred from the literal
 * would demand all three keys, and the object left after a removal would no longer fit.
 */
const allFilters: Record<string, string> = { term: 'rent for the apartment on Main Street in March', startDate: '2026-03-01', endDate: '2026-03-31' };

/**
 * Gives the same text whatever it is called with.
 */
const searchTexts = { searchTypeDisplayText: () => 'all details' };

/** The pieces that lists, searches and forms of all areas are put together from. */
export function ListExhibits() {
  // Holds payment ids, the same values that go to selectId, so the water payment starts out
  // chosen. The payments themselves are a constant, which is why the provider's setItems does
  // nothing.
  const [selected, updateSelected] = useState<(string | number)[]>(['water']);
  // Removing a tag copies the other keys into a new object, so allFilters is never changed: taking
  // out term leaves startDate and endDate. Clear can therefore put the full set back from the same
  // constant.
  const [filters, setFilters] = useState(allFilters);
  // The type leaves room for undefined, a field without an amount. Cancel sets 250 again with a
  // literal of its own, so change both numbers together.
  const [budget, setBudget] = useState<number | undefined>(250);
  // Goes up once the bank has answered, which the 'slow' mode delays by 2000 milliseconds. At 0
  // the status paragraph is empty but already in the page, since screen readers announce a change
  // in a live region more reliably than a region that has just appeared.
  const [sent, setSent] = useState(0);

  return (
    <div className="row">
      <div className="col-12 col-lg-7">
        <Exhibit title="A list to choose from">
          <SelectionProvider value={{ selected, updateSelected, items: payments, setItems: () => undefined }}>
            <SummaryList>
              {payments.map(({ id, date, to, amount }) => (
                <SummaryListItem
                  key={id}
                  selectId={id}
                  checkboxAriaLabel={`Select ${to}`}
                  leftText={<DateDisplay date={date} showYear />}
                  centerText={<EllipsisText>{to}</EllipsisText>}
                  rightText={formatCurrency(amount)}
                />
              ))}
            </SummaryList>
          </SelectionProvider>
        </Exhibit>
        <Exhibit title="What a search looks for">
          <SearchFilterTags
            className="mb-3"
            searchCriteria={filters}
            l10n={searchTexts}
            removeTag={(type) => setFilters(({ [type]: _removed, ...others }) => others)}
          />
          <SearchActionButtons cancelText="Clear" actionText="Search" clearOnClick={() => setFilters(allFilters)} />
        </Exhibit>
      </div>
      <div className="col-12 col-lg-5">
        <Exhibit title="Head and foot of a form">
          <FormHeader title="Your budget" subTitle="Groceries" subText="What you want to spend <b>each month</b>." />
          <MoneyInput aria-label="Budget" className="mb-3" value={budget} onUpdate={setBudget} maxLength={18} />
          <FormActions
            submitLabel="Save"
            onSubmit={() => sendToBank({ budget }, 'slow').then(() => setSent(sent + 1))}
            cancelLabel="Cancel"
            onCancel={() => setBudget(250)}
            showDivider
          />
          <p role="status">{sent > 0 && `Saved ${sent} times`}</p>
        </Exhibit>
        <Exhibit title="An address, and one on its way">
          <StaticAddress address={address} className="mb-3" />
          <AddressSkeleton />
        </Exhibit>
        <Exhibit title="A link that knows where you are">
          <InternalNavLink to="/accounts/overview">Accounts</InternalNavLink>
        </Exhibit>
      </div>
    </div>
  );
}
