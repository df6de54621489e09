/*
 * Works out the sending day from the destination's lead days, the scheduled date and the method's
 * date picker options, and prints it as one line.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { Text } from '@/ui-kit/text/Text';
import { getDatePickerOptions } from '../../../state/providerProps';
import { useTransferTexts } from '../host/useTransferTexts';
import { getLeadDays, getSendByDate, showSendByDate } from '../rules/sendByDate';
import { useTransferDetails } from './TransferDetailsContext';

/** When a payment leaves, so that it arrives on its date. */
export function SendByDate() {
  const { values, known, method, destination } = useTransferDetails();
  const texts = useTransferTexts();
  const options = useSelector((state: RootState) => getDatePickerOptions(state, method));
  // Stands below the hooks because React needs them called in the same order on each render. An
  // expedited payment shows no such day.
  if (!showSendByDate(known.type, method) || values.expedited) return null;
  const date = getSendByDate(getLeadDays(destination), values.scheduleDate, options);
  return date ? (
    <Text tag="p" mb={3} className="send-by-date">
      {texts.sendByDateLabel}: {date}
    </Text>
  ) : null;
}
