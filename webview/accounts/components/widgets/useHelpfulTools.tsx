/*
 * Collects the tiles for the customer's helpful tools, each tied to its own permission, setting or
 * check. The hook gathers these answers first, asking for the appointment options asynchronously,
 * and then builds one array in a fixed order. A tool that is refused stays in that array as
 * `false`, which React renders as nothing, so the array's length doesn't tell how many tiles
 * appear.
 */
import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { getActiveProfile } from '@/core/session';
import { getCompanyAttribute, hasPermission, isEnabled, isMxInsightsProfile } from '@/core/settings';
import { CryptoInvestingWidget, useCryptoEnabled } from '@/crypto/public';
import { CreditScoreWidget, isCreditScoreEnabled } from '@/financial-wellness/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { ToolWidgetId } from '@/ui-kit/tools/toolWidgets';
import { getAppointmentSchedulingOptions } from '../../services/appointmentServices';
import { AppointmentSchedulingWidget } from './AppointmentSchedulingWidget';
import { CardControlsWidget } from './CardControlsWidget';
import { ApprovalsWidget, UnreadMessagesWidget } from './CountWidget';
import { MxInsightsWidget } from './MxInsightsWidget';
import { OpenNewAccountWidget } from './OpenNewAccountWidget';

/**
 * A function, so the setting is read when the options are loaded and not when this module is.
 */
const isAppointmentSchedulingEnabled = () => isEnabled('accounts.appointmentScheduling.enabled');

/** Without an answer the tile is missing, and nothing says so: one that gets lost is asked for again. */
const loadCompanies = async () =>
  isAppointmentSchedulingEnabled()
    ? getAppointmentSchedulingOptions().catch(() => getAppointmentSchedulingOptions())
    : [];

/**
 * Every tool that this customer may have; who is not allowed to use one doesn't see it anywhere.
 * `invitesOnly` leaves out the one for Bitcoin once the customer has joined.
 */
export function useHelpfulTools(invitesOnly: boolean): (ReactElement | false)[] {
  const isMobile = useIsMobile();
  const isCryptoEnabled = useCryptoEnabled();
  const profile = useSelector(getActiveProfile);
  // The default covers the time before an answer and a second failed request alike: with an empty
  // list the appointment tile is left out below.
  const [companies = []] = useAsync(loadCompanies);
  // Either one is enough for the card tile, the permission or the setting.
  const hasCards = hasPermission('accounts.cardControls.advanced.read') || isEnabled('accounts.cardControls.enabled');
  // All four have to hold: a matching profile, both settings, and MX as the selected adapter.
  const hasInsights =
    isMxInsightsProfile(profile) &&
    isEnabled('financial.wellness.enabled') &&
    isEnabled('financial.wellness.mx.client.pulse.enabled') &&
    getCompanyAttribute('financial.wellness.adapter.selected') === 'MX';

  return [
    hasPermission('approvals.read') && <ApprovalsWidget key={ToolWidgetId.Approvals} />,
    hasPermission('messages.read') && <UnreadMessagesWidget key={ToolWidgetId.UnreadMessages} />,
    hasCards && <CardControlsWidget key={ToolWidgetId.ManageYourCards} />,
    hasInsights && <MxInsightsWidget key={ToolWidgetId.MxInsights} />,
    hasPermission('accounts.account-opening.create') && (
      <OpenNewAccountWidget key={ToolWidgetId.OpenNewAccount} inline={isMobile} />
    ),
    companies.length > 0 && (
      <AppointmentSchedulingWidget key={ToolWidgetId.ScheduleAnAppointment} options={companies} />
    ),
    isCryptoEnabled && <CryptoInvestingWidget key={ToolWidgetId.CryptoInvesting} hideIfEnrolled={invitesOnly} />,
    isCreditScoreEnabled(isMobile) && <CreditScoreWidget key={ToolWidgetId.CreditScore} />,
  ];
}
