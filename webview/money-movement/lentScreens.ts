import { lazy } from 'react';

// Apart from public.ts: whoever borrows one of them, or only a function, fetches nothing else of the area.

/** The wizard as an opened drawer shows it. */
export const TransferDrawer = lazy(() => import('./transfers/wizard/drawers/TransferDrawer'));

export const OutOfBandVerification = lazy(() =>
  import('./recipients/add/OutOfBandVerification').then((module) => ({ default: module.OutOfBandVerification })),
);

/** A company's payments to its employees, or a template of them. */
export const DirectDepositWorksheetSummary = lazy(() => import('./worksheets/views/DirectDepositWorksheetSummary'));

/** The page on which customers connect their accounts elsewhere. */
export const MxConnectWidget = lazy(() =>
  import('./recipients/add/MxConnectWidget').then((module) => ({ default: module.MxConnectWidget })),
);
