/*
 * Decides which step of the area a customer may see at the current address. Each path has an entry
 * in a table that names its lazily loaded page and what that page can't do without, taken from the
 * worksheet, the state of the history entry or the query. A type in the address can start a new
 * worksheet first, and nothing is shown until that has happened. After that, customers who haven't
 * joined go to the enrolment, unknown paths show the landing page, and a step whose needs aren't
 * met leads back to the start.
 */
import { useEffect, useEffectEvent, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { getState } from '@/core/global';
import { Redirect, useLocation } from '@/core/router';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ZelleAlertScreen } from './frame/ZelleAlertScreen';
import { ZellePaths } from './paths';
import { useWorksheet } from './payment/useWorksheet';
import { isSplit, isSubmitted, isWorksheetType } from './payment/worksheet';
import type { ZelleWorksheet, ZelleWorksheetType } from './state/records';
import { getPaymentRequestId, getRecipients, getWorksheet, isEnrolledInZelle } from './state/zelleSlice';

/**
 * The result of needs is only tested for being truthy, so an entry can simply return the value it
 * requires. A step without needs opens for every enrolled customer.
 */
interface Step {
  component: ComponentType;
  /** A payment begins or goes on here: the address may name its type, and none may have gone out yet. */
  isInFlow?: boolean;
  /** What it can't do without; anybody else is led to the start. */
  needs?: (worksheet: ZelleWorksheet, state: Record<string, unknown>, query: URLSearchParams) => unknown;
}

const hasRecipient = ({ recipients }: ZelleWorksheet) => recipients.length > 0;

/** Whoever gave up answering a request, and comes back to these steps, would pay without answering it. */
const answersItsRequest: Step['needs'] = (_worksheet, { paymentRequestId = null }) =>
  paymentRequestId === getPaymentRequestId(getState());

/**
 * Two paths share this entry, so the page is set up for lazy loading once.
 */
const profiles: Step = { component: lazyPage(() => import('./settings/ZelleManageProfiles')) };

const steps: Record<string, Step> = {
  [ZellePaths.QRFeatureIntroduction]: { component: lazyPage(() => import('./qr/ZelleQrFeatureIntro')) },
  [ZellePaths.Settings]: { component: lazyPage(() => import('./settings/ZelleSettings')) },
  [ZellePaths.SettingsManageProfiles]: profiles,
  [ZellePaths.SettingsTokens]: profiles,
  [ZellePaths.SettingsTokenDetail]: {
    component: lazyPage(() => import('./settings/ZelleTokenDetails')),
    needs: (_worksheet, { tokenResource }) => tokenResource,
  },
  [ZellePaths.SettingsManageRecipientsSearch]: {
    component: lazyPage(() => import('./settings/ZelleManageRecipientsSearch')),
  },
  [ZellePaths.SettingsManageRecipient]: {
    component: lazyPage(() => import('./settings/ZelleManageRecipient')),
    // Without a recipient in the history state, the worksheet will do if it holds exactly one.
    // With none or with two it isn't clear who is meant, and the customer is led to the start.
    needs: ({ recipients }, { recipient }) => recipient ?? (recipients.length === 1 || undefined),
  },
  [ZellePaths.SettingsEditRecipient]: {
    component: lazyPage(() => import('./settings/ZelleEditRecipient')),
    needs: (_worksheet, { recipient }) => recipient,
  },
  [ZellePaths.SettingsAddRecipient]: { component: lazyPage(() => import('./recipients/ZelleCreateRecipient')) },
  [ZellePaths.VerifyDestination]: {
    component: lazyPage(() => import('./tokens/ZelleVerifyDestinationPage')),
    needs: (_worksheet, { destination }) => destination,
  },
  [ZellePaths.TransferDestination]: {
    component: lazyPage(() => import('./tokens/ZelleTransferDestinationPage')),
    // All three values must come with the history entry, so opening the bare address leads to the
    // start.
    needs: (_worksheet, { destination, oldFiName, existingEnrollment }) => destination && oldFiName && existingEnrollment,
  },
  [ZellePaths.SelectRecipients]: {
    component: lazyPage(() => import('./recipients/ZelleSelectRecipients')),
    isInFlow: true,
  },
  [ZellePaths.ZelleReadyContactsIntro]: {
    component: lazyPage(() => import('./recipients/ZelleReadyContactsIntro')),
    needs: (_worksheet, _state, query) => isWorksheetType(query.get('type')),
  },
  [ZellePaths.CreateRecipient]: {
    component: lazyPage(() => import('./recipients/ZelleCreateRecipient')),
    isInFlow: true,
    needs: answersItsRequest,
  },
  [ZellePaths.UpdateRecipient]: {
    component: lazyPage(() => import('./recipients/ZelleUpdateRecipient')),
    isInFlow: true,
    // After a reload nobody knows whom the token belongs to.
    needs: (worksheet, state, query) =>
      state.newRecipientName && state.recipientToken && getRecipients(getState()) && answersItsRequest(worksheet, state, query),
  },
  [ZellePaths.EnterAmount]: {
    component: lazyPage(() => import('./amount/ZelleEnterAmount')),
    isInFlow: true,
    needs: hasRecipient,
  },
  [ZellePaths.Limits]: {
    component: lazyPage(() => import('./amount/ZelleLimits')),
    isInFlow: true,
    needs: ({ selectedAccount }) => selectedAccount,
  },
  [ZellePaths.Review]: {
    component: lazyPage(() => import('./review/ZelleReview')),
    isInFlow: true,
    // Exactly one of the two review pages fits a worksheet, since the other asks for the opposite
    // of isSplit. An amount of zero counts as missing.
    needs: (worksheet) => hasRecipient(worksheet) && worksheet.amount && !isSplit(worksheet),
  },
  [ZellePaths.ReviewSplit]: {
    component: lazyPage(() => import('./review/ZelleSplitReview')),
    isInFlow: true,
    needs: (worksheet) => hasRecipient(worksheet) && worksheet.amount && isSplit(worksheet),
  },
  [ZellePaths.SuccessSplit]: {
    component: lazyPage(() => import('./review/ZelleSplitSuccess')),
    // The success pages aren't marked as in the flow, because that mark shuts a step once the
    // payment is submitted, which is just what these need.
    needs: (worksheet) => isSubmitted(worksheet) && isSplit(worksheet),
  },
  [ZellePaths.Success]: {
    component: lazyPage(() => import('./review/ZelleSuccess')),
    needs: (worksheet) => isSubmitted(worksheet) && !isSplit(worksheet),
  },
};

