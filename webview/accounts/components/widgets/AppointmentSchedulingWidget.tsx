/*
 * Shows a tile that leads to a company's appointment calendar. With one company a press fetches
 * the redirect address at once; with several it first opens a modal, which gets the same `open`
 * function to call with the choice. Both ways end in `openCalendar`, which reports a failure
 * itself and answers with a boolean instead of throwing.
 */
import { CalendarDays } from 'lucide-react';
import { useState } from 'react';
import type { AppointmentSchedulingOption } from '@/api/external-redirect';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { notifyError } from '@/ui-kit/notifications';
import { openAfterWait } from '@/ui-kit/overlays/offerBlockedPage';
import { ChoiceModal } from '@/ui-kit/widgets/ChoiceModal';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { getAppointmentRedirect } from '../../services/appointmentServices';
import { appointmentSchedulingL10n as texts } from '../../transactionTexts';
import { accountWidgetTexts } from './widgetTexts';

/** Opens the company's calendar if it `isWanted` once its address has come; false when that failed. */
async function openCalendar({ companyId }: AppointmentSchedulingOption, isWanted: () => boolean): Promise<boolean> {
  try {
    // An answer without an address is thrown, so that it ends in the same notification and the
    // same `false` as a failed request.
    const url = (await getAppointmentRedirect(companyId)).redirect?.url;
    if (!url) throw new Error(accountWidgetTexts.noCalendar);
    // Checked only after the wait, since the user may have left in the meantime. An unwanted
    // address is dropped but still counts as success, so no error appears.
    if (isWanted()) openAfterWait(url);
    return true;
  } catch (error) {
    notifyError({ message: error });
    return false;
  }
}

interface CompanySelectModalProps {
  isOpen: boolean;
  onClose(): void;
  options: AppointmentSchedulingOption[];
  onChoose(option: AppointmentSchedulingOption, isWanted: () => boolean): Promise<boolean>;
}

const CompanySelectModal = (props: CompanySelectModalProps) => (
  <ChoiceModal<AppointmentSchedulingOption>
    {...props}
    className="multi-charter-selector-modal"
    selectClassName="multi-charter-select"
    cancelClassName="multi-charter-cancel-button"
    confirmClassName="multi-charter-scheduler-button"
    title={texts.modalTitle}
    text={texts.modalTextBeforeSelect}
    note={texts.modalTextAfterSelect}
    label={texts.selectPlaceholder}
    optionLabel="name"
    cancelText={texts.cancelButtonText}
    confirmText={texts.submitButtonText}
  />
);

/** `options` are the companies that can be met; one alone needs no choice. */
export function AppointmentSchedulingWidget({ options }: { options: AppointmentSchedulingOption[] }) {
  const [isChoosing, setChoosing] = useState(false);
  const [, run] = useSingleRun();
  const isShown = useIsShown();
  // The modal passes its own `isWanted`, and then both conditions must hold; a direct press leaves
  // it out, and the tile's own check decides alone.
  const open = (option: AppointmentSchedulingOption, isWanted = isShown) =>
    openCalendar(option, () => isShown() && isWanted());
  const start = () => {
    // Needs at least one option: two or more open the modal, and otherwise the first is taken
    // without a look at whether it exists.
    if (options.length > 1) setChoosing(true);
    else run(() => open(options[0]!));
  };
  return (
    <>
      <WidgetCard
        className="appointment-scheduling-widget"
        headerClassName="card-controls-widget-header"
        icon={<CalendarDays size="1em" className="calendar-icon" aria-hidden />}
        title={texts.widgetButtonText}
        hoverable
        onClick={start}
      />
      <CompanySelectModal isOpen={isChoosing} onClose={() => setChoosing(false)} options={options} onChoose={open} />
    </>
  );
}
