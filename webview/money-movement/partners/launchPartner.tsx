import type { ReactElement } from 'react';
import { openDrawerThrottled } from '@/core/drawer';
import { getErrorMessages } from '@/ui-kit/format';
import { notifyError } from '@/ui-kit/notifications';
import {
  checkExternalRedirect,
  requestExternalRedirect,
  type ExternalTransferType,
  type ExternalTransferVisit,
} from '../services/partnerTransfers';
import { ExternalTransferDrawer } from './ExternalTransferDrawer';
import { externalTransferL10n } from './externalTransferTexts';

export interface PartnerLaunch {
  type: ExternalTransferType;
  icon: ReactElement;
  /** Whether the customer is still where the press was. */
  isWanted(): boolean;
  /** Runs when the customer has left the partner's pages. */
  onClosed(): void;
}

/** Opens the partner's pages; false when that failed, which the customer has been told. */
export async function launchPartner(
  { type, icon, isWanted, onClosed }: PartnerLaunch,
  visit: () => Promise<ExternalTransferVisit> = () => requestExternalRedirect(type),
): Promise<boolean> {
  try {
    const externalRedirect = await visit();
    const meta = await checkExternalRedirect(type);
    if (!isWanted()) return true;
    openDrawerThrottled(({ done }) => {
      const close = () => {
        done();
        onClosed();
      };
      return <ExternalTransferDrawer done={close} {...{ type, icon, meta, externalRedirect }} />;
    }, 'h-100');
    return true;
  } catch (error) {
    notifyError({ message: getErrorMessages(error, externalTransferL10n.unavailable).join(' ') });
    return false;
  }
}