const ZelleLanding = lazyPage(() => import('./landing/ZelleLanding'));

/** The steps of customers who have joined the network. */
export function ZelleRouter({ zelleEntryPointUrl }: { zelleEntryPointUrl: string }) {
  const { pathname, search, state, key } = useLocation();
  const { start } = useWorksheet();
  const worksheet = useSelector(getWorksheet);
  const isEnrolled = useSelector(isEnrolledInZelle);
  const query = new URLSearchParams(search);
  // Only the exact path finds a step; a deeper or misspelt one gives undefined and ends at the
  // landing page.
  const step = steps[pathname];

  const type = query.get('type');
  const isStale = !worksheet || worksheet.type !== type;
  // A worksheet of the same type is kept, so that moving from step to step with the type in the
  // address doesn't lose the recipients and the amount. Another type, or no worksheet at all,
  // calls for a new one.
  const typeToStart = isEnrolled && step?.isInFlow && isWorksheetType(type) && isStale ? type : undefined;
  // As an effect event it sees the latest start without being a dependency, so the effect runs
  // again only when the type to start changes.
  const begin = useEffectEvent((type: ZelleWorksheetType) => start({ type }));
  useEffect(() => {
    if (typeToStart) begin(typeToStart);
  }, [typeToStart]);

  // Stands before the check of the enrolment, so the alert is also reached by customers who
  // haven't joined.
  if (pathname === ZellePaths.Alert || pathname.startsWith(`${ZellePaths.Alert}/`)) return <ZelleAlertScreen />;
  if (!isEnrolled) {
    // As it stands in the address, so that it means the same there.
    const [goBack = ''] = /[?&]goBack=[^&]+/.exec(search) ?? [];
    // The match brings its own separator, and only a leading & has to change: from
    // '?type=x&goBack=%2Fa' it takes '&goBack=%2Fa' and appends '?goBack=%2Fa'. Without goBack
    // nothing is appended.
    return <Redirect to={`${ZellePaths.Enroll}${goBack.replace('&', '?')}`} />;
  }
  // Until the effect has started the worksheet, the needs would be checked against the previous
  // one and might redirect for no reason.
  if (typeToStart || !worksheet) return null;
  if (!step) return <ZelleLanding zelleEntryPointUrl={zelleEntryPointUrl} />;

  // Once a payment is submitted, going back to its steps leads to the start, so it can't be
  // changed or sent a second time from there.
  const isClosed = step.isInFlow && isSubmitted(worksheet);
  const isMissing = step.needs && !step.needs(worksheet, (state ?? {}) as Record<string, unknown>, query);
  if (isClosed || isMissing) return <Redirect to={ZellePaths.Zelle} up />;
  const Component = step.component;
  // An entry of the history for another person is another screen, and what the one before still awaits ends with it.
  return <Component key={key} />;
}
