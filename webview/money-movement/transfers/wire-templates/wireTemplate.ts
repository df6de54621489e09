/*
 * Holds what the form, the review and the list of wire templates have in common: the shape and
 * empty state of the values, the options of both pickers, the wording of the amount and the
 * validation rules. Source accounts and recipients are brought into one option shape, so that a
 * single picker component can serve both.
 */
import type { Recipient, SourceOption, WireTemplate } from '@/api/money-movement';
import { endpointOptionLabel, formatCurrency } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { fetchFedwireDestinations } from '../../services/recipientServices';
import { fetchFedwireSourceOptions } from '../../services/transferServices';
import { wireTemplateTexts as texts } from '../../texts/wireTemplateTexts';

/** A template as its form holds it. */
export type WireTemplateValues = Omit<WireTemplate, 'maxAmount'> & { maxAmount?: number | string | null };

/**
 * Its party objects also serve to reset a single picker, so they are shared and must not be
 * changed in place. A maxAmount of 0 means no limit.
 */
export const emptyWireTemplate: WireTemplateValues = {
  name: '',
  sourceAccount: { id: '', displayName: '' },
  endpoint: { id: '', displayName: '' },
  maxAmount: 0,
  note: '',
  memo1: '',
  memo2: '',
  memo3: '',
  memo4: '',
  links: {},
};

export const MEMO_FIELDS = ['memo1', 'memo2', 'memo3', 'memo4'] as const;
export const MEMO_LENGTH = 35;
/**
 * Inclusive: 999,999,999.99 passes, 1,000,000,000 does not.
 */
const MOST = 999_999_999.99;

export interface TemplateOption {
  id: string;
  displayName: string;
  group: string;
}

/**
 * The balance is kept out of the label because PartyField stores the label in the form values,
 * where a balance would soon be out of date.
 */
const toOption = (party: SourceOption | Recipient): TemplateOption => ({
  id: party.id,
  displayName: endpointOptionLabel({ ...party, balance: undefined }),
  group: party.group.name,
});

export const fetchWireTemplateSourceOptions = async () => (await fetchFedwireSourceOptions()).map(toOption);

export const fetchWireTemplateEndpointOptions = async (sourceId: string) =>
  sourceId ? (await fetchFedwireDestinations(sourceId)).map(toOption) : [];

/** "$0.00 (no limit)" */
export function describeMaxAmount(maxAmount: WireTemplateValues['maxAmount']): string {
  // Null, undefined and 0 all end as 0 and read as no limit; a typed '250' becomes 250 and is
  // formatted as currency.
  const amount = Number(maxAmount ?? 0);
  return amount ? formatCurrency(amount) : `${formatCurrency(0)} ${texts.noLimit()}`;
}

export function getWireTemplateSchema() {
  // One message serves for a value that is no number, is below zero or is too large.
  const range = texts.amountRange({ minAmount: formatCurrency(0), maxAmount: formatCurrency(MOST) });
  const text = () => schema.string().nullable().textFieldPattern();
  // The lines are read from the top: none stays empty above a filled one.
  const line = (...below: string[]) =>
    text()
      .max(MEMO_LENGTH)
      .when(below, { is: (...lines: unknown[]) => lines.some(Boolean), then: (rule) => rule.required(texts.memoOrder()) });
  // Each memo line looks only at the lines beneath it, so the conditions never refer to each other
  // in a circle. With only memo3 filled, memo1 and memo2 are required and memo4 is not.
  return schema.object({
    name: schema.string().textFieldPattern().required(texts.nameRequired()),
    sourceAccount: schema.object({ id: schema.string().required(texts.sourceRequired()) }),
    endpoint: schema.object({ id: schema.string().required(texts.endpointRequired()) }),
    maxAmount: schema.number().nullable().typeError(range).min(0, range).max(MOST, range),
    note: text(),
    memo1: line('memo2', 'memo3', 'memo4'),
    memo2: line('memo3', 'memo4'),
    memo3: line('memo4'),
    memo4: text().max(MEMO_LENGTH),
  });
}
