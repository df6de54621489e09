/*
 * Offers a checkbox on lines whose account has an expedited option. Unticking takes effect at
 * once, while ticking first marks the line as waiting for the bank and reads the options afresh.
 * The answer then leads to the expedited mark, to a wait for the customer's address, or to a
 * notice that the offer is gone. As the line can change during the request, it is looked up in the
 * store again before an answer is applied.
 */
import type { ServerSourceOption, SourceOption } from '@/api/money-movement';
import { dispatch, getState } from '@/core/global';
import { followLink } from '@/core/rest';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { notifyError } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { findById } from '../../model/recipient';
import { toSourceOptions } from '../../services/transferServices';
import { worksheetLineL10n as texts } from '../../texts/worksheetLineTexts';
import type { WorksheetItemView } from '../model/worksheetView';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';

/**
 * Reads the store at the moment of the call, since the item prop held by a running request may be
 * out of date. Gives undefined when the worksheet or the line is gone.
 */
const findLine = ({ destination }: WorksheetItemView) =>
  WorksheetSelectors.getCurrentWorksheet(getState())?.items.find((item) => item.destination.id === destination.id);

/** Fee and dates as the bank tells them now. It need not tell those of every account. */
async function readOptions({ source, sourceOptions }: WorksheetItemView): Promise<SourceOption[]> {
  const link = source?.links?.providerDetails;
  if (!link) return sourceOptions;
  const fresh = toSourceOptions(await followLink<ServerSourceOption[]>(link));
  // Keeps the list and order of the options held and replaces those with a fresh match: with A and
  // B held, an answer of A and C yields the new A and the old B.
  return sourceOptions.map((option) => findById(fresh, option.id) ?? option);
}

/** Sends one payment faster, for a fee that the bank is asked for again before it counts. */
export function PayItFaster({ item }: { item: WorksheetItemView }) {
  const { expedited, source, destination } = item;
  const option = source?.expeditedOption;
  if (!option) return null;

  const tick = async () => {
    const awaitAnswer = (from?: 'bank' | 'customer') => dispatch(WorksheetActions.awaitExpedite(item, from));
    // Meanwhile the customer may have chosen another account, or cleared all.
    const isWanted = () => {
      const line = findLine(item);
      return line?.expediteAwaits === 'bank' && line.source?.id === source.id;
    };
    // Has to come before the request: isWanted looks for this mark, and it disables the checkbox
    // meanwhile.
    awaitAnswer('bank');
    try {
      const options = await readOptions(item);
      // An outdated answer is dropped without touching the wait, which may by now belong to
      // another choice.
      if (!isWanted()) return;
      dispatch(WorksheetActions.updateItemSourceOptions(item, options));
      const faster = findById(options, source.id)?.expeditedOption;
      // Returning here skips the last awaitAnswer below, which would replace the wait for the
      // customer.
      if (faster?.secondaryAddressRequired) return awaitAnswer('customer');
      if (faster) return dispatch(WorksheetActions.updateItemExpedited(item, true));
      notifyError({ message: texts.payItFaster.gone });
    } catch (error) {
      if (!isWanted()) return;
      notifyError({ message: error });
    }
    // Reached when the offer is gone or the request failed, so that the line no longer waits for
    // the bank.
    awaitAnswer();
  };

  const fee = formatCurrency(option.feeAmount);
  const date = formatDisplayDate(option.earliestDeliveryDate ?? option.earliestScheduleDate);
  return (
    <div>
      <Checkbox
        id={`expedited_${destination.id}`}
        label={texts.payItFaster.label}
        checked={expedited}
        disabled={item.expediteAwaits === 'bank'}
        onChange={() => (expedited ? dispatch(WorksheetActions.updateItemExpedited(item, false)) : void tick())}
      />
      {expedited && (
        <Text as="p" size="sm" className="m-0">
          {texts.payItFaster.feeDateInfo(fee, date)}
        </Text>
      )}
    </div>
  );
}
