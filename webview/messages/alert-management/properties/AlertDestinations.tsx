/*
 * Lets the customer choose where alerts go, with lists of checkboxes that share one form field,
 * destinations. The field holds the ids of the ticked destinations for all lists together; no
 * ticks pass through props, as each list reads and writes the field itself. AlertDestinations
 * splits the destinations by type into three lists and puts them into DestinationChoice, which
 * shows the field's error once below them.
 */
import type { ReactNode } from 'react';
import type { AlertSettingDestination } from '@/api/alerts';
import { translate, translateWithDefault } from '@/core/l10n';
import { mediaQueries } from '@/core/theme';
import { formatPhoneNumber } from '@/ui-kit/format';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { useFormField } from '@/ui-kit/forms/formState';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { alertManagementL10n as texts } from '../alertManagementL10n';

type ListType = 'EMAIL' | 'PHONE' | 'INBOX' | 'PUSH';

interface AlertDestinationListProps {
  type: ListType;
  /**
   * Shown as given: type sets the heading and the text for an empty list but sorts nothing out, so
   * the caller chooses them beforehand.
   */
  destinations: readonly AlertSettingDestination[];
  disabled?: boolean;
  /** A word on the customer's main address. */
  note?: string;
}

const fieldset = styleClass({ border: 0, margin: 0, padding: 0, minWidth: 0, overflowWrap: 'anywhere' });
const row = styleClass({ minHeight: '2.75rem', paddingTop: '0.5rem' });
const columns = styleClass({ display: 'grid', gap: '1rem', margin: '1rem 0' });
/**
 * The 0 in minmax lets a column get narrower than a long address, which then wraps instead of
 * widening the grid.
 */
const sideBySide = styleClass({ [mediaQueries.md.min]: { gridTemplateColumns: 'minmax(0, 4fr) minmax(0, 3fr) minmax(0, 3fr)' } });

// A label that has no text, as a second office, leaves the address or number by itself.
const nameOf = ({ type, label, value }: AlertSettingDestination): string =>
  translateWithDefault(texts.destinationLabel(label), '{{destination}}', { destination: type === 'PHONE' ? formatPhoneNumber(value) : value });

/** One kind of ways to reach the customer, each to be ticked. */
export function AlertDestinationList({ type, destinations, disabled = false, note }: AlertDestinationListProps) {
  // Several lists can stand in one form, so the checkbox ids begin with one of the list's own.
  const id = useUniqueId('destinations');
  const { value, setValue, leave } = useFormField<string[]>('destinations');
  return (
    <fieldset className={cx('alert-destination-list', `${type.toLowerCase()}-destinations`, fieldset)}>
      <Text as="legend" size="sm" weight="bold">
        {translate(texts.destinationGroupTitle(type))}
      </Text>
      {!destinations.length && <SecondaryText as="p">{translate(texts.noDestinations(type))}</SecondaryText>}
      {destinations.map((destination) => {
        // The form holds ids as strings: the number 7 would not be found in ['7'], and the box
        // would look empty.
        const own = String(destination.id);
        return (
          <div key={own} className={row}>
            <Checkbox
              id={`${id}:${own}`}
              label={nameOf(destination)}
              disabled={disabled || destination.readOnly}
              checked={value.includes(own)}
              onChange={(_event, checked) => {
                // Makes a new array and keeps the choices of the other lists. From ['7', '9']
                // unticking 7 leaves ['9'], and ticking 12 then gives ['9', '12'].
                setValue(checked ? [...value, own] : value.filter((one) => one !== own));
                leave();
              }}
            />
            {note && destination.label === 'PRIMARY' && (
              <SecondaryText as="p">
                {translate(texts.note)}: {note}
              </SecondaryText>
            )}
          </div>
        );
      })}
    </fieldset>
  );
}

/** Holds the lists of a form, and says below them when nothing is chosen. */
export function DestinationChoice({ stacked = false, children }: { stacked?: boolean; children: ReactNode }) {
  // The ref is on the element around all lists, as the error belongs to them together and not to
  // one checkbox.
  const { valid, error, nodeRef } = useFormField('destinations');
  return (
    <div ref={nodeRef} data-field="" className="alert-destinations">
      <div className={cx(columns, !stacked && sideBySide)}>{children}</div>
      {!valid && <FieldError>{error as ReactNode}</FieldError>}
    </div>
  );
}

interface AlertDestinationsProps {
  destinations: readonly AlertSettingDestination[];
  disabled?: boolean;
  stacked?: boolean;
  primaryEmailNote?: string;
}

/** Where an alert goes. Messages on the phone's screen stand with those of the inbox. */
export function AlertDestinations({ destinations, disabled, stacked, primaryEmailNote }: AlertDestinationsProps) {
  // Keeps the order of the destinations. One whose type is in none of the three calls below gets
  // no checkbox, but its id, if chosen, stays in the field.
  const ofTypes = (...types: string[]) => destinations.filter(({ type }) => types.includes(type));
  return (
    <DestinationChoice stacked={stacked}>
      <AlertDestinationList type="EMAIL" destinations={ofTypes('EMAIL')} disabled={disabled} note={primaryEmailNote} />
      <AlertDestinationList type="PHONE" destinations={ofTypes('PHONE')} disabled={disabled} />
      <AlertDestinationList type="INBOX" destinations={ofTypes('INBOX', 'PUSH')} disabled={disabled} />
    </DestinationChoice>
  );
}
