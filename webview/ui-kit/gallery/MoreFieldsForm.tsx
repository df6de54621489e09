/*
 * Shows composite fields and choices that can be turned down, mostly inside one form. Values of
 * the named fields are collected by FormContainer and go through send to the bank, with a toast
 * for either outcome. The city search and the month picker sit in the same form but keep their
 * values in local state, so they are not among the values sent.
 */
import { useState } from 'react';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { AddressFields } from '@/ui-kit/forms/AddressFields';
import { Autocomplete } from '@/ui-kit/forms/Autocomplete';
import { CountryField } from '@/ui-kit/forms/CountryField';
import { CountryFilter } from '@/ui-kit/forms/CountryFilter';
import { createAddressSchema } from '@/ui-kit/forms/createAddressSchema';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MonthPicker } from '@/ui-kit/forms/MonthPicker';
import { MultiselectCheckboxFieldset } from '@/ui-kit/forms/MultiselectCheckboxFieldset';
import { RuleTooltipField } from '@/ui-kit/forms/RuleTooltipField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { Exhibit } from './Exhibit';
import { accounts, cities, sendToBank } from './galleryData';

/**
 * The keys must match the names of the fields below. 'savings' and 'checking' are ids from
 * accounts: accounts holds a list of them for the checkboxes, guarded a single one for the select.
 */
const initialValues = {
  address: { line1: '', line2: '', city: '', state: '', postalCode: '' },
  country: '',
  accounts: ['savings'],
  userName: '',
  guarded: 'checking',
  loading: '',
};

/**
 * The keys are the parts of the address, with one exception: the first line goes by address here
 * and by line1 in the values.
 */
const labels = {
  address: 'Street',
  line2: 'Apartment, suite',
  city: 'City',
  state: 'State',
  postalCode: 'Postal code',
};

/**
 * Each rule is the source of a regular expression, so a backslash in it would need doubling.
 * 'ann7' meets both, 'anna' lacks the digit, and 'an7' is too short. The validation schema has no
 * entry for userName, so the schema does not hold the form back when a rule is broken.
 */
const rules = {
  title: 'A user name has',
  rules: [
    { rule: '^.{4,}$', text: 'at least 4 characters' },
    { rule: '[0-9]', text: 'a digit' },
  ],
};

/**
 * The promise is the verdict: rejected means refused, resolved means the change may go ahead. It
 * receives the whole account, not just the id that the field stores, so 'card' resolves and
 * 'savings' rejects.
 */
const refuseSavings = (account: (typeof accounts)[number]) =>
  account.id === 'savings' ? Promise.reject(new Error('Not this one')) : Promise.resolve();

/** Fields made of several, and choices that may be refused. */
export function MoreFieldsForm() {
  const isMobile = useIsMobile();
  // The initialiser runs once, so FormContainer gets the same schema object on every render.
  // Without it, each letter typed in the city search would build a new one.
  const [validationSchema] = useState(() => schema.object({ address: createAddressSchema(true) }));
  // Month first, then year, so this is March 2026. The type allows null for a cleared picker,
  // which allowClear makes possible.
  const [month, setMonth] = useState<string | null>('03-2026');
  // Typing and choosing a suggestion both write here. Empty text is falsy in shouldItemRender, so
  // no city is offered until something is typed; after that, case is ignored and a match may be
  // anywhere in the name: 'on' finds Boston, Dayton and Houston.
  const [search, setSearch] = useState('');
  // The second argument of then turns a failed sending into a toast, so the promise handed back to
  // FormContainer does not reject for it. As it stands beside the success handler and not in a
  // later catch, it does not see errors thrown by that handler.
  const send = (values: object) =>
    sendToBank(values, 'accept').then(
      () => notifySuccess({ message: 'Saved.' }),
      (error: Error) => notifyError(error),
    );

  return (
    <FormContainer
      initialValues={initialValues}
      validationSchema={validationSchema}
      onSubmit={(values) => send(values)}
    >
      <Form aria-label="Addresses and more">
        <Exhibit title="Address">
          <AddressFields labels={labels} required />
          <CountryField filterBy={CountryFilter.IntlWireEnabled} label="Country" placeholder="Type to search" />
        </Exhibit>
        <div className="row">
          <div className="col-12 col-md-6">
            <Exhibit title="A change that may be refused">
              <SelectField
                name="guarded"
                label="Pay from"
                helperText="Savings is always refused"
                options={accounts}
                optionLabel="name"
                fieldValue="id"
                beforeChange={refuseSavings}
              />
              <SelectField name="loading" label="Still loading" placeholder="One moment" loading />
            </Exhibit>
            <Exhibit title="Several choices">
              <MultiselectCheckboxFieldset
                name="accounts"
                groupLabel="Show these accounts"
                selectAllLabel="All accounts"
                items={accounts.map(({ id, name, closed }) => ({ value: id, label: name, disabled: closed }))}
              />
            </Exhibit>
          </div>
          <div className="col-12 col-md-6">
            <Exhibit title="Rules shown while typing">
              <RuleTooltipField name="userName" label="User name" ruleTooltipProps={rules} inlineView={isMobile} />
            </Exhibit>
            <Exhibit title="Search with suggestions">
              <Autocomplete
                placeholder="Search cities"
                items={cities}
                value={search}
                onChange={(_event, text) => setSearch(text)}
                onSelect={(_text, city) => setSearch(city)}
                shouldItemRender={(city, text) => text && city.toLowerCase().includes(text.toLowerCase())}
              />
            </Exhibit>
            <Exhibit title="Month">
              <MonthPicker
                ariaLabel="Month"
                minYear={2020}
                maxYear={2030}
                value={month}
                onUpdate={setMonth}
                allowClear
              />
            </Exhibit>
          </div>
        </div>
        <SubmitButton>Save</SubmitButton>
      </Form>
    </FormContainer>
  );
}
